import { apiUrl as anaAdres, apiUrlZiyaretciWithCache } from '../base/config/adresler';
import { config } from '../base/config/config';
import { sessionManager } from '../state/sessionManager';
import { getApiEkHeaders, istemciHeaders } from './apiEkHeaders';
import { getApiEkParams } from './getApiEkParams';
import { httpIstek, IptalHatasi } from './httpIstek';

type Istek = { url: string; data: object; dil: string; apiUrl?: string };

async function gonder({ url, data, dil, apiUrl }: Istek, signal?: AbortSignal) {
  const ekHeaders = await getApiEkHeaders();
  const adres =
    apiUrl || (ekHeaders[config.apiHeaderHesapKey] ? anaAdres : apiUrlZiyaretciWithCache);
  return httpIstek({
    adres: `${adres}/${url}`,
    headers: { ...istemciHeaders, ...ekHeaders },
    params: getApiEkParams({ data, dil }),
    signal,
  });
}

let erken: { anahtar: string; cevap: Promise<unknown> } | undefined;
// What one member was sent is no answer to the next one.
const anahtari = (istek: Istek) => `${sessionManager.getOturumSirasi()} ${JSON.stringify(istek)}`;

/** Asks before the view that needs the reply is drawn. */
export function erkenIste(istek: Istek) {
  const cevap = gonder(istek);
  // Whoever takes the reply hears of its failure.
  cevap.catch(() => {});
  erken = { anahtar: anahtari(istek), cevap };
}

/** Sends the GET of the older hooks, unless the same one is on its way already. */
export async function apiGetGonder(istek: Istek, signal?: AbortSignal) {
  if (erken?.anahtar !== anahtari(istek)) return gonder(istek, signal);
  const { cevap } = erken;
  erken = undefined;
  const icerik = await cevap;
  if (signal?.aborted) throw new IptalHatasi('iptal');
  return icerik;
}
