/*
 * Sets or takes back the strong like of a post, leaving the state, the count and the loading flag
 * to useGonderiIsareti. A call of islem turns the mark, gonder sends the new state as ekle 1 or 0,
 * and after success the interaction is reported, the member is thanked and the caller's onSuccess
 * runs.
 */
import { useApiV2Post } from '../../../api/useApiPost';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { useGonderiIsareti } from '../useGonderiIsareti';

type Istek = {
  gonderi: Gonderi;
  onSuccess?: () => void;
  /** Thanks the member in its own words. */
  customMesaj?: string;
  /** Given from the interest box. */
  fromKutucuk?: boolean;
};

/** Tells the service that the member liked a post very much and wants more like it. */
export function useGonderiArti1Islem({ gonderi, onSuccess, customMesaj, fromKutucuk }: Istek) {
  const { lutfenBekleyiniz, benzerGonderiOnerilecek } = useCeviri('ortak');
  const mesajBilgi = useMesajBilgi();
  const apiPost = useApiV2Post();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const { isaretli, sayi, loading, cevir } = useGonderiIsareti({
    gonderi,
    isaret: 'arti1',
    sayac: 'arti1Sayisi',
    titresim: 'bildirim',
    onBekle: () => mesajBilgi(lutfenBekleyiniz),
    gonder: (yeni) =>
      apiPost({
        url: 'gonderiler/diger/arti1Ekle',
        data: { id: gonderi.id, ekle: yeni ? 1 : 0, fromKutucuk: fromKutucuk ? '1' : '0' },
      }),
    onBasarili: (yeni) => {
      etkilesimEkle({ gonderi, turu: yeni ? 'arti1le' : 'arti1Vazgec' });
      // Taking the mark back brings no message. An empty customMesaj falls back to the general
      // text, as a missing one does.
      if (yeni) mesajBilgi(customMesaj || benzerGonderiOnerilecek);
      onSuccess?.();
    },
  });
  // islem drops its arguments, so a press event handed to it does not reach cevir.
  return { isArti1lendi: isaretli, arti1Sayisi: sayi, loading, islem: () => cevir() };
}
