/*
 * Shows the given reason with a button that depends on uyeDurum: a member is led to okurluk,
 * anyone else to signing in. Label and action turn on the same test and must be changed together.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkGirisYap } from '../../../links/useLinkGirisYap';
import { useLinkOkurluk } from '../../../links/useLinkOkurluk';
import { useUyeDurum } from '../../../state/useUyeBilgileri';
import { YorumYazBilgisi } from './YorumYazBilgisi';

/** Why nobody, or only some, can write here. */
export function GonderiYorumYazDisable({ yorumYapDisable }: { yorumYapDisable: string }) {
  const { girisYap, sikiOkurOl } = useCeviri('ortak');
  const uyeDurum = useUyeDurum();
  const okurluk = useLinkOkurluk(undefined);
  // Gives a function that makes the link, hence the call further down; okurluk is already a link.
  const girisLinki = useLinkGirisYap();
  return (
    <YorumYazBilgisi
      tamamYazisi={uyeDurum ? sikiOkurOl : girisYap}
      onTamam={uyeDurum ? okurluk.onPress : girisLinki().onPress}
    >
      {yorumYapDisable}
    </YorumYazBilgisi>
  );
}
