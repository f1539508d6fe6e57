/*
 * Runs changes against sample rows through degisimListe, the entry point for lists. One table
 * holds changes that must reach a row, one those that must reach none, and one the bare ids that
 * hide a record. The sample records are shared between the tables and get frozen on first use, so
 * a test that needs another value spreads them into a new object.
 */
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

const yorum: Satir = {
  renderTuru: 'gonderiYorum',
  id: 'y1',
  uye: okur,
  yanit: { id: '31', metin: 'a' },
};
/**
 * Its renderTuru is 'mesaj', but getRenderTuru turns that into the kind 'konusma'. A single
 * message has 'mesajOkuOge' instead, as in a later entry.
 */
const konusma: Satir = {
  renderTuru: 'mesaj',
  konusmaid: 8,
  uye: okur,
  mesaj: { id: 'g1', metin: 'selam' },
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
  [
    'a post, but not what belongs to its place in the list',
    ['gonderi', { id: 10, kaynak: 'x', yorum: { id: 1 }, begeniSayisi: 3 }],
    { ...gonderi, kaynak: 'akis' },
    { ...gonderi, kaynak: 'akis', begeniSayisi: 3 },
  ],
  [
    'both authors of a post and its comment',
    ['okur', { id: 5, adi: 'A.' }],
    { ...gonderi, yorum: { id: 77, uye: okur } },
    { uye: { adi: 'A.' }, yorum: { uye: { adi: 'A.' } } },
  ],
  [
    'the comment shown with a post',
    ['gonderiYorum', { id: 77, begeniSayisi: 4 }],
    gonderi,
    { yorum: { begeniSayisi: 4, uye: { id: 6 } } },
  ],
  [
    'the book of a post',
    ['kitap', { id: 3, puan: '9' }],
    { ...gonderi, alt: { kitaplar: { id: 3, adi: 'X' }, alinti: 'a' } },
    { alt: { kitaplar: { adi: 'X', puan: '9' }, alinti: 'a' } },
  ],
  [
    'a comment that took its real id',
    ['gonderiYorum', { id: '9', eskiId: 'y1' }],
    yorum,
    { id: '9' },
  ],
  [
    'the reply below a comment',
    ['gonderiYorum', { id: '31', metin: 'b' }],
    yorum,
    { yanit: { id: '31', metin: 'b' } },
  ],
  ['a conversation', ['konusma', { konusmaid: 8, silinme: '1' }], konusma, { silinme: '1' }],
  [
    'the last message of a conversation',
    ['mesaj', { id: 55, eskiId: 'g1', silindi: 1 }],
    konusma,
    { mesaj: { id: 55, metin: 'selam', silindi: 1 } },
  ],
  [
    'the last messages of a conversation that got a new one',
    ['konusma', { konusmaid: 8, mesaj: { id: 56 } }],
    { ...konusma, sonMesajlar: [{ id: 55 }] },
    { mesaj: { id: 56 }, sonMesajlar: [{ id: 56 }, { id: 55 }] },
  ],
  [
    'a partner in talk',
    ['okur', { id: 5, adi: 'A.' }],
    konusma,
    { uye: { adi: 'A.', kadi: 'ayse' } },
  ],
  [
    'a message that was sent',
    ['mesaj', { id: 55, eskiId: 'g1' }],
    { renderTuru: 'mesajOkuOge', id: 'g1', metin: 'selam' },
    { id: 55, metin: 'selam' },
  ],
  [
    'who did it',
    ['okur', { id: 5, adi: 'A.' }],
    { bildiren: 1, uye: okur },
    { uye: { adi: 'A.' } },
  ],
];

function dondur<T>(deger: T): T {
  // Freezes the record first and then all that it holds, so code that writes into its input throws
  // here instead of passing unnoticed.
  if (deger && typeof deger === 'object') Object.values(Object.freeze(deger)).forEach(dondur);
  return deger;
}

test.each(durumlar)('a change reaches %s, and no other row', (_durum, kayit, satir, beklenen) => {
  const baska = { renderTuru: 'okur', id: 99, kadi: 'baska' };
  const [oldu, liste] = degisimListe(kayit, dondur([baska, satir]));
  expect(oldu).toBe(true);
  expect((liste as Satir[])[1]).toMatchObject(beklenen);
  // Identity matters, not just equal content: a row that the change does not concern must come
  // back as the same object.
  expect((liste as Satir[])[0]).toBe(baska);
  // The same change laid over its own result must report nothing new. The entry with eskiId 'g1'
  // shows why this needs care: the row's id is 55 by then, so it is found by id the second time.
  expect(degisimListe(kayit, liste)[0]).toBe(false);
});

const etkisizler: [durum: string, kayit: DegisimKaydi][] = [
  ['nobody', ['okur', { adi: 'X' }]],
  ['somebody else', ['okur', { id: 500, adi: 'X' }]],
  ['an empty id', ['okur', { id: '', adi: 'X' }]],
  ['no record', ['okur', null]],
];

test.each(etkisizler)('a change of %s changes no row', (_durum, kayit) => {
  // The row without an id is the trap. If two missing ids counted as equal, the change of nobody
  // would rename it to X.
  expect(degisimListe(kayit, [okur, { renderTuru: 'okur', adi: 'Kimliksiz' }, gonderi])[0]).toBe(
    false,
  );
});

/**
 * A bare id is compared strictly, so each entry gives it in the same form as the row does. That is
 * why the sample comment with the number 77 is replaced by one with '77'.
 */
const silinenler: [durum: string, kayit: DegisimKaydi, satir: Satir, beklenen: Satir][] = [
  ['a post', ['gonderi', 10], gonderi, { gizleRender: true }],
  ['a comment', ['gonderiYorum', 'y1'], yorum, { gizleRender: true }],
  ['the reply below a comment', ['gonderiYorum', '31'], yorum, { yanit: { gizleRender: true } }],
  [
    'the comment shown with a post',
    ['gonderiYorum', '77'],
    { ...gonderi, yorum: { id: '77' } },
    { yorum: { gizleRender: true } },
  ],
];

test.each(silinenler)('a bare id takes %s off the screen', (_durum, kayit, satir, beklenen) => {
  // The hidden row is still in the list, with its flag set; the length does not change.
  expect(degisimListe(kayit, dondur([satir]))[1]).toMatchObject([beklenen]);
});
