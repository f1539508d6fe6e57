import type { ListeSatiri } from '../../../lists/listeTurleri';
import { ayikla, mesajAnahtari, sayfayiBirlestir } from './mesajSatirlari';

const m = (id: number | string, ek: object = {}): ListeSatiri => ({
  id,
  renderTuru: 'mesajOkuOge',
  tarihsaatTime: Number(id),
  ...ek,
});
const zaman = { renderTuru: 'zaman', tarihsaat: 5 };
const idler = (satirlar: ListeSatiri[]) => satirlar.map(({ id }) => id ?? '-');
const giden = m('512', { eskiId: '512', isGonderiliyor: true, tarihsaatTime: 20 });

test.each<[string, ListeSatiri[], ListeSatiri[], (string | number)[], boolean]>([
  ['what came meanwhile', [m(9), m(8), m(7)], [m(11), m(10), m(9), m(8)], [11, 10, 9, 8, 7], true],
  [
    'on its way, and newer than the page',
    [giden, m(12), m(9)],
    [m(10), m(9)],
    ['512', 12, 10, 9],
    false,
  ],
  ['a gap: older rows load again', [m(9), m(8)], [m(40), m(39)], [40, 39], false],
  ['a message deleted elsewhere', [m(9), m(8), m(7)], [m(9), m(7)], [9, 7], false],
  ['the separator', [m(9), zaman, m(5)], [m(9), zaman], [9, '-', 5], true],
])('a fresh page: %s', (_ad, eski, gelen, beklenen, devamVar) => {
  const sonuc = sayfayiBirlestir(eski, gelen);
  expect([idler(sonuc.satirlar), sonuc.devamVar]).toEqual([beklenen, devamVar]);
});

test('a stored message keeps its key and stands once', () => {
  const saklanan = m(30, { eskiId: '512' });
  const { satirlar } = sayfayiBirlestir([saklanan, m(9)], [m(30), m(9)]);
  expect(satirlar.map(mesajAnahtari)).toEqual(['m512', 'm9']);
  expect(idler(ayikla([saklanan, m(30), m(9)]))).toEqual([30, 9]);
});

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
