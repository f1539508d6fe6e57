/*
 * Toggles the member's repost and shows a count that can run ahead of the record. `useDurumCevir`
 * supplies the shown state and calls `gonder`, and the copy of the post in the answer decides what
 * `degistir` writes. The count is worked out on each render from the record and the shown state.
 */
import { useApiGet } from '../../../api/useApiGet';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { useMesajHata } from '../../../state/message/useMesaj';
import { istenenTaraf } from '../../../ui/button/istenenTaraf';
import { useDurumCevir } from '../../../ui/button/useDurumCevir';
import { cevaptakiGonderi } from '../cevaptakiGonderi';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

/**
 * `|| 0` also catches NaN, which would otherwise spoil the sum below.
 */
const sayisi = (deger: unknown) => nu(deger) || 0;

/** Reposts a post, or takes the repost back. Reposts and quotes count together. */
export function useTekrarPaylas(gonderi: Gonderi) {
  const { id, paylasimSayisi, alintiSayisi, buton } = gonderi;
  const { lutfenBekleyiniz } = useCeviri('ortak');
  const mesajHata = useMesajHata();
  const apiGet = useApiGet();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const { degistir } = useKayitDegistir('gonderi', gonderi);
  const kayittaki = nu(buton?.paylas) === 1;

  const { durum = kayittaki, cevir } = useDurumCevir({
    anahtar: `paylas ${id}`,
    durum: kayittaki,
    kaynak: [alintiSayisi, buton?.paylas, paylasimSayisi],
    titresim: 'bildirim',
    onBekle: () => mesajHata(lutfenBekleyiniz),
    gonder: async (yeni) => {
      // The request names the post but not the wanted side, so the last argument reads from the
      // answer which side the repost is on.
      const cevap = await istenenTaraf(
        yeni,
        () => apiGet('gonderi_paylas', { id }),
        ({ gonderi: gelen }) => {
          const kayit = cevaptakiGonderi(gelen, id);
          return kayit && !!nu(kayit.buton?.paylas);
        },
      );
      const sunucudaki = cevaptakiGonderi(cevap.gonderi, id);
      // An error, or an answer without this post, goes back before the record is touched.
      if (cevap.hata || !sunucudaki) return cevap;
      const paylas = sunucudaki.buton?.paylas;
      const paylasildi = !!nu(paylas);
      degistir({ paylasimSayisi: sayisi(sunucudaki.paylasimSayisi), buton: { paylas } });
      etkilesimEkle({ gonderi, turu: paylasildi ? 'paylas' : 'paylasVazgec' });
      // The record already holds the server's side here; if that is not the side asked for, the
      // press still counts as failed.
      return { hata: paylasildi !== yeni };
    },
  });

  // With 4 reposts and 2 quotes, a press shows 4 + 2 + 1 = 7. Once the record says 5 and reposted,
  // the difference is 0 and the sum is still 7.
  const fark = durum === kayittaki ? 0 : durum ? 1 : -1;
  return {
    paylasildi: durum,
    sayi: sayisi(paylasimSayisi) + sayisi(alintiSayisi) + fark,
    tekrarPaylas: () => cevir(),
  };
}
