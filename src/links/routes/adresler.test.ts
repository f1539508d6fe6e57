/*
 * Pins down how site addresses, page names and letter case are translated, by calling the helpers
 * directly with sample text. The larger groups are tables whose rows hold an input and its
 * expected result, and test.each runs its check once per row. Addresses are followed both ways:
 * parseDeepLink reads a path into a page with params, while convertRouterSayfa and getHref build a
 * path from them. The page names come from the app's real route list, so a change to that list can
 * change these results.
 */
import { temizleNativeAltTabPrefix } from '../../base/temizleNativeAltTabPrefix';
import { metin_buyut_ilkHarfler } from '../../lang/metin_buyut_ilkHarfler';
import { yaziKucult } from '../../lang/yaziKucult';
import { adresiParcala } from './adresiParcala';
import { convertRouterSayfa } from './convertRouterSayfa';
import { getHref } from './getHref';
import { idSeoParcala } from './idSeoParcala';
import { haricTutulanPathKuraliniBul } from './linkHaricKurallari';
import { parseDeepLink } from './parseDeepLink';

/**
 * The order of candidates decides these rows: "kitap/takip" also fits "[id]/takip", yet must open
 * the book page. "kitap/roman--1/incelemeler" comes out as the two-part page "kitap/[idSeo]"
 * because its own route redirects there, with bolum kept among the params.
 */
const sayfalar: [yol: string, sayfa: string | null, params?: object][] = [
  ['kitap/roman--1', 'kitap/[idSeo]', { idSeo: 'roman--1' }],
  ['/kitap/roman--1/', 'kitap/[idSeo]', { idSeo: 'roman--1' }],
  ['kitap/roman--1/hakkinda', 'kitap/[idSeo]/hakkinda', { idSeo: 'roman--1' }],
  ['kitap/roman--1/incelemeler', 'kitap/[idSeo]', { idSeo: 'roman--1', bolum: 'incelemeler' }],
  ['kitap/takip', 'kitap/[idSeo]', { idSeo: 'takip' }],
  ['yazar/takip', '[id]/takip', { id: 'yazar' }],
  ['ayse', '[id]', { id: 'ayse' }],
  ['ayse/takip', '[id]/takip', { id: 'ayse' }],
  ['ayse/incelemeler', '[id]', { id: 'ayse', bolum: 'incelemeler' }],
  ['ayse/kitaplari/okuduklari', '[id]/kitaplari/[raf]', { id: 'ayse', raf: 'okuduklari' }],
  ['videolar', 'videolar', {}],
  ['constructor', '[id]', { id: 'constructor' }],
  ['a/b/c/d/e/f', null, undefined],
  ['', null, undefined],
];
// A null page makes the expected value null itself, so the last two rows demand no match at all
// rather than an object with empty fields.
test.each(sayfalar)('the address "%s" opens its page', (yol, sayfa, params) => {
  expect(parseDeepLink(yol)).toEqual(sayfa && { sayfa, params });
});

test('a query wins over the part of the path with the same name', () => {
  // The path supplies id 5 and the query then overwrites it with 7; sirala has no placeholder and
  // simply joins the params.
  expect(parseDeepLink('gonderi/5', { id: '7', sirala: '1' })?.params).toEqual({
    id: '7',
    sirala: '1',
  });
});

const haricler: [yol: string, kural?: string][] = [
  ['reklamlar/', 'reklamlar-web'],
  ['/y/ana-sayfa', 'yonetim-panelleri'],
  ['y', undefined],
  ['testler', 'test-ve-api'],
  ['testler/', undefined],
  ['robots.txt', undefined],
];
test.each(haricler)('"%s" stays on the web by the rule %s', (yol, kural) => {
  expect(haricTutulanPathKuraliniBul(yol, 'native')?.anahtar).toBe(kural);
});

/**
 * Web addresses must come back unchanged, even with a broken percent sequence, while the app's own
 * scheme is rewritten onto the given host. Repeated query fields such as a=1&a=2 have to survive.
 * Addresses of other kinds yield no path and fall back to the home page.
 */
const gelenler: [adres: string, yol: string | undefined, web: string][] = [
  [
    'https://site.test/kitap/roman--1?s=yeni',
    'kitap/roman--1',
    'https://site.test/kitap/roman--1?s=yeni',
  ],
  ['lirevo://kitap/roman--1', 'kitap/roman--1', 'https://lirevo.test/kitap/roman--1'],
  ['lirevo:///y/ana-sayfa?a=1&a=2', 'y/ana-sayfa', 'https://lirevo.test/y/ana-sayfa?a=1&a=2'],
  ['lirevo://lirevo.test/ayse', 'ayse', 'https://lirevo.test/ayse'],
  ['https://site.test/%E0%A4%A', '%E0%A4%A', 'https://site.test/%E0%A4%A'],
  ['lirevo://baska.test/y/a', 'baska.test/y/a', 'https://lirevo.test/baska.test/y/a'],
  ['https://site.test', undefined, 'https://site.test'],
  ['javascript:alert(1)', undefined, 'https://lirevo.test/'],
  ['exp+lirevo://expo-development-client/?url=x', undefined, 'https://lirevo.test/'],
];
test.each(gelenler)('takes %s apart', (adres, yol, web) => {
  const parcalar = adresiParcala(adres, 'lirevo.test');
  expect(parcalar.yol).toBe(yol);
  expect(parcalar.webAdresi()).toBe(web);
});

test('fills a path and leaves the rest as a query', () => {
  // "$&" would mean the matched text in a plain replacement string, so this value shows that it is
  // inserted literally. The empty s and the zero puan stay in the query object and drop out only
  // when getHref writes the address.
  const params = { idSeo: 'a$&b--12', bolum: 'incelemeler', s: '', puan: 0 };
  expect(convertRouterSayfa('kitap/[idSeo]', params)).toEqual({
    href: 'kitap/a$&b--12',
    query: { bolum: 'incelemeler', s: '', puan: 0 },
  });
  expect(getHref('kitap/[idSeo]', params).href).toBe('kitap/a$&b--12?bolum=incelemeler');
  expect(getHref('[id]/kitaplari/[raf]', { id: 'ahmet' }).href).toBe('ahmet/kitaplari/[raf]');
});

// Exactly the second piece between double hyphens is read as the number, so "a--b--12" tries "b"
// and gives 0. A missing slug, as in "--12", gives 0 too.
test.each([
  [12, 12],
  ['12.9', 12],
  ['roman--12', 12],
  ['roman', 0],
  ['--12', 0],
  ['a--b--12', 0],
  [null, 0],
])('the number in %p is %p', (deger, id) => {
  expect(idSeoParcala(deger)).toBe(id);
});

// No separator stands between the tab name and the page name, and the lower-case "mesajlar" that
// follows must survive the cut.
test('a tab name goes, wherever it stands', () => {
  expect(temizleNativeAltTabPrefix('MesajlarAnaUstmesajlar/[id]')).toBe('mesajlar/[id]');
  expect(temizleNativeAltTabPrefix(null)).toBeNull();
});

// Dotted and dotless i are separate letters in Turkish: "I" becomes "ı" and "İ" becomes "i".
// Double spaces are kept, and the third argument leaves a capital on the first word only.
test('letter case follows Turkish rules', () => {
  expect(yaziKucult('YENİ ILIK')).toBe('yeni ılık');
  expect(metin_buyut_ilkHarfler('ılık  su', 'tr')).toBe('Ilık  Su');
  expect(metin_buyut_ilkHarfler('İlgi Gören', 'tr', true)).toBe('İlgi gören');
  expect(metin_buyut_ilkHarfler('İlgi Gören', 'en', true)).toBe('Ilgi gören');
});
