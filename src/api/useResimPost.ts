/*
 * Sends one image as a multipart form and hands the result to the shared reply handling. The form
 * is filled with the fixed fields, then the file, and then uploaded with the session code; a
 * failure while building or sending it goes to apiError, which gives the caller its reply.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { analizLog } from '../device/reports/analizLog';
import { dosyaEkle } from '../device/system/dosyaParcasi';
import type { ApiCevabi } from '../records/ApiCevabi';
import { useOturumKodu } from '../state/useOturumSuruyorMu';
import { dosyaAdresi, dosyaYukle } from './dosyaYukle';
import { useApiError } from './useApiError';
import { useApiThen } from './useApiThen';

type ResimCevabi = ApiCevabi & { resim?: { id: string | number; url: string } };

/** The older upload: one image of one record, with fixed fields. */
export function useResimPostHam(_web?: boolean) {
  const apiThen = useApiThen();
  const apiError = useApiError();
  const oturumKodu = useOturumKodu();

  return useNonReactiveCallback(
    async (
      resim: string,
      tablo: string,
      id: string | number,
      sayi?: string | number,
    ): Promise<ResimCevabi> => {
      analizLog('resimPost', { tablo, id, sayi });
      // Images of messages have an endpoint of their own; other tables share one.
      const url = tablo === 'mesajlar' ? 'mesajResimKaydet' : 'resimYukle';
      const govde = new FormData();
      try {
        govde.append('r_turu', tablo);
        govde.append('r_id', String(id));
        // Without a number the field is still sent, as "0".
        govde.append('r_sayi', String(sayi || 0));
        const dosya = { uri: dosyaAdresi(resim), type: 'image/jpeg', name: 'resimadresi' };
        // Awaited, because the form must hold the file before the upload starts.
        await dosyaEkle(govde, 'resimadresi', dosya);
        const res = await dosyaYukle(url, govde, false, oturumKodu);
        return apiThen({ res, url, debug: false });
      } catch (error) {
        return apiError({ error, url, data: { tablo, id, sayi } });
      }
    },
  );
}

export const useResimPost = useResimPostHam;
