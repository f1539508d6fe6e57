/*
 * Fills the shared message view with sign-in wording and a sign-in button. A title or text that is
 * absent or empty falls back to the translated default.
 */
import { useCeviri } from '../../lang/useCeviri';
import { useLinkGirisYap } from '../../links/useLinkGirisYap';
import type { IkonTuru } from '../icon/ikonProps';
import { MesajYaz } from './MesajYaz';

type Props = { baslik?: string; bilgi?: string; IkonR?: IkonTuru };

/** Asks a visitor to sign in. */
export function MesajYazGirisYap({ baslik, bilgi, IkonR }: Props) {
  const { girisYapiniz, girisYapmanizGerek, girisYap, yaziBuyut } = useCeviri('ortak');
  // The hook hands back a function; it is called during render, so the button receives its result
  // and not the function itself.
  const girisLinki = useLinkGirisYap();
  return (
    <MesajYaz
      baslik={baslik || girisYapiniz}
      bilgi={bilgi || girisYapmanizGerek}
      Ikon={IkonR}
      butonBaslik={yaziBuyut(girisYap)}
      butonOnPress={girisLinki()}
    />
  );
}
