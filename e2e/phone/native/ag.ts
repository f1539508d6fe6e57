/*
 * Plays the native network, blob and file reader modules on top of Node's fetch. A request goes
 * through gonder, which sends it to the local service and answers the app with events through yay:
 * response, data, completion. Texts of blobs lie in one map that all three modules share. Requests
 * under way are held in two collections, one for whether the app still wants the answer and one
 * for whether the phone's time must wait.
 */
import type { Nesne } from './Motor';
import { SITE } from './TelefonAyarlari';

type Parca = { fieldName: string; string?: string; uri?: string; name?: string; type?: string };
type Veri = { string?: string; formData?: Parca[]; base64?: string; blob?: { blobId: string } };
type Parcalar = {
  os: string;
  /** Where the app's own address leads to. */
  servis: string;
  yay: (olay: string, veri: unknown) => void;
  hata: (mesaj: string) => void;
};

/**
 * The first field that is set wins, and an empty string counts as a body. A blob id that is not
 * known gives no body.
 */
async function govde(veri: Veri | null, metinler: Map<string, string>) {
  if (!veri) return undefined;
  if (veri.string !== undefined) return veri.string;
  if (veri.base64 !== undefined) return Buffer.from(veri.base64, 'base64');
  if (veri.blob) return metinler.get(veri.blob.blobId);
  if (!veri.formData) return undefined;
  const form = new FormData();
  for (const { fieldName, string, uri, name, type } of veri.formData) {
    // A part with a uri becomes a file whose content is the uri's own text; nothing is read from
    // that place.
    if (uri === undefined) form.append(fieldName, string ?? '');
    else form.append(fieldName, new Blob([uri], { type }), name ?? 'dosya');
  }
  return form;
}

/** Services that the phone itself talks to, with their one answer. */
const disServisler = new Map([
  [
    'https://exp.host/--/api/v2/push/getExpoPushToken',
    'data:application/json,{"data":{"expoPushToken":"ExponentPushToken[1]"}}',
  ],
]);

/** The phone's network. It leads to the local service and nowhere else. */
export function ag({ os, servis, yay, hata }: Parcalar) {
  // An id stays here while the app may still get events for it; abortRequest takes it out.
  const acik = new Map<number, AbortController>();
  const beklenen = new Set<number>();
  const metinler = new Map<string, string>();
  // Numbers both iOS requests and blobs, so request 1 may be followed by blob-2 and request 3.
  let sira = 0;

  async function gonder(
    method: string,
    url: string,
    id: number,
    basliklar: [string, string][],
    veri: Veri | null,
    turu: string,
  ) {
    const durdurucu = new AbortController();
    acik.set(id, durdurucu);
    // The service answers these when there is news.
    if (!url.includes('/socket.io/')) beklenen.add(id);
    try {
      const disCevap = disServisler.get(url);
      // The slash after SITE keeps out a longer port that merely begins the same. The error thrown
      // below reaches the app as a failed request.
      if (!disCevap && !url.startsWith(`${SITE}/`)) {
        hata(`The app sent ${method} ${url}. A test talks to the local service only.`);
        throw new Error('No way there');
      }
      const icerik = await govde(veri, metinler);
      // A form's content-type is left out of the headers because fetch must write its own, with
      // the boundary that separates the parts.
      const cevap = await fetch(disCevap ?? url.replace(SITE, servis), {
        method,
        headers: basliklar.filter(
          ([ad]) => !(icerik instanceof FormData && /^content-type$/i.test(ad)),
        ),
        body: icerik,
        signal: durdurucu.signal,
      });
      const veriler = Buffer.from(await cevap.arrayBuffer());
      // The app may have aborted while the body was being read; then it gets no events.
      if (!acik.has(id)) return;
      yay('didReceiveNetworkResponse', [id, cevap.status, Object.fromEntries(cevap.headers), url]);
      const metin = veriler.toString(turu === 'base64' ? 'base64' : 'utf8');
      if (turu === 'blob') {
        const blobId = `blob-${++sira}`;
        metinler.set(blobId, metin);
        // The size counts bytes, not characters: "şu" has two characters but a size of 3.
        yay('didReceiveNetworkData', [id, { blobId, offset: 0, size: veriler.length }]);
      } else yay('didReceiveNetworkData', [id, metin]);
      yay('didCompleteNetworkResponse', [id, null, false]);
    } catch (atilan) {
      // After an abort the id is already gone, so the rejected fetch stays silent.
      if (acik.has(id)) yay('didCompleteNetworkResponse', [id, String(atilan), false]);
    } finally {
      acik.delete(id);
      beklenen.delete(id);
    }
  }

  const ortak = {
    abortRequest: (id: number) => {
      const durdurucu = acik.get(id);
      // Removed before the abort, so that gonder finds the id missing when its fetch fails.
      acik.delete(id);
      durdurucu?.abort();
    },
    clearCookies: () => {},
    addListener: () => {},
    removeListeners: () => {},
  };
  type Sorgu = {
    method: string;
    url: string;
    headers: Record<string, string>;
    data: Veri;
    responseType: string;
  };
  return {
    // Telefon.ilerle holds the clock while this is true. Socket requests are not counted, or time
    // would stand still until there was news.
    bekleyenVarMi: () => beklenen.size > 0,
    moduller: {
      Networking: {
        ...ortak,
        sendRequest:
          os === 'android'
            ? gonder
            : (
                { method, url, headers, data, responseType }: Sorgu,
                basladi: (id: number) => void,
              ) => {
                const id = ++sira;
                // Must come before gonder, which can report a refused address at once, before the
                // app would know the id.
                basladi(id);
                gonder(method, url, id, Object.entries(headers), data, responseType);
              },
      },
      BlobModule: {
        getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }),
        addNetworkingHandler: () => {},
        addWebSocketHandler: () => {},
        removeWebSocketHandler: () => {},
        sendOverSocket: () => {},
        createFromParts: (parcalar: { data: string }[], blobId: string) => {
          metinler.set(blobId, parcalar.map(({ data }) => data).join(''));
        },
        release: (blobId: string) => {
          metinler.delete(blobId);
        },
      },
      FileReaderModule: {
        // An unknown or released blob reads as empty text.
        readAsText: async ({ blobId }: { blobId: string }) => metinler.get(blobId) ?? '',
        readAsDataURL: async ({ blobId }: { blobId: string }) =>
          `data:;base64,${Buffer.from(metinler.get(blobId) ?? '').toString('base64')}`,
      },
    } satisfies Record<string, Nesne>,
  };
}
