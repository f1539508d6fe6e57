/*
 * Chooses between the author's own picture and the default one, and passes the rest on to
 * `OkurResmi`.
 */
import { varsayilanResimler } from '../../../media/varsayilanResimler';
import type { Okur } from '../../../records/okur';
import { useOkurDisableMi } from '../../../state/useOkurDisableMi';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { OkurResmi } from '../../../ui/picture/OkurResmi';

type Props = { uye?: Partial<Okur>; w: number; noAccess?: boolean; onPress?: BasmaEylemi };

/** The author's picture, or the default one where it is withheld. */
export function GonderiUstResim({ uye, w, noAccess, onPress }: Props) {
  // Only a withheld picture is replaced here; a missing one goes on as undefined. The `alt` text
  // stays the author's name in both cases.
  const gizliMi = useOkurDisableMi(uye);
  return (
    <OkurResmi
      r={gizliMi ? varsayilanResimler.profil : uye?.resim}
      w={w}
      alt={uye?.adi}
      noAccess={noAccess}
      onPress={onPress}
    />
  );
}
