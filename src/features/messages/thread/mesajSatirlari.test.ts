/*
 * Checks the pure functions that keep the rows of a thread in order: laying a fresh page over
 * them, placing or moving one message, and dropping repeats. Rows run from newest to oldest, and
 * most cases compare only the ids that remain.
 */
import type { ListeSatiri } from '../../../lists/listeTurleri';
import {
  ayikla,
  mesajAnahtari,
  mesajiKoy,
  sayfayiBirlestir,
  yerineAl,
  yerlesikler,
} from './mesajSatirlari';

/**
 * The time equals the id, so a greater id is also newer unless ek says otherwise.
 */
const m = (id: number | string, ek: object = {}): ListeSatiri => ({
  id,
  renderTuru: 'mesajOkuOge',
  tarihsaatTime: Number(id),
  ...ek,
});
const zaman = { renderTuru: 'zaman', tarihsaat: 5 };
/**
 * Separators have no id and show up as a dash.
 */
const idler = (satirlar: ListeSatiri[]) => satirlar.map(({ id }) => id ?? '-');
/**
 * A text and an upload of the same second, 20. They differ in turu, which decides whether a newer
 * message goes before or after them.
 */
const giden = m('512', { eskiId: '512', isGonderiliyor: true, turu: 'yazi', tarihsaatTime: 20 });
const yuklenen = { ...giden, id: '77', turu: 'resim' };

// The last value tells whether older rows were kept below the page. In the gap case the page ends
// at 39, which the old rows lack, so 9 and 8 are dropped and it is false.
test.each<[string, ListeSatiri[], ListeSatiri[], (string | number)[], boolean]>([
  ['what came meanwhile', [m(9), m(8), m(7)], [m(11), m(10), m(9), m(8)], [11, 10, 9, 8, 7], true],
  [
    'on its way, and newer than the page',
    [giden, m(12), m(9)],
    [m(10), m(9)],
    ['512', 12, 10, 9],
    false,
  ],
  [
    'photos on their way, and an answer to the first of them',
    [giden, m(21), { ...yuklenen, id: '78' }, yuklenen, m(9)],
    [m(21), m(9)],
    ['512', 21, '78', '77', 9],
    false,
  ],
  ['a gap: older rows load again', [m(9), m(8)], [m(40), m(39)], [40, 39], false],
  ['a message deleted elsewhere', [m(9), m(8), m(7)], [m(9), m(7)], [9, 7], false],
  ['the separator', [m(9), zaman, m(5)], [m(9), zaman], [9, '-', 5], true],
])('a fresh page: %s', (_ad, eski, gelen, beklenen, devamVar) => {
  const sonuc = sayfayiBirlestir(eski, gelen);
  expect([idler(sonuc.satirlar), sonuc.devamVar]).toEqual([beklenen, devamVar]);
});

test.each<[string, ListeSatiri[], ListeSatiri[], boolean, (string | number)[]]>([
  ['the newest taken back', [m(9), m(8)], [m(8)], false, [8]],
  ['all of them deleted', [giden, m(9), m(8)], [], true, ['512']],
  ['the oldest deleted', [m(9), m(8), m(7)], [m(9), m(8)], true, [9, 8]],
])('deleted elsewhere meanwhile: %s', (_ad, eski, gelen, sonSayfaMi, beklenen) => {
  // The snapshot holds the stored messages only, so 512, still on its way, can't be taken for
  // deleted.
  const bilgi = { istenirken: yerlesikler(eski), sonSayfaMi };
  expect(idler(sayfayiBirlestir(eski, gelen, bilgi).satirlar)).toEqual(beklenen);
  // What came after the page was asked for stays.
  const sonraGelen = sayfayiBirlestir([m(30), ...eski], gelen, bilgi).satirlar;
  // 30 isn't in the snapshot, so its absence from the page doesn't count as a deletion.
  expect(idler(sonraGelen)).toContain(30);
});

// With the upload, 10 first finds its place before 9, then steps over 77 and stops at the text
// 512. In the same second the greater id is the newer one; a time of 0 counts as none and leaves
// the ids to decide.
test.each<[string, ListeSatiri, ListeSatiri[], (string | number)[]]>([
  ['a new one', m(10), [m(9)], [10, 9]],
  ['one that is being sent', m('77', { isGonderiliyor: true }), [giden, m(9)], ['77', '512', 9]],
  ['one that came late', m(8), [m(9), zaman, m(7)], [9, '-', 8, 7]],
  ['before a text that is being sent', m(10), [giden, m(9)], ['512', 10, 9]],
  ['after photos that are being sent', m(10), [giden, yuklenen, m(9)], ['512', 10, '77', 9]],
  ['of the same second', m(11, { tarihsaatTime: 9 }), [m(9)], [11, 9]],
  ['without a time', m('a', { tarihsaatTime: 0 }), [m(9)], ['a', 9]],
])('a message finds its place: %s', (_ad, mesaj, satirlar, beklenen) =>
  expect(idler(mesajiKoy(satirlar, mesaj))).toEqual(beklenen),
);

test('a message that was stored after others moves; one in its place does not', () => {
  const foto = m(12, { eskiId: '512' });
  // 12 stands below 11 although it is newer, so it is taken out and put between 13 and 11.
  expect(idler(yerineAl([m(13), m(11), foto, m(9)], 12))).toEqual([13, 12, 11, 9]);
  const yerinde = [m(13), zaman, foto, { ...zaman, tarihsaat: 3 }, m(9)];
  // The same array must come back, not an equal copy. The separators around 12 are passed over
  // when its neighbours are sought.
  expect(yerineAl(yerinde, 12)).toBe(yerinde);
});

test('a stored message keeps its key and stands once', () => {
  // The page knows the message only as 30; the key m512 survives because the merge copies eskiId
  // onto the fresh row.
  const saklanan = m(30, { eskiId: '512' });
  const { satirlar } = sayfayiBirlestir([saklanan, m(9)], [m(30), m(9)]);
  expect(satirlar.map(mesajAnahtari)).toEqual(['m512', 'm9']);
  expect(idler(ayikla([saklanan, m(30), m(9)]))).toEqual([30, 9]);
});

// A separator is dropped if it would come first or follow another one. In the first case the
// second 8 goes, which leaves two times side by side, and the later of them goes too.
test.each<[string, ListeSatiri[], (string | number)[]]>([
  [
    'a page that begins with what the last one ended with',
    [m(9), m(8), zaman, m(8), zaman, m(7)],
    [9, 8, '-', 7],
  ],
  [
    'a removed message and its time',
    [m(9), zaman, m(8, { silindi: 1 }), { ...zaman, tarihsaat: 3 }, m(7)],
    [9, '-', 7],
  ],
  ['the newest removed', [m(9, { silindi: '1' }), zaman, m(8)], [8]],
])('nothing stands twice or alone: %s', (_ad, satirlar, beklenen) =>
  expect(idler(ayikla(satirlar))).toEqual(beklenen),
);
