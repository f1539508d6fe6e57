/*
 * Runs each request hook against a faked service and checks three things: the request that goes
 * out, the record the caller gets back and the toasts the reader sees. A test sets servis.cevap,
 * draws the hooks with ciz and calls one of them; servis.gidenler then holds what reached fetch.
 * The session code, the language and the fake fetch are shared by all tests, so beforeEach sets
 * them anew. The hooks belong to the session code that was set when they were drawn, so the order
 * of setOturumKodu and ciz matters.
 */
import { inspect } from 'node:util';
import { config } from '../base/config/config';
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { ceviriler } from '../lang/ceviriler';
import { dilStateBox } from '../lang/dilStateBox';
import type { ApiCevabi } from '../records/ApiCevabi';
import { sessionManager } from '../state/sessionManager';
import { hookCiz, sahteServis } from './testIstekleri';
import { useApiGet, useApiGetObj, useApiV2Get } from './useApiGet';
import { useApiPost, useApiPostObj, useApiV2Post } from './useApiPost';
import { useResimPostV2, useSesPost } from './useDosyaPost';
import { useIstekGet } from './useIstekGet';
import { useIstekPost } from './useIstekPost';
import { useResimPost } from './useResimPost';

// A different host for each base, so that an expected address also proves which base the hook
// chose. Jest lifts this call above the imports, so the request modules load with these values.
jest.mock('../base/config/adresler', () => ({
  apiUrl: 'https://ana',
  apiUrlZiyaretciWithCache: 'https://ziyaretci',
  analizDomain: 'https://analiz',
  siteUrl: 'https://site',
}));

/**
 * Draws all hooks in one component, so a single drawing gives hooks of the same sign-in, language
 * and toast box.
 */
const ciz = () =>
  hookCiz(() => ({
    istekGet: useIstekGet(),
    apiGet: useApiGet(),
    apiGetObj: useApiGetObj(),
    apiV2Get: useApiV2Get(),
    apiPost: useApiPost(),
    apiPostObj: useApiPostObj(),
    apiV2Post: useApiV2Post(),
    istekPost: useIstekPost(),
    resimPost: useResimPost(),
    resimPostV2: useResimPostV2(),
    sesPost: useSesPost(),
  }));
type Yollar = ReturnType<typeof ciz>['result']['current'];
type Gonder = (yollar: Yollar) => Promise<ApiCevabi>;

/**
 * Replaced before each test, so gidenler starts empty and cevap is a plain success again.
 */
let servis: ReturnType<typeof sahteServis>;
beforeAll(() => sessionManager.initialize());
beforeEach(() => {
  servis = sahteServis();
  dilStateBox.set('tr');
  sessionManager.setOturumKodu('jeton');
});

/**
 * The tail of each expected query: the extras follow the request's own parameters, and hl is the
 * language that beforeEach sets.
 */
const ek = `appVersion=${config.surum}&os=ios&hl=tr`;
const form = { 'Content-Type': 'application/x-www-form-urlencoded; charset=UTF-8' };
/**
 * Expected from the direct, form and voice hooks. The older hooks go without it even when their
 * path starts with v2/.
 */
const v2 = { 'Api-V2': '1' };

describe('what leaves the phone', () => {
  // The headers column lists only what comes on top of the three common headers, and an undefined
  // body marks a GET. In the older POST the array [3, 5] is written as "3,5" and encoded to 3%2C5.
  // The same row keeps an undefined field in the body as c=undefined, whereas httpIstek drops
  // undefined values from a query.
  const gidenler: [yol: string, Gonder, adres: string, headers: object, govde: unknown][] = [
    [
      'direct GET',
      (y) => y.istekGet('v2/x', { q: 'ç &' }),
      `https://ana/v2/x?q=%C3%A7%20%26&${ek}`,
      { ...form, ...v2 },
      undefined,
    ],
    [
      'older GET',
      (y) => y.apiGet('/kitap/', { id: 5 }),
      `https://ana/kitap?id=5&${ek}`,
      form,
      undefined,
    ],
    [
      'older GET below v2',
      (y) => y.apiV2Get({ url: 'x' }),
      `https://ana/v2/x?${ek}`,
      form,
      undefined,
    ],
    [
      'older POST',
      (y) => y.apiPost('x/', { a: 'x y', b: 'ç', c: undefined, d: [3, 5] }, { g: 1 }),
      `https://ana/x/?g=1&${ek}`,
      form,
      'a=x%20y&b=%C3%A7&c=undefined&d=3%2C5',
    ],
    [
      'analytics POST',
      (y) => y.apiV2Post({ url: 'x', apiUrl: 'https://analiz' }),
      `https://analiz/v2/x?${ek}`,
      form,
      '',
    ],
    [
      'form POST',
      (y) => y.istekPost('v2/x', { a: 1 }, { params: { g: 1 } }),
      `https://ana/v2/x?g=1&${ek}`,
      { ...form, ...v2 },
      'a=1',
    ],
    [
      'older image upload',
      (y) => y.resimPost('file:///var/r.jpg', 'mesajlar', 7),
      `https://ana/mesajResimKaydet?${ek}`,
      {},
      [
        ['r_turu', 'mesajlar'],
        ['r_id', '7'],
        ['r_sayi', '0'],
        ['resimadresi', 'resimadresi', 'image/jpeg'],
      ],
    ],
    [
      'voice upload',
      (y) => y.sesPost('v2/ses', 'file:///var/', { konusmaId: 4, saniye: '2' }),
      `https://ana/v2/ses?${ek}`,
      v2,
      [
        ['sesadresi', 'ses.mp3', 'audio/mpeg'],
        ['konusmaId', '4'],
        ['saniye', '2'],
      ],
    ],
  ];

  // Makes a FormData comparable by listing its fields in order. A file becomes its field name,
  // file name and type, without its content; a string or undefined passes through.
  const govdeOku = (govde: unknown) =>
    govde instanceof FormData
      ? [...govde].map(([ad, d]) => (d instanceof File ? [ad, d.name, d.type] : [ad, d]))
      : govde;

  test.each(gidenler)('%s', async (_yol, gonder, adres, headers, govde) => {
    await gonder(ciz().result.current);
    // Comparing the whole list also proves that exactly one request was sent.
    expect(servis.gidenler.map((giden) => giden.adres)).toEqual([adres]);
    const { istek } = servis.gidenler[0] ?? {};
    expect(istek).toMatchObject({
      method: govde === undefined ? 'GET' : 'POST',
      credentials: 'omit',
    });
    // Compared as a whole, so a header too many fails as well. That matters for uploads: fetch
    // itself must write the Content-Type of a FormData, because only it knows the boundary.
    expect(istek?.headers).toEqual({
      Accept: 'application/json',
      'Q-OTURUM-KODU': 'jeton',
      'Q-CIHAZ-KODU': sessionManager.getCihazKodu(),
      ...headers,
    });
    expect(govdeOku(istek?.body)).toEqual(govde);
  });
});

describe('whatever comes back, the caller gets a record and the reader one message', () => {
  // A record without a kind gets hataTuru: undefined, which toEqual treats as absent.
  const hata = (hataMesaji: string, hataTuru?: string) => ({ hata: 1, hataTuru, hataMesaji });
  const sunucu = hata('Sunucu kaynaklı bir hata oluştu');
  const baglanti = hata('Bağlantıda bir hata oldu.');
  const diger = hata('Bağlantıda bir hata oluştu', 'diger');
  const noJson = hata('Veri alınamadı', 'noJson');
  const fetchCatch = hata('Bir hata oluştu. Lütfen daha sonra tekrar deneyin.', 'fetchCatch');

  const html = '<html>502</html>';
  const kirik = '{"bilgi":1';
  // A reply with status 500 is an answer; all else leaves open whether the request arrived.
  const cevapsiz = (kayitlar: object[]) =>
    kayitlar.map((kayit, sira) => (sira === 4 ? kayit : { ...kayit, cevapsiz: 1 }));
  // The order is that of cevaplar below. eski[0] is the server message with cevapsiz: 1, while
  // eski[4], for status 500, is the connection message without it. JSON null falls among the
  // connection failures here, not among the unreadable replies.
  const eski = cevapsiz([sunucu, sunucu, sunucu, baglanti, baglanti, baglanti, baglanti]);
  // A road's replies to: a page, broken JSON, nothing, JSON null, status 500, a lost connection, silence.
  const yollar: [yol: string, Gonder, beklenenler: unknown[]][] = [
    ['direct GET', (y) => y.istekGet('x'), [noJson, noJson, noJson, noJson, diger, diger, diger]],
    ['older GET', (y) => y.apiGet('x'), eski],
    ['older POST', (y) => y.apiPost('x'), eski],
    ['form POST', (y) => y.istekPost('x'), cevapsiz(Array(7).fill(fetchCatch))],
    ['older upload', (y) => y.resimPost('file:///r', 'konular', 1), eski.slice(0, 6)],
    ['upload', (y) => y.resimPostV2('x', 'file:///r'), cevapsiz(Array(6).fill(fetchCatch))],
  ];
  // Must keep the order of the columns above, since the test pairs them by index. The last entry
  // has no text, so the fake fetch stays pending until it is aborted. The upload rows hold six
  // results and never get to it.
  const cevaplar = [
    { metin: html },
    { metin: kirik },
    { metin: '' },
    { metin: 'null' },
    { metin: '{"bilgi":1}', status: 500 },
    { kopuk: true },
    {},
  ];

  test.each(yollar)('%s', async (_yol, gonder, beklenenler) => {
    // The fake clock has to be in place before the request starts, or the time limit in httpIstek
    // would be set on the real one.
    jest.useFakeTimers();
    for (const [sira, beklenen] of beklenenler.entries()) {
      servis.cevap = cevaplar[sira] ?? {};
      // Drawn anew for each reply, so the toast list holds only what this reply caused.
      const { result, toastlar } = ciz();
      const istek = gonder(result.current);
      // The request is not awaited yet: a silent service ends only when the clock reaches the
      // 60,000 ms limit, and nothing but this line moves the clock.
      await jest.advanceTimersByTimeAsync(60_000);
      expect(await istek).toEqual(beklenen);
      const mesaj = (beklenen as ApiCevabi).hataMesaji;
      // One toast and no second one, with true marking it as an error.
      expect(toastlar()).toEqual(mesaj ? [[mesaj, true]] : []);
    }
    jest.useRealTimers();
  });

  // These texts parse as JSON but do not have the shape of a reply. The read reports noJson; the
  // write also carries cevapsiz, as it may have been carried out all the same.
  test.each(['{}', '[]', '{"message":"No upstream"}'])('%s is no reply', async (metin) => {
    servis.cevap = { metin };
    const { current } = ciz().result;
    expect(await current.istekGet('x')).toEqual(noJson);
    expect(await current.istekPost('x')).toEqual({ ...fetchCatch, cevapsiz: 1 });
  });
});

/**
 * The last column is the general text that each hook falls back on. The last row passes noMesaj
 * and so expects no toast.
 */
const suskunRedler: [yol: string, Gonder, mesaj: string][] = [
  ['older GET', (y) => y.apiGet('x'), 'Sunucu kaynaklı bir hata oluştu'],
  ['older POST', (y) => y.apiPost('x'), 'Sunucu kaynaklı bir hata oluştu'],
  ['direct GET', (y) => y.istekGet('x'), 'Bir hata oluştu'],
  ['form POST', (y) => y.istekPost('x'), 'Bir hata oluştu'],
  ['upload', (y) => y.resimPostV2('x', 'file:///r'), 'Bir hata oluştu'],
  ['older POST that nobody asked for', (y) => y.apiPost('x', {}, {}, true), ''],
];
// Sends twice and looks at the toasts once, at the end. For {"hata":1} redMetni gives the general
// text; with hataTuru "bot" it gives undefined, so the second refusal must add nothing to the
// list.
test.each(suskunRedler)('a refusal without a word: %s', async (_yol, gonder, mesaj) => {
  const { result, toastlar } = ciz();
  servis.cevap = { metin: '{"hata":1}' };
  // The refusal comes back as it was sent: the general text goes to the toast, not into the
  // record.
  expect(await gonder(result.current)).toEqual({ hata: 1 });
  // Whoever sent it answers a refusal of a kind.
  servis.cevap = { metin: '{"hata":1,"hataTuru":"bot"}' };
  await gonder(result.current);
  expect(toastlar()).toEqual(mesaj ? [[mesaj, true]] : []);
});

describe('what one member began, when the next one is on the phone', () => {
  const okumalar: Gonder[] = [(y) => y.istekGet('x'), (y) => y.apiGet('x')];
  const yazmalar: Gonder[] = [(y) => y.apiPost('x'), (y) => y.istekPost('x')];
  // Requests that go out under the old sign-in: the first because of its flag, the two uploads
  // without being told.
  const kendiAdina: Gonder[] = [
    (y) => y.apiPostObj({ url: 'x', kendiAdina: true }),
    (y) => y.resimPost('file:///r', 'gonderiler', 1),
    (y) => y.sesPost('x', 'file:///s'),
  ];

  test('is not sent, or is sent in its member’s name', async () => {
    // Taken while the first member is signed in, so these callbacks stay tied to that member after
    // the next line changes the code.
    const { current } = ciz().result;
    sessionManager.setOturumKodu('emily');
    for (const gonder of [...okumalar, ...yazmalar]) {
      expect(await gonder(current)).toMatchObject({ hata: 1 });
    }
    // Checked before the next loop, whose requests do reach the service.
    expect(servis.gidenler).toEqual([]);
    for (const gonder of kendiAdina) expect(await gonder(current)).toEqual({ bilgi: 1 });
    // Headers finds a name whatever its case, and takes a plain object as well as a Headers.
    const kodlar = servis.gidenler.map(({ istek }) =>
      new Headers(istek.headers).get('Q-OTURUM-KODU'),
    );
    expect(kodlar).toEqual(['jeton', 'jeton', 'jeton']);
  });

  test('is no answer to a reading; what was stored is told, for the sake of the drafts', async () => {
    const { current } = ciz().result;
    const cevaplar = [...okumalar, ...yazmalar, ...kendiAdina].map((gonder) => gonder(current));
    // Headers are gathered asynchronously, so the sign-in may change only once all seven requests
    // have reached fetch. Changed earlier, it would stop some of them from being sent at all.
    while (servis.gidenler.length < cevaplar.length) await Promise.resolve();
    sessionManager.setOturumKodu('emily');
    const hatalar = (await Promise.all(cevaplar)).map(({ hata }) => hata);
    // The two readings come first and are turned into failures. Array(5) spreads to five undefined
    // values: the two writes and the three requests in the member's own name succeed, so they have
    // no hata.
    expect(hatalar).toEqual([1, 1, ...Array(5)]);
    for (const { istek } of servis.gidenler) {
      expect(istek.headers).toMatchObject({ 'Q-OTURUM-KODU': 'jeton' });
    }
  });
});

test('a visitor reads from the address with a cache', async () => {
  // Set before the drawing, because the hooks take their sign-in from that moment.
  sessionManager.setOturumKodu('');
  await ciz().result.current.apiGet('x');
  expect(servis.gidenler[0]?.adres).toMatch('https://ziyaretci/x?');
  expect(servis.gidenler[0]?.istek.headers).toMatchObject({ 'Q-OTURUM-KODU': '' });
});

test('a newer read of the same path takes the place of the running one, silently', async () => {
  const { result, toastlar } = ciz();
  // Without a text the first read stays pending, so the second one finds it still running.
  servis.cevap = {};
  const eski = result.current.istekGet('x');
  await Promise.resolve();
  servis.cevap = { metin: '{"bilgi":1}' };
  expect(await result.current.istekGet('x')).toEqual({ bilgi: 1 });
  // The replaced read must still settle, or its caller would wait forever.
  expect(await eski).toMatchObject({ hata: 1, hataTuru: 'abort' });
  expect(toastlar()).toEqual([]);
});

test('a cancelled read says so, also on phones, whose cancellations carry no reason', async () => {
  servis.cevap = {};
  const source = new AbortController();
  // An own property hides the getter of AbortSignal, so reason stays undefined even after
  // abort('iptal'). httpIstek then falls back on 'iptal', the message by which useApiError
  // recognises a cancellation.
  Object.defineProperty(source.signal, 'reason', { value: undefined });
  const istek = ciz().result.current.apiGetObj({ url: 'x', noMesaj: 1, source });
  await Promise.resolve();
  source.abort('iptal');
  expect(await istek).toMatchObject({ hata: 1, iptal: 1 });
});

describe('a request that needs a member', () => {
  const { girisYapmanizGerek } = ceviriler.tr.ortak();
  const cevap = { hata: 1, hataTuru: 'oturum' };

  test('asks the reader to sign in, in words of its own when the service has none', async () => {
    servis.cevap = { metin: JSON.stringify(cevap) };
    const { result, soru, toastlar } = ciz();
    // The last argument is noMesaj. It silences toasts but not the question to sign in, which only
    // noGirisPopup holds back.
    expect(await result.current.apiPost('x', {}, {}, true)).toEqual(cevap);
    expect(soru()).toMatchObject({
      baslik: 'Giriş yapın',
      bilgi: girisYapmanizGerek,
      tamamYazisi: 'GİRİŞ YAP',
    });
    expect(toastlar()).toEqual([]);
  });

  test('stays silent when the reader did not send it', async () => {
    // The reply has a text this time, to show that it isn't put in a toast either.
    servis.cevap = { metin: JSON.stringify({ ...cevap, hataMesaji: 'x' }) };
    const { result, soru, toastlar } = ciz();
    await result.current.apiGetObj({ url: 'x', noMesaj: 1, noGirisPopup: true });
    expect([soru(), toastlar()]).toEqual([null, []]);
  });
});

// The same marker is planted in the session code, the posted fields, the query and the reply, so a
// single search of the log covers them all.
test('no password, code or token reaches the log', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  // The object is shared by the whole module, so the flag is set back before the log is examined.
  derlemeBilgileri.beta = true;
  servis.cevap = { metin: '{"hata":1,"oturumkodu":"GIZLI"}', status: 500 };
  sessionManager.setOturumKodu('GIZLI');
  const { result } = ciz();
  const alanlar = { sifre: 'GIZLI', eskiSifre: 'GIZLI', captcha: 'GIZLI', hesapAcmaKodu: 'GIZLI' };
  await result.current.apiPost('giris', alanlar, { kod: 'GIZLI' });
  await result.current.istekPost('v2/giris', alanlar, { params: { kod: 'GIZLI' } });
  await result.current.resimPostV2('x', 'file:///r', alanlar);
  derlemeBilgileri.beta = false;
  // By default inspect shortens deeper objects to [Object], which could hide the marker; depth:
  // null prints them in full. The calls must be read before mockRestore, which clears them.
  const yazilan = inspect(log.mock.calls, { depth: null });
  log.mockRestore();
  // Proves that something was logged; with an empty log the next check would pass without meaning.
  expect(yazilan).toContain('giris');
  expect(yazilan).not.toContain('GIZLI');
});

// On iOS /var is a link to /private/var. The short path gets the prefix, and the path that has it
// must not get it twice.
test('a file that the phone already names by its real place keeps it', async () => {
  const { result } = ciz();
  await result.current.sesPost('x', 'file:///private/var/s.mp3');
  await result.current.sesPost('x', 'file:///var/s.mp3');
  expect(servis.okunanDosyalar).toEqual(['/private/var/s.mp3', '/private/var/s.mp3']);
});
