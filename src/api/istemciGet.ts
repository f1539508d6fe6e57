/*
 * Sends a GET through httpIstek with the app's extra headers and parameters, then turns what
 * arrives into an ApiCevabi. Content that is no reply becomes a 'noJson' record, whereas a
 * timeout, a cancellation or a status outside 2xx rejects and is left to the caller.
 */
import { apiUrl } from '../base/config/adresler';
import { dilStateBox } from '../lang/dilStateBox';
import type { ApiCevabi } from '../records/ApiCevabi';
import { getApiEkHeaders, istemciHeaders } from './apiEkHeaders';
import { apiHataOlustur } from './apiHataOlustur';
import { cevapMi } from './cevapMi';
import { getApiEkParams } from './getApiEkParams';
import { httpIstek } from './httpIstek';

export type IstemciGetIstegi = {
  /**
   * Joined to the domain with a slash, so it comes without a leading one.
   */
  sayfa: string;
  params?: object | null;
  debug?: boolean;
  signal?: AbortSignal;
  responseType?: 'json' | 'blob';
  ceviriOrtak?: { veriAlinamadi: string };
  forceDomain?: string;
};

/** The GET behind the cached and the direct reads. Rejects when the transport fails. */
export async function istemciGet<S = Record<string, unknown>>(
  istek: IstemciGetIstegi,
): Promise<ApiCevabi<S>> {
  const { sayfa, params, signal, responseType = 'json', ceviriOrtak, forceDomain } = istek;
  const dil = dilStateBox.get();
  const icerik = await httpIstek({
    adres: `${forceDomain || apiUrl}/${sayfa}`,
    headers: { ...istemciHeaders, ...(await getApiEkHeaders(true)) },
    params: getApiEkParams({ data: params, dil }),
    signal,
    responseType,
  });
  // A blob is wrapped before the shape check, which is meant for parsed replies.
  if (responseType === 'blob') return { bilgi: 1, _sonuc: icerik as S };
  if (cevapMi(icerik)) return icerik;
  return apiHataOlustur(ceviriOrtak?.veriAlinamadi ?? 'Veri alınamadı', 'noJson');
}
