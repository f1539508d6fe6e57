/*
 * Answers a press in a fixed order: the viewer opens first, then the event is reported, and last
 * the picture may be measured and its size sent. Measuring is awaited, so it comes after the parts
 * that the reader notices.
 */
import { useApiV2Get } from '../../../api/useApiGet';
import { gonderiDebugBox } from '../../../base/log/gonderiDebugBox';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { resimBoyutu } from '../../../media/resimBoyutu';
import type { Gonderi, GonderiResmi } from '../../../records/gonderi';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

type Istek = { resimler: GonderiResmi[]; gonderi: Gonderi; ac: (sira: number) => void };

/** A single press on a photo: it opens, and the service hears of it. */
export function useFotografaBasildi({ resimler, gonderi, ac }: Istek) {
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const apiGet = useApiV2Get();

  return useNonReactiveCallback(async (sira: number) => {
    // With the debug switch on the viewer stays closed, but the steps below still run.
    if (!gonderiDebugBox.get()) ac(sira);
    etkilesimEkle({ gonderi, turu: 'resimBuyut' });
    const resim = resimler[sira];
    // A photo whose genislikKontrol is already set is not measured again.
    if (!resim || nu(resim.genislikKontrol)) return;
    const boyut = await resimBoyutu(resim.resim);
    if (!boyut) return;
    apiGet({
      url: 'gonderiler/diger/resimBoyutAyarla',
      data: { id: resim.id, ...boyut },
      noMesaj: true,
      noGirisPopup: true,
    });
  });
}
