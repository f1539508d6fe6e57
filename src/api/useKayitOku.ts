import { arayaGirenler } from './arayaGirenler';
import { useApiGetObj } from './useApiGet';
import { useSetDataDegisim } from './useSetDataDegisim';

/** Reads a record anew for all views: after a press that nobody answered, only the service knows its side. */
export function useKayitOku(
  turu: 'okur' | 'konu' | 'kitap' | 'yazar' | 'gonderi',
  url: string,
  data: object,
) {
  const apiGet = useApiGetObj();
  const degisimYayinla = useSetDataDegisim();
  return async () => {
    const guncelle = arayaGirenler();
    const cevap = await apiGet({ url, data, noMesaj: 1, noGirisPopup: true });
    const kayit = guncelle(cevap)[turu];
    if (kayit) degisimYayinla(turu, kayit);
  };
}
