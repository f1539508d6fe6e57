import type { DegisimKaydi } from './DegisimKaydi';
import { degisimListe } from './degisimler';

type Satir = Record<string, unknown>;

const okur = { id: 5, kadi: 'ayse', adi: 'Ayşe' };
const gonderi: Satir = {
  renderTuru: 'gonderi',
  id: 10,
  uye: okur,
  begeniSayisi: 1,
  yorum: { id: 77, uye: { id: 6, kadi: 'can', adi: 'Can' } },
};

// Ids come as text in some replies and as numbers in others.
const durumlar: [durum: string, kayit: DegisimKaydi, satir: Satir, beklenen: Satir][] = [
  ['a reader row', ['okur', { id: '5', susturdumMu: 1 }], okur, { susturdumMu: 1, adi: 'Ayşe' }],
  [
    'the author of a post',
    ['okur', { id: 5, adi: 'A.' }],
    gonderi,
    { uye: { ...okur, adi: 'A.' } },
  ],
  ['a post', ['gonderi', { id: '10', begeniSayisi: 2 }], gonderi, { begeniSayisi: 2, uye: okur }],
  [
    'a book in a strip',
    ['kitap', { id: 3, puan: '9' }],
    { renderTuru: 'icerikWidgetV2', turu: 'kitaplar', liste: [{ id: 2 }, { id: 3, adi: 'X' }] },
    { liste: [{ id: 2 }, { id: 3, adi: 'X', puan: '9' }] },
  ],
];

test.each(durumlar)('a change reaches %s, and no other row', (_durum, kayit, satir, beklenen) => {
  const baska = { renderTuru: 'okur', id: 99, kadi: 'baska' };
  const [oldu, liste] = degisimListe(kayit, [baska, satir]);
  expect(oldu).toBe(true);
  expect((liste as Satir[])[1]).toMatchObject(beklenen);
  expect((liste as Satir[])[0]).toBe(baska);
});

const etkisizler: [durum: string, kayit: DegisimKaydi][] = [
  ['nobody', ['okur', { adi: 'X' }]],
  ['somebody else', ['okur', { id: 500, adi: 'X' }]],
  ['an empty id', ['okur', { id: '', adi: 'X' }]],
  ['no record', ['okur', null]],
];

test.each(etkisizler)('a change of %s changes no row', (_durum, kayit) => {
  expect(degisimListe(kayit, [okur, { renderTuru: 'okur', adi: 'Kimliksiz' }, gonderi])[0]).toBe(
    false,
  );
});

test('a bare id takes the post with it off the screen', () => {
  const [, liste] = degisimListe(['gonderi', 10], [gonderi]);
  expect(liste).toMatchObject([{ gizleRender: true }]);
});
