import { objectEsitMi } from '../base/objectEsitMi';
import { arayaGirenler } from './arayaGirenler';
import type { useApiGet } from './useApiGet';

type Turu = 'okur' | 'konu' | 'kitap' | 'yazar' | 'gonderi';

const ILK_ARA = 5000;
const SON_ARA = 80_000;

/**
 * Reads a record anew for all views: after a press that nobody answered, only the service knows its side. Takes what the
 * pressed button has at hand, so that rows need nothing more for it.
 */
export const kayitOkuyucu = (
  apiGet: ReturnType<typeof useApiGet>,
  yayinla: (turu: string, kayit: unknown) => void,
) => {
  const oku = async (turu: Turu, url: string, data: object, ara = ILK_ARA) => {
    const guncelle = arayaGirenler();
    const cevap = await apiGet(url, data, undefined, true, true);
    // The line that lost the answer to the press may still be down.
    if (cevap.cevapsiz && ara <= SON_ARA) setTimeout(() => void oku(turu, url, data, ara * 4), ara);
    const okunan = cevap[turu] as Record<string, unknown> | undefined;
    if (!okunan) return;
    // A press that came meanwhile has its own answer, or a later reading, which must not yield to this one.
    const simdiki = guncelle({ [turu]: okunan })[turu];
    const ayniKalanlar = Object.entries(okunan).filter(([ad, deger]) =>
      objectEsitMi(deger, simdiki?.[ad]),
    );
    yayinla(turu, { ...Object.fromEntries(ayniKalanlar), id: okunan.id });
  };
  return oku;
};

export type KayitOku = ReturnType<typeof kayitOkuyucu>;
