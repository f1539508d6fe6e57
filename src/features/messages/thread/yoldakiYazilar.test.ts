/*
 * Drives the store of sent texts through a fake page reader: texts go out, get an answer or none,
 * and a search over pages settles which had arrived. Two tests write leftovers to the database
 * first, because a store reads them once, when it is made. Stores stay in memory per user and
 * conversation, so the tests use different conversation ids.
 */
import { dbGetItem, dbSetItem } from '../../../base/db';
import { yaziTaslagi } from '../../../forms/yaziTaslagi';
import type { ListeCevabi } from '../../../lists/listeTurleri';
import type { Mesaj } from '../../../records/konusma';
import { yoldakiYazilar } from './yoldakiYazilar';

const m = (id: number, mesaj: string, ek: object = {}) => ({
  id,
  mesaj,
  uye: { id: 1 },
  tarihsaatTime: 1000,
  ...ek,
});
const bekle = () => new Promise((coz) => setTimeout(coz, 20));

/** Looks for all that got no answer; gives the ids of what had arrived. */
async function ara(yoldakiler: ReturnType<typeof yoldakiYazilar>, ...sayfalar: ListeCevabi[]) {
  const ulasanlar: unknown[] = [];
  // Pages count from 1. The total of 9 keeps a search going past a page that sets no total of its
  // own.
  const oku = async (sayfa: number) => ({ toplamSayfa: 9, ...sayfalar[sayfa - 1] });
  const bittiMi = await yoldakiler.ara(yoldakiler.aranacaklar(), oku, ({ id }) =>
    ulasanlar.push(id),
  );
  return { bittiMi, ulasanlar, kalan: yoldakiler.aranacaklar().length };
}

test.each<[string, object[], number[]]>([
  ['stored', [m(5, 'Geldim'), m(4, 'a')], [5]],
  ['not stored', [m(4, 'a')], []],
  ['the same words, answered before', [m(3, 'Geldim')], []],
  ['the same words, much older', [m(4, 'Geldim', { tarihsaatTime: 500 })], []],
  ['the same words, of another', [m(5, 'Geldim', { uye: { id: 2 } })], []],
])('a text whose sending got no answer: %s', async (durum, gonderiler, ulasanlar) => {
  // The case's name serves as conversation id, which gives each case a store and a draft of its
  // own.
  const yoldakiler = yoldakiYazilar(1, durum);
  // Answered with message 3, so that id is known from here on and can't stand for the second text
  // with the same words.
  yoldakiler.cevapGeldi(yoldakiler.yolaCikti('Geldim', 1000), m(3, 'Geldim') as unknown as Mesaj);
  // Words are compared trimmed, so the space at the end doesn't matter. Sent at 1010, it accepts
  // messages from 950 on: 1000 fits, 500 doesn't.
  yoldakiler.cevapGelmeyecek(yoldakiler.yolaCikti('Geldim ', 1010));
  const sonuc = await ara(yoldakiler, { gonderiler, toplamSayfa: 1 });
  expect(sonuc).toEqual({ bittiMi: true, ulasanlar, kalan: 0 });
});

test('texts that were on their way when the app ended are back in the field, in their order, and looked for once', async () => {
  const geriKonan = { yazi: 'sıfır', zaman: 1, geriKonduMu: true };
  const yolda = (yazi: string) => ({ yazi, zaman: 1 });
  await dbSetItem('yoldaki-mesaj-1-8', [geriKonan, yolda('bir'), yolda('iki')]);
  const yoldakiler = yoldakiYazilar(1, 8);
  // Sent before the stored texts have been read; they are put in front of it, which makes four.
  const giden = yoldakiler.yolaCikti('üç', 2);
  await bekle();
  expect(yaziTaslagi('mesaj-1-8').oku()).toBe('bir\niki');
  expect(await dbGetItem('yoldaki-mesaj-1-8')).toHaveLength(4);
  // 'üç' is on the page but isn't reported, as its own answer may still come. This is also the
  // last page, so the search gives up on 'bir' too, which stays in the field.
  const sayfa = { gonderiler: [m(9, 'üç'), m(8, 'iki')], toplamSayfa: 1 };
  expect(await ara(yoldakiler, sayfa)).toMatchObject({ ulasanlar: [8] });
  expect(yaziTaslagi('mesaj-1-8').oku()).toBe('bir');
  expect(await ara(yoldakiler, sayfa)).toMatchObject({ ulasanlar: [] });
  yoldakiler.cevapGeldi(giden);
  await bekle();
  expect(await dbGetItem('yoldaki-mesaj-1-8')).toBeNull();
});

test('those that were back in their field before the app ended stay the first lines of it', async () => {
  // 'bir' is already in the saved field and marked as put back, so 'iki' has to go below it, not
  // above.
  await dbSetItem('mesaj-1-9', 'bir\nyarım söz');
  await dbSetItem('yoldaki-mesaj-1-9', [
    { yazi: 'bir', zaman: 1, geriKonduMu: true },
    { yazi: 'iki', zaman: 1 },
  ]);
  yoldakiYazilar(1, 9);
  await bekle();
  expect(yaziTaslagi('mesaj-1-9').oku()).toBe('bir\niki\nyarım söz');
});

test('a text without an answer is looked for until a page reaches back to it, also after one that did not come', async () => {
  const yoldakiler = yoldakiYazilar(1, 10);
  yoldakiler.cevapGelmeyecek(yoldakiler.yolaCikti('bir', 900));
  // The row without tarihsaatTime doesn't count towards the oldest time. That leaves 1000, later
  // than 840 (900 less 60), so page 2 is needed.
  const yeniler = { gonderiler: [m(99, 'başka', { uye: { id: 2 } }), { tarihsaat: 1000 }] };
  const eskiler = { gonderiler: [m(5, 'bir'), m(4, 'eski', { tarihsaatTime: 800 })] };
  // Without gonderiler a page counts as not come: the search gives false and the text is kept for
  // the next one.
  const kopuk = { hata: 1 };
  const arananlar = { bittiMi: false, ulasanlar: [], kalan: 1 };
  expect(await ara(yoldakiler, yeniler, kopuk)).toEqual(arananlar);
  expect(await ara(yoldakiler, yeniler, eskiler)).toEqual({
    bittiMi: true,
    ulasanlar: [5],
    kalan: 0,
  });
  yoldakiler.cevapGelmeyecek(yoldakiler.yolaCikti('iki', 900));
  // The oldest row, 800, lies before 840, so page 1 settles it and the failing page 2 is never
  // asked for.
  expect(await ara(yoldakiler, eskiler, kopuk)).toMatchObject({ bittiMi: true, kalan: 0 });
});
