/*
 * Checks which rows a list draws again, which cards of a strip count as seen, where a list starts
 * and what its page bar shows. The row tests share listeCiz, whose renderItem logs each drawing;
 * olay empties that log, runs one action and returns what the action caused. The other tests call
 * plain functions, mostly with tables of cases.
 */
import { act, render } from '@testing-library/react';
import { degisimListe } from '../api/degisimler';
import { gorunurlukYap } from './gorunurluk';
import { sayfaDugmeleri } from './KlasikSayfalama';
import { ListeSatirGorunumu } from './ListeSatirGorunumu';
import type { ListeCevabi, ListeSatiri, RenderItemBilgisi } from './listeTurleri';
import { seritGorunurlugu } from './seritGorunurlugu';
import { listeBaslangici } from './useListeCache';

/**
 * Ids start at 1 and positions at 0, so id 3 stands at index 2.
 */
const okurlar = Array.from({ length: 8 }, (_, id) => ({ id: id + 1, kadi: `okur${id}` }));

type Cizilen = [index: number, isOnEkran?: boolean, isOnEkranaYakin?: boolean];

/** Rows that are drawn by whether they can be seen, or never ask. */
function listeCiz({ soranlar = true } = {}) {
  // One array serves all actions: olay hands out this same array, so a result has to be checked
  // before the next action empties it.
  const cizilenler: Cizilen[] = [];
  const renderItem = (bilgi: RenderItemBilgisi) => {
    const { index } = bilgi;
    // Reading the two fields is what counts as asking. Rows that never ask must not touch them,
    // not even to log them.
    cizilenler.push(soranlar ? [index, bilgi.isOnEkran, bilgi.isOnEkranaYakin] : [index]);
    return null;
  };
  const gorunurluk = gorunurlukYap();
  const satirlar = (liste: ListeSatiri[]) =>
    liste.map((item, index) => (
      <ListeSatirGorunumu
        key={item.id}
        item={item}
        index={index}
        renderItem={renderItem}
        gorunurluk={gorunurluk}
      />
    ));
  const { rerender } = render(satirlar(okurlar));
  const olay = (eylem: () => void) => {
    cizilenler.length = 0;
    // act applies the redraws before the log is returned.
    act(eylem);
    return cizilenler;
  };
  return { gorunurluk, olay, yenile: (liste: ListeSatiri[]) => rerender(satirlar(liste)) };
}

test('a changed record draws its own row again and no other', () => {
  const { olay, yenile } = listeCiz();
  const [, yeni] = degisimListe(['okur', { id: 3, susturdumMu: 1 }], okurlar);
  expect(olay(() => yenile(yeni as ListeSatiri[])).map(([index]) => index)).toEqual([2]);
});

test('scrolling draws only the rows that come or go', () => {
  const { olay, gorunurluk } = listeCiz();
  // Rows 1 and 2 lie within two places of row 0 and become near; row 3 is too far away to change.
  const ilk = olay(() => gorunurluk.isle([{ index: 0, isViewable: true }]));
  expect(ilk).toEqual([
    [0, true, true],
    [1, false, true],
    [2, false, true],
  ]);
  // Reported twice in one batch, the row is seen.
  const ayni = olay(() =>
    gorunurluk.isle([
      { index: 0, isViewable: true },
      { index: 0, isViewable: false },
    ]),
  );
  // The report that the row is gone comes last, yet it does not win, so no mark changes.
  expect(ayni).toEqual([]);
  const arkada = olay(() => gorunurluk.etkinYap(false));
  // In the background all marks fall to 0, which changes just the three rows that had a higher
  // one.
  expect(arkada).toEqual([0, 1, 2].map((index) => [index, false, false]));
});

test('a row that never asks whether it can be seen is not drawn again for it', () => {
  const { olay, gorunurluk } = listeCiz({ soranlar: false });
  expect(olay(() => gorunurluk.isle([{ index: 0, isViewable: true }]))).toEqual([]);
});

test('a card of a strip is seen when most of it is', () => {
  const rapor = { scrollTop: 100, offsetHeight: 400, scrollHeight: 1000 };
  // Each card is 1000 / 5 = 200 wide and the window spans 100 to 500. Cards 0 and 2 show 100 of
  // the 140 that are needed; card 1 shows all 200.
  expect(seritGorunurlugu(rapor, 5)).toEqual([false, true, false, false, false]);
});

/**
 * Only the fields named here are compared. A count of 0 gives way to the other spelling's 40, and
 * a kume of 0 becomes -1, as if there were none.
 */
const baslangiclar: [durum: string, json: ListeCevabi | undefined, beklenen: object][] = [
  ['nothing', undefined, { data: [], sayfa: 1, kume: -1, toplamSayfa: 1 }],
  ['an empty page', { gonderiler: [], sayfa: 3 }, { data: [], sayfa: 3 }],
  [
    'a page with a count of 0',
    { gonderiler: [{ id: 1 }], toplamIcerik: 0, toplamicerik: 40, kume: 0 },
    { toplamIcerik: 40, kume: -1, toplamSayfa: 1, sayfada: 15 },
  ],
];
test.each(baslangiclar)('a list starts from %s', (_durum, json, beklenen) => {
  expect(listeBaslangici(json)).toMatchObject(beklenen);
});

/**
 * The bar holds the first page, the last and the neighbours of the current one, with dots for a
 * gap. On page 8 of 10 the neighbour 9 touches 10, so no dots stand between them.
 */
const cubuklar: [sayfa: number, toplam: number, beklenen: string][] = [
  [1, 10, '1 2 ... 10 >'],
  [4, 10, '< 1 ... 3 4 5 ... 10 >'],
  [8, 10, '< 1 ... 7 8 9 10 >'],
  [10, 10, '< 1 ... 9 10'],
  [2, 2, '< 1 2'],
];
test.each(cubuklar)('page %i of %i', (sayfa, toplam, beklenen) => {
  expect(
    sayfaDugmeleri(sayfa, toplam, '<', '>')
      .map(({ yazi }) => yazi)
      .join(' '),
  ).toBe(beklenen);
});
