/*
 * Checks how useApiListe asks for pages, refreshes them and copes with failed replies. The request
 * function is replaced by one that records each request in gidenler and leaves it open until the
 * test calls its cevapla, so a test decides which reply comes first. Tests start with liste, which
 * mounts the hook and thereby sends request 0, then act through yap and read the rows or the
 * messages.
 */
import { act, renderHook } from '@testing-library/react';
import { ContextDil } from '../lang/dilContext';
import type { ListeCevabi } from './listeTurleri';
import { type ApiListeSecenekleri, useApiListe } from './useApiListe';

type Istek = { data: Record<string, unknown>; source: AbortController; noGirisPopup?: boolean };
/**
 * Stands in the order of sending, which is the number that giden takes.
 */
const gidenler: (Istek & { cevapla: (cevap: ListeCevabi) => Promise<void> })[] = [];
/**
 * Jest moves jest.mock above the imports and lets its factory name outer variables only if they
 * begin with "mock". The factory reads this one inside a function, so not before it has been set.
 */
const mockGet = (istek: Istek) =>
  new Promise<ListeCevabi>((coz) => {
    // Answering inside act lets the hook take in the reply before the test goes on.
    gidenler.push({ ...istek, cevapla: (cevap) => act(async () => coz(cevap)) });
  });
jest.mock('../api/useApiGet', () => ({ useApiGetObj: () => mockGet }));

// Empties the array in place, so that numbers start at 0 in each test.
beforeEach(() => gidenler.splice(0));

/**
 * The cursors carry the page's number, so a request shows which page it follows: kume1 and 10
 * belong to a request for page 2.
 */
const sayfa = (no: number, ...idler: number[]) => ({
  bilgi: 1,
  sayfa: no,
  toplamSayfa: 3,
  kume: `kume${no}`,
  z: no * 10,
  gonderiler: idler.map((id) => ({ id })),
});

function liste(ek?: Partial<ApiListeSecenekleri>) {
  const { result } = renderHook(() => useApiListe({ url: 'liste', ...ek }), {
    wrapper: ({ children }) => <ContextDil value="tr">{children}</ContextDil>,
  });
  // These read result.current at each call, because a value kept from an earlier drawing would be
  // out of date.
  return {
    idler: () => result.current.dataRef2.current.map(({ id }) => id),
    yap: (eylem: (l: typeof result.current) => void) => act(() => eylem(result.current)),
    // Reads the text from the element's props; the element itself is not drawn.
    bos: () => (result.current.bosRender as { props: { metin: string } }).props.metin,
    alt: () =>
      (result.current.renderFooter as { props: { hata?: string; dahaFazla: () => void } }).props,
    giden: (sira: number) => gidenler[sira] as (typeof gidenler)[number],
  };
}

test('each page is asked for once, with the cursors of the page before', async () => {
  // The undefined sayfa must not displace the number that the list sets itself.
  const { yap, giden, idler } = liste({ apiPropsRef: { current: { id: 5, sayfa: undefined } } });
  // The first page is still on its way, so reaching the end sends nothing.
  yap((l) => l.onScrollAlt());
  // Without a number it is the page that was asked for.
  await giden(0).cevapla({ ...sayfa(1, 1, 2), sayfa: undefined });
  // Two calls before a reply make one request.
  yap((l) => {
    l.onScrollAlt();
    l.onScrollAlt();
  });
  await giden(1).cevapla(sayfa(2, 3));
  expect(gidenler.map(({ data }) => data)).toEqual([
    { id: 5, sayfa: 1, kume: -1, z: 0 },
    { id: 5, sayfa: 2, kume: 'kume1', z: 10 },
  ]);
  expect(idler()).toEqual([1, 2, 3]);
});

test('a refresh takes the place of the page on its way, whichever reply comes first', async () => {
  const { yap, giden, idler } = liste();
  await giden(0).cevapla(sayfa(1, 1, 2));
  yap((l) => l.onScrollAlt());
  yap((l) => {
    l.yenile();
    l.yenile();
  });
  // The first page, the second page and one refresh: the second yenile adds none.
  expect(gidenler).toHaveLength(3);
  expect(giden(1).source.signal.reason).toBe('iptal');
  await giden(2).cevapla(sayfa(1, 9));
  // The cancelled page answers after the refresh and must not disturb its rows.
  await giden(1).cevapla({ hata: 1, iptal: 1 });
  expect(idler()).toEqual([9]);
  // The list tells of its end only once.
  expect(giden(3).data.sayfa).toBe(2);
});

test.each(['yenileme', 'donus'] as const)(
  'after a failed "%s" the rows stay, and the next page follows',
  async (tur) => {
    const { yap, giden, idler } = liste();
    await giden(0).cevapla(sayfa(1, 1));
    // A return hands the list its present rows, while a refresh needs none. Both have to keep the
    // rows and the cursors of page 1 when they fail.
    yap((l) => (tur === 'donus' ? l.listeSifirla(l.dataRef2.current, tur) : l.yenile()));
    // Who has only come back to the page is not asked to sign in.
    expect(giden(1).noGirisPopup).toBe(tur === 'donus');
    await giden(1).cevapla({ hata: 1 });
    yap((l) => l.onScrollAlt());
    await giden(2).cevapla(sayfa(2, 2));
    expect(idler()).toEqual([1, 2]);
  },
);

test('who comes back to a list finds all pages that they had, read anew', async () => {
  const gelenler: number[] = [];
  const { yap, giden, idler } = liste({ onApiBasarili: (gelen) => gelenler.push(gelen.sayfa) });
  await giden(0).cevapla(sayfa(1, 1, 2));
  yap((l) => l.onScrollAlt());
  await giden(1).cevapla(sayfa(2, 3, 4));
  yap((l) => l.listeSifirla(l.dataRef2.current, 'donus'));
  await giden(2).cevapla({ ...sayfa(1, 1, 3), kume: 'yeni' });
  // The new page 1 is held back: the old rows stay until page 2 has come as well.
  expect(idler()).toEqual([1, 2, 3, 4]);
  // Page 2 is asked for without a scroll, and with the cursor from the new page 1 instead of the
  // old one.
  expect(giden(3).data).toEqual({ sayfa: 2, kume: 'yeni', z: 10 });
  await giden(3).cevapla(sayfa(2, 4, 5));
  // Row 2 has gone and row 3 has moved up to page 1. Row 4 is in the new page 2, so it stands
  // once.
  expect(idler()).toEqual([1, 3, 4, 5]);
  // The return reports its first page only, so page 2 is not told of a second time.
  expect(gelenler).toEqual([1, 2, 1]);
  yap((l) => l.onScrollAlt());
  expect(giden(4).data).toEqual({ sayfa: 3, kume: 'kume2', z: 20 });
});

test.each<[yerine: string, eylem: (l: ReturnType<typeof useApiListe>) => void]>([
  ['', () => {}],
  [', nor the refresh in its place,', (l) => l.yenile()],
  [', nor the return in its place,', (l) => l.listeSifirla(l.dataRef2.current, 'donus')],
])(
  'rows whose new order%s did not come say so at their end, where no page can follow',
  async (_, yerine) => {
    const { yap, giden, alt } = liste();
    await giden(0).cevapla(sayfa(1, 1));
    yap((l) => l.listeSifirla(l.dataRef2.current));
    yap(yerine);
    // Counted after the action, so the last number is the newest request whether or not the action
    // sent one.
    const gidenSayisi = gidenler.length;
    await giden(gidenSayisi - 1).cevapla({ hata: 1, hataMesaji: 'Olmadı' });
    yap((l) => l.onScrollAlt());
    // The rows still stand in the old order, and a page in the new one would not fit below them.
    expect(gidenler).toHaveLength(gidenSayisi);
    expect(alt().hata).toBe('Olmadı');
    yap(() => alt().dahaFazla());
    // Trying again starts at page 1, not at the page after the rows.
    expect(giden(gidenSayisi).data.sayfa).toBe(1);
  },
);

test('after rows were deleted, the next page is the one that their followers have moved to', async () => {
  const { yap, giden } = liste();
  await giden(0).cevapla({ ...sayfa(1, 1, 2), sayfada: 2, toplamSayfa: 5 });
  yap((l) => l.onScrollAlt());
  await giden(1).cevapla({ ...sayfa(2, 3, 4), sayfada: 2, toplamSayfa: 5 });
  yap((l) => l.satirlarCikti(1));
  yap((l) => l.onScrollAlt());
  // Two pages of 2 less one row leave 3 rows. Only page 1 is full, so page 2 is read again, with
  // the cursors that page 1 gave.
  expect(giden(2).data).toEqual({ sayfa: 2, kume: 'kume1', z: 10 });
  // One more goes meanwhile: this page may hold its follower, or may not.
  yap((l) => l.satirlarCikti(1));
  await giden(2).cevapla({ ...sayfa(2, 4, 5), sayfada: 2, toplamSayfa: 5 });
  yap((l) => l.onScrollAlt());
  await giden(3).cevapla({ ...sayfa(2, 5, 6), sayfada: 2, toplamSayfa: 5 });
  yap((l) => l.onScrollAlt());
  // The row that went during the request makes page 2 due once more; after that reply nothing is
  // left to make up for, and page 3 follows.
  expect([3, 4].map((sira) => giden(sira).data.sayfa)).toEqual([2, 3]);
});

/**
 * A hidden message that is switched on, or a session error: either closes the list, where a plain
 * error would leave its rows.
 */
const kapatanlar: ListeCevabi[] = [
  { bilgi: 1, gizliMesaj: 'gizli', gizliGosterme: 1 },
  { hata: 1, hataTuru: 'oturum' },
];
test.each(kapatanlar)('%j takes the rows away until the reader tries again', async (cevap) => {
  const { yap, giden, idler } = liste();
  await giden(0).cevapla(sayfa(1, 1));
  yap((l) => l.onScrollAlt());
  await giden(1).cevapla(cevap);
  expect(idler()).toEqual([]);
  yap((l) => l.onScrollAlt());
  // While the list is closed, reaching its end sends nothing; a refresh opens it again.
  expect(gidenler).toHaveLength(2);
  yap((l) => l.yenile());
  await giden(2).cevapla(sayfa(1, 1));
  yap((l) => l.onScrollAlt());
  expect(giden(3).data.sayfa).toBe(2);
});

test.each<[durum: string, ek: object]>([
  ['whose first row is empty', { gonderiler: [null, { id: 2 }] }],
  ['with an error beside its rows', { hata: 1, hataMesaji: 'Eksik' }],
])('a page %s keeps its rows', async (_durum, ek) => {
  const { yap, giden, idler } = liste();
  await giden(0).cevapla(sayfa(1, 1));
  yap((l) => l.onScrollAlt());
  // The case is spread last, so its rows replace those of the page. The empty row is dropped and
  // row 2 stays.
  await giden(1).cevapla({ ...sayfa(2, 2), ...ek });
  expect(idler()).toEqual([1, 2]);
});

/**
 * The cases fix an order: hataMetni goes before a gizliMesaj that is switched on, and that before
 * hataMesaji. The list's own text comes last. The switch may be a number or a string, and '0'
 * means off.
 */
const metinler: [cevap: ListeCevabi, metin: string][] = [
  [{ bilgi: 1, gonderiler: [] }, 'Yok'],
  [{ hata: 1 }, 'Yok'],
  [{ hata: 1, hataMesaji: 'mesaj' }, 'mesaj'],
  [{ hata: 1, hataMesaji: 'mesaj', gizliMesaj: 'gizli', gizliGosterme: '0' }, 'mesaj'],
  [{ bilgi: 1, hataMesaji: 'mesaj', gizliMesaj: 'gizli', gizliGosterme: '1' }, 'gizli'],
  [{ bilgi: 1, hataMetni: 'metin', gizliMesaj: 'gizli', gizliGosterme: 1 }, 'metin'],
  [{ bilgi: 1, hataMetni: 'metin', gonderiler: [] }, 'metin'],
];
test.each(metinler)('%j is told as "%s"', async (cevap, metin) => {
  const { yap, giden, bos } = liste({ veriYokMetni: 'Yok' });
  // Leaves an old error behind, which the text of the second reply has to replace even when that
  // reply brings no message.
  await giden(0).cevapla({ hata: 1, hataMesaji: 'eski hata' });
  yap((l) => l.yenile());
  await giden(1).cevapla(cevap);
  expect(bos()).toBe(metin);
});
