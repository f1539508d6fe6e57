/*
 * Gathers title, subtitle, picture and badges for the bar from the conversation record, and lets a
 * running "is typing" take the place of the subtitle. Groups take their title from `grup`, other
 * conversations from the other member.
 */
import { kadiYazisi } from '../../../base/kadiYazisi';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Konusma } from '../../../records/konusma';
import { useOkurDisableMi } from '../../../state/useOkurDisableMi';
import { useKonusmaResmi } from '../core/useKonusmaResmi';
import { useYaziyorCek } from '../core/useYaziyorCek';

/** Whom a thread is with, for its top bar. */
export function useKonusmaBasligi(konusma: Konusma, baslikBilgi: string) {
  const { yaziyor, grup: grupYazisi } = useCeviri('ortak');
  const yaziyorMu = useYaziyorCek(konusma.konusmaid);
  const kapaliMi = useOkurDisableMi(konusma.uye);
  const resim = useKonusmaResmi(konusma, 'resimB');
  const { isGrup, grup, uye } = konusma;
  const grupMu = !!nu(isGrup);
  const grupBilgisi = grupMu ? grup?.uyeler || grupYazisi : '';
  // The first that isn't empty wins: the text that came with the page, then the user name, then
  // the group's members or, without those, the general word for a group.
  const altYazi = baslikBilgi || kadiYazisi(uye?.kadi) || grupBilgisi;
  const baslik = (grupMu ? grup?.baslik : uye?.adi) ?? '';
  return {
    baslik,
    baslikMini: yaziyorMu ? yaziyor : altYazi,
    baslikMiniActive: yaziyorMu,
    resimTuru: 'okur',
    resimAdresi: baslik && resim,
    premium: uye?.premium,
    onay: uye?.onay,
    kapaliMi: !grupMu && kapaliMi,
  };
}
