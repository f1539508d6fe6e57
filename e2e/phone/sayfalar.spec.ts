import { haricTutulanPathKuraliniBul } from '../../src/links/routes/linkHaricKurallari';
import { nativeRouterList } from '../../src/links/routes/nativeRouterList';
import { expect, test } from './telefon';

// Sample records behind the pages; the first that fits counts, and the rest get something that nobody has.
const ornekler: [sayfa: RegExp, deger: string][] = [
  [/^kitap\/\[idSeo\]/, 'falaka--4'],
  [/^hikaye\/\[idSeo\]/, 'fener-bekcisinin-defteri--1'],
  [/^(konu|kategori)\/\[seo_adi\]/, 'siir'],
  [/^(gonderi|yorum|video)\/\[id\]/, '1'],
  [/^\[id\]|^takipler\/\[id\]/, 'mehmet'],
];

const yollar = Object.keys(nativeRouterList).flatMap((sayfa) => {
  const deger = ornekler.find(([desen]) => desen.test(sayfa))?.[1] ?? 'deger';
  const yol = `/${sayfa.replace(/\[[^\]]+\]/, deger).replace(/\[[^\]]+\]/g, 'deger')}`;
  return haricTutulanPathKuraliniBul(yol, 'native') ? [] : [yol];
});

test('every page opens without a fault that only a phone would show', async ({ telefon }) => {
  test.setTimeout(180_000);
  const kusurlar: string[] = [];
  expect(yollar.length).toBeGreaterThan(70);
  for (const [sira, yol] of yollar.entries()) {
    // Each page stays open under the next one, which gets slower and slower.
    if (sira % 15 === 0) await telefon.ac({ uye: 'ayse' });
    await telefon.git(yol).catch((hata: Error) => kusurlar.push(`${yol}: ${hata.message}`));
  }
  expect(kusurlar).toEqual([]);
});
