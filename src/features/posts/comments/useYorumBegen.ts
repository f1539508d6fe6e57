/*
 * Switches a like and shows the result before the service answers. `useDurumCevir` holds the shown
 * state and calls `gonder` with the wanted side; `gonder` changes the shared comment record at
 * once, then undoes that on an error or replaces it with what the answer says.
 */
import { useApiGet } from '../../../api/useApiGet';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Yorum } from '../../../records/yorum';
import { useMesajHata } from '../../../state/message/useMesaj';
import { istenenTaraf } from '../../../ui/button/istenenTaraf';
import { useDurumCevir } from '../../../ui/button/useDurumCevir';
import { cevaptakiKayitlar } from '../cevaptakiKayitlar';

/** The member's like of a comment or reply. */
export function useYorumBegen(yorum: Yorum, disabled: boolean) {
  const { lutfenBekleyiniz } = useCeviri('ortak');
  const mesajHata = useMesajHata();
  const apiGet = useApiGet();
  const { guncel, degistir } = useKayitDegistir('gonderiYorum', yorum);
  const { durum, cevir } = useDurumCevir({
    anahtar: `yorumBegen ${yorum.id}`,
    durum: nu(yorum.buton?.begeni) === 1,
    disabled,
    titresim: 'dokunma',
    onBekle: () => mesajHata(lutfenBekleyiniz),
    gonder: async (yeni) => {
      // A missing count is taken as 0, and the floor stops a stale one from going negative: 0 with
      // a like taken back stays 0 instead of -1.
      const begeniSayisi = Math.max(0, (nu(guncel().begeniSayisi) || 0) + (yeni ? 1 : -1));
      const geriAl = degistir({ begeniSayisi, buton: { begeni: yeni ? 1 : 0 } });
      const gelen = ({ yorum: gelenler }: Record<string, unknown>) =>
        cevaptakiKayitlar<Yorum>(gelenler).find(({ id }) => String(id) === String(yorum.id));
      // The request names the comment but not the wanted side, so `istenenTaraf` also gets a way
      // to read the side from an answer. That reader gives undefined when the answer lacks this
      // comment or its `buton`.
      const cevap = await istenenTaraf(
        yeni,
        () => apiGet('gonderi_yorum_begen', { id: yorum.id }),
        (biri) => {
          const buton = gelen(biri)?.buton;
          return buton && nu(buton.begeni) === 1;
        },
      );
      if (cevap.hata) geriAl();
      else {
        // An answer without this comment's `buton` leaves the guessed count and state standing.
        const { begeniSayisi, buton } = gelen(cevap) ?? {};
        if (buton) degistir({ begeniSayisi, buton: { begeni: buton.begeni } });
      }
      return cevap;
    },
  });
  return { begenildiMi: !!durum, begen: () => void cevir() };
}
