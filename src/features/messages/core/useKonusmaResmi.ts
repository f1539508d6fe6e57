import { nu } from '../../../base/nu';
import { varsayilanResimler } from '../../../media/varsayilanResimler';
import type { Konusma } from '../../../records/konusma';
import { useOkurDisableMi } from '../../../state/useOkurDisableMi';

/** The picture of a conversation: the group's, or that of whom it is with. */
export function useKonusmaResmi(
  { isGrup, grup, uye }: Pick<Konusma, 'isGrup' | 'grup' | 'uye'>,
  boy: 'resim' | 'resimB' = 'resim',
) {
  const kapaliMi = useOkurDisableMi(uye);
  return (nu(isGrup) ? grup?.resim : !kapaliMi && uye?.[boy]) || varsayilanResimler.profil;
}
