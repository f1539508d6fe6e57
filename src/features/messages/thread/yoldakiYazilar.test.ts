import { dbGetItem, dbSetItem } from '../../../base/db';
import { yaziTaslagi } from '../../../forms/yaziTaslagi';
import type { ListeSatiri } from '../../../lists/listeTurleri';
import { ulasanlariBul, yoldakiYazilar } from './yoldakiYazilar';

const ben = { id: 1 };
const m = (id: number, mesaj: string, ek: object = {}): ListeSatiri => ({
  id,
  mesaj,
  uye: ben,
  tarihsaatTime: 1000,
  ...ek,
});

test.each<[string, ListeSatiri[], ListeSatiri[], boolean, number[]]>([
  ['stored', [m(4, 'a')], [m(5, 'Geldim'), m(4, 'a')], false, [5]],
  ['not stored', [m(4, 'a')], [m(4, 'a')], false, []],
  ['the same words, known before', [m(4, 'Geldim')], [m(4, 'Geldim')], false, []],
  ['known, but sent before a restart', [m(4, 'Geldim')], [m(4, 'Geldim')], true, [4]],
  ['the same words, much older', [], [m(4, 'Geldim', { tarihsaatTime: 500 })], false, []],
  ['the same words, of another', [], [m(5, 'Geldim', { uye: { id: 2 } })], false, []],
])('a text whose sending got no answer: %s', (_ad, eski, gelen, eskidenMi, beklenen) => {
  const ulasanlar = ulasanlariBul([{ yazi: 'Geldim ', zaman: 1010, eskidenMi }], '1', eski, gelen);
  expect(ulasanlar.map(({ mesaj }) => mesaj.id)).toEqual(beklenen);
});

test('texts that were on their way when the app ended are back in the field, in their order, and looked for once', async () => {
  const geriKonan = { yazi: 'sıfır', zaman: 1, geriKonduMu: true };
  const yolda = (yazi: string) => ({ yazi, zaman: 1 });
  await dbSetItem('yoldaki-mesaj-1-8', [geriKonan, yolda('bir'), yolda('iki')]);
  const yoldakiler = yoldakiYazilar(1, 8);
  const { cevapGeldi } = yoldakiler.yolaCikti('üç', 2);
  const bekle = () => new Promise((coz) => setTimeout(coz, 20));
  await bekle();
  expect(yaziTaslagi('mesaj-1-8').oku()).toBe('bir\niki');
  expect(await dbGetItem('yoldaki-mesaj-1-8')).toHaveLength(4);
  const gelen = [m(9, 'üç'), m(8, 'iki')];
  const sayfa = { eski: gelen, gelen, sonMu: true };
  const aranacaklar = yoldakiler.aranacaklar();
  expect(yoldakiler.ulasanlar({ ...sayfa, aranacaklar }).map(({ yazi }) => yazi)).toEqual(['iki']);
  expect(yoldakiler.ulasanlar(sayfa)).toEqual([]);
  cevapGeldi();
  await bekle();
  expect(await dbGetItem('yoldaki-mesaj-1-8')).toBeNull();
});

test('those that were back in their field before the app ended stay the first lines of it', async () => {
  await dbSetItem('mesaj-1-9', 'bir\nyarım söz');
  await dbSetItem('yoldaki-mesaj-1-9', [
    { yazi: 'bir', zaman: 1, geriKonduMu: true },
    { yazi: 'iki', zaman: 1 },
  ]);
  yoldakiYazilar(1, 9);
  await new Promise((coz) => setTimeout(coz, 20));
  expect(yaziTaslagi('mesaj-1-9').oku()).toBe('bir\niki\nyarım söz');
});

test('a text without an answer is looked for until a page reaches back to it, and is not sent again before', async () => {
  const yoldakiler = yoldakiYazilar(1, 10);
  const oncekiSayfa = yoldakiler.aranacaklar();
  yoldakiler.yolaCikti('bir', 900).cevapGelmeyecek();
  const sayfa = (...gelen: ListeSatiri[]) => ({ eski: [], gelen, sonMu: false });
  const ulasmisMi = yoldakiler.ulasmisMi('bir');
  // A page that was asked for before can't hold it.
  expect(yoldakiler.ulasanlar({ ...sayfa(m(4, 'eski')), aranacaklar: oncekiSayfa })).toEqual([]);
  const aranacaklar = yoldakiler.aranacaklar();
  const zaman = { renderTuru: 'zaman', tarihsaat: 1000 };
  const yeniler = sayfa(m(99, 'başka', { uye: { id: 2 } }), zaman);
  expect(yoldakiler.ulasanlar({ ...yeniler, aranacaklar })).toEqual([]);
  expect(yoldakiler.araniyorMu()).toBe(true);
  expect(yoldakiler.ulasanlar(sayfa(m(5, 'bir')))).toHaveLength(1);
  expect(yoldakiler.araniyorMu()).toBe(false);
  expect(await ulasmisMi).toBe(true);

  yoldakiler.yolaCikti('iki', 900).cevapGelmeyecek();
  const sorulamayan = yoldakiler.ulasmisMi('iki');
  yoldakiler.okunamadi();
  expect(await sorulamayan).toBe(false);
});
