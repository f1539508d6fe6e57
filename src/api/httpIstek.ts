export type HttpIstegi = {
  adres: string;
  params: Record<string, unknown>;
  headers: Record<string, string>;
  /** Present: a POST. */
  govde?: string | FormData;
  signal?: AbortSignal;
  responseType?: 'json' | 'blob';
  /** Uploads take as long as they take. */
  suresiz?: boolean;
};

export class HttpHatasi extends Error {
  constructor(
    mesaj: string,
    public readonly status?: number,
    public readonly govde?: unknown,
  ) {
    super(mesaj);
    this.name = 'HttpHatasi';
  }
}

/** The caller cancelled; the message is the reason it gave. */
export class IptalHatasi extends Error {
  override name = 'AbortError';
}

const SURE_SINIRI = 60_000;

function sorgu(params: Record<string, unknown>) {
  const ciftler = Object.entries(params).filter(
    ([, deger]) => deger !== undefined && deger !== null,
  );
  return ciftler
    .map(([ad, deger]) => {
      const metin = typeof deger === 'object' ? JSON.stringify(deger) : String(deger);
      return `${encodeURIComponent(ad)}=${encodeURIComponent(metin)}`;
    })
    .join('&');
}

function jsonOku(metin: string): unknown {
  try {
    return JSON.parse(metin);
  } catch {
    return metin;
  }
}

/** Sends one request. A body that is no JSON comes back as its text; everything but a 2xx reply throws. */
export async function httpIstek(istek: HttpIstegi): Promise<unknown> {
  const { adres, params, headers, govde, signal, responseType, suresiz } = istek;
  const kesici = new AbortController();
  const iptal = () => kesici.abort();
  if (signal?.aborted) iptal();
  signal?.addEventListener('abort', iptal);
  const sure = suresiz ? undefined : setTimeout(iptal, SURE_SINIRI);
  try {
    const cevap = await fetch(adres + (adres.includes('?') ? '&' : '?') + sorgu(params), {
      method: govde === undefined ? 'GET' : 'POST',
      headers,
      body: govde,
      credentials: 'omit',
      signal: kesici.signal,
    });
    if (responseType === 'blob' && cevap.ok) return await cevap.blob();
    const icerik = jsonOku(await cevap.text());
    if (!cevap.ok) throw new HttpHatasi(`Status ${cevap.status}`, cevap.status, icerik);
    return icerik;
  } catch (hata) {
    // Phones forget the reason; no caller gives another one.
    if (signal?.aborted) throw new IptalHatasi(String(signal.reason ?? 'iptal'));
    if (kesici.signal.aborted) throw new HttpHatasi('Timeout');
    throw hata;
  } finally {
    clearTimeout(sure);
    signal?.removeEventListener('abort', iptal);
  }
}
