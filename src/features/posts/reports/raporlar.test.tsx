/*
 * Runs the reporting hooks on fake timers with a fake sender, and looks at the requests that come
 * out. Bildiren hands the event sender to the test, and Gosteren mounts the display hook for a
 * post. The setup does not reset the marks or the debug counts, so the tests that report use post
 * ids of their own.
 */
import { act } from '@testing-library/react';
import { gonderiDebugBox } from '../../../base/log/gonderiDebugBox';
import type { EkranIzle } from '../../../lists/listeTurleri';
import type { Gonderi } from '../../../records/gonderi';
import { appStateBox } from '../../../state/appStateBox';
import { bosUyeBilgileri } from '../../../state/uyeBilgileri';
import { uyeKutusu } from '../../../state/uyeKutusu';
import { ekranda } from '../../../ui/testEkrani';
import { GonderiOverlay } from './GonderiOverlay';
import type { GonderiEtkilesimTuru } from './raporlar';
import { useGonderiAnalizGonder } from './useGonderiAnalizGonder';
import { useGonderiEtkilesimEkle } from './useGonderiEtkilesimEkle';

/**
 * Jest lifts jest.mock above the declarations and lets its factory use outer names only if they
 * begin with mock.
 */
const mockGidenler: { url: string; data: Record<string, unknown> }[] = [];
const mockPost = async (istek: (typeof mockGidenler)[number]) => {
  // Other posts get an answer but are not recorded.
  if (istek.url.includes('analiz')) mockGidenler.push(istek);
  return { bilgi: 1 };
};
jest.mock('../../../api/useApiPost', () => ({
  ...jest.requireActual('../../../api/useApiPost'),
  // The arrow puts off reading mockPost until a component draws, when it has its value.
  useApiV2Post: () => mockPost,
}));

/**
 * An id of 0 stands for nobody signed in.
 */
const girisYap = (id: number) => {
  const uye = { ...bosUyeBilgileri, id };
  uyeKutusu.set({ ham: uye, uye, isLoading: false, ziyaretciMi: !id });
};
const gecsin = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => {
  // These two stay real, so work queued through them runs without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  // A request that never settles cannot bring an answer into the middle of a test.
  globalThis.fetch = () => new Promise(() => {});
  // Emptied in place, because mockPost pushes to this same array.
  mockGidenler.length = 0;
  girisYap(1);
});
afterEach(() => {
  // The two boxes outlive a test; left as they were, they would silence the next one.
  jest.useRealTimers();
  gonderiDebugBox.set(false);
  appStateBox.set(true);
});

let bildir: ReturnType<typeof useGonderiEtkilesimEkle>;
function Bildiren() {
  bildir = useGonderiEtkilesimEkle();
  return null;
}

test('an event goes a second later, with the marks and the entry of its moment', async () => {
  await ekranda(<Bildiren />);
  const gonderi: Gonderi = {
    id: '7',
    yer: 'akis',
    kaynak: { kaynak: 'takip', kaynakId: 3 },
    gormeSayisi: '12',
    ustId: 70,
  };
  // The middle event marks the post as read, so the first goes out with 0 and the last, though
  // only a withdrawn like, with 1.
  const turler: GonderiEtkilesimTuru[] = ['begen', 'metinDevaminiOku', 'begenVazgec'];
  for (const turu of turler) bildir({ gonderi, turu });
  // 990 ms stops just short of the delay of 1000, and 20 more pass it.
  await gecsin(990);
  expect(mockGidenler).toEqual([]);
  await gecsin(20);
  expect(mockGidenler.map(({ data }) => [data.turu, data.isOkudum])).toEqual([
    ['begen', 0],
    ['metinDevaminiOku', 1],
    ['begenVazgec', 1],
  ]);
  // The text '12' arrives as a number and the missing counts as 0. The entry's own fields are
  // there because 70 differs from the post's id.
  expect(mockGidenler[0]?.data).toEqual({
    id: '7',
    kaynak: 'takip',
    kaynakId: 3,
    yer: 'akis',
    turu: 'begen',
    gormeSayisi: 12,
    begeniSayisi: 0,
    isGorme: 0,
    isOkudum: 0,
    isStats: 0,
    tema: 'gunduz',
    ustId: 70,
    ustGormeSayisi: 0,
  });
});

const sessizler: [ad: string, hazirla: () => void, gonderi: Gonderi][] = [
  ['nobody signed in', () => girisYap(0), { id: 8 }],
  ['the debug switch on', () => gonderiDebugBox.set(true), { id: 8 }],
  ['a post without a number', () => {}, { id: 'taslak' }],
];
test.each(sessizler)('nothing is told with %s', async (_ad, hazirla, gonderi) => {
  await ekranda(<Bildiren />);
  // The state changes after the draw, so the sender has to look at it at the moment of the call.
  act(hazirla);
  bildir({ gonderi, turu: 'resimBuyut' });
  await gecsin(2000);
  expect(mockGidenler).toEqual([]);
  expect(GonderiOverlay.actions.get(gonderi.id)).toBeUndefined();
});

type GosterenProps = { gonderi: Gonderi; isOnEkran?: boolean; ekranIzle?: EkranIzle };

function Gosteren(p: GosterenProps) {
  useGonderiAnalizGonder(p);
  return null;
}
const gosterimler = () => mockGidenler.map(({ data }) => data.gosterimTuru);

test('a post on the screen is counted once, seen once and read again and again', async () => {
  const gonderi = { id: 11 };
  const { rerender } = await ekranda(<Gosteren gonderi={gonderi} isOnEkran />);
  const ciz = (kayit: Gonderi, isOnEkran = true) =>
    act(async () => rerender(<Gosteren gonderi={kayit} isOnEkran={isOnEkran} />));
  await gecsin(25_000);
  // In 25 seconds stats comes at 0.1, gorme at 1, and okuma at 10 and 20.
  expect(gosterimler()).toEqual(['stats', 'gorme', 'okuma', 'okuma']);

  // A like brings a new record: the period begins anew, and what was told is not told again.
  await ciz({ ...gonderi, begeniSayisi: 1 });
  // Nine seconds stay below the ten that okuma needs after the restart.
  await gecsin(9000);
  await ciz(gonderi, false);
  await gecsin(30_000);
  expect(gosterimler()).toHaveLength(4);

  // The list hands the view to another post.
  await ciz({ id: 12, snler: { statSn: 0, gorulmeSn: 2, intervalSn: 3 } });
  // A statSn of 0 falls back to 0.1 seconds, while gorulmeSn 2 is not yet due after 1.5.
  await gecsin(1500);
  expect(gosterimler().slice(4)).toEqual(['stats']);
  appStateBox.set(false);
  // Seeing and reading both come due in this time, but the app is in the background.
  await gecsin(10_000);
  expect(gosterimler().slice(4)).toEqual(['stats']);
  // The text '11' finds the counts kept for the number 11.
  expect(GonderiOverlay.actions.get('11')?.gosterimStats).toEqual({ stats: 1, gorme: 1, okuma: 2 });
});

test('in a list a post is counted for as long as its row is on the screen', async () => {
  let degisti = (_isOnEkran: boolean) => {};
  // Plays the list: it keeps the hook's listener, so the test decides when the row comes and goes.
  const ekranIzle: EkranIzle = (bildir) => {
    degisti = bildir;
    return () => {};
  };
  await ekranda(<Gosteren gonderi={{ id: 13 }} ekranIzle={ekranIzle} />);
  await gecsin(2000);
  degisti(true);
  // Eleven seconds cover one of each; after the row leaves, the interval is gone and 30 more add
  // nothing.
  await gecsin(11_000);
  degisti(false);
  await gecsin(30_000);
  expect(gosterimler()).toEqual(['stats', 'gorme', 'okuma']);
});
