/*
 * Chooses between the author's own picture and the default one, so that the views of a comment
 * share a single check.
 */
import { useEkMetin } from '../../../lang/useEkMetin';
import { varsayilanResimler } from '../../../media/varsayilanResimler';
import type { Okur } from '../../../records/okur';
import { useOkurDisableMi } from '../../../state/useOkurDisableMi';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { OkurResmi } from '../../../ui/picture/OkurResmi';

/**
 * The press is optional: YorumKucuk leaves it out and puts the action on the whole row instead.
 */
type Props = { okur?: Partial<Okur>; w: number; onPress?: BasmaEylemi };

/** The picture beside a comment: the default one where the author's is withheld. */
export function YorumOkurResmi({ okur, w, onPress }: Props) {
  const ek = useEkMetin();
  // Runs for a missing author too, so okur stays optional here.
  const gizliMi = useOkurDisableMi(okur);
  return (
    <OkurResmi
      r={gizliMi ? varsayilanResimler.profil : okur?.resim}
      w={w}
      alt={ek('okurProfilResmi')(okur?.adi ?? '')}
      onPress={onPress}
    />
  );
}
