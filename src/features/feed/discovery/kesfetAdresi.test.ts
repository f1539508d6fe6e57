/*
 * Checks which address each kind of discovery page is shared under.
 */
import { kesfetAdresi } from './kesfetAdresi';

// In the third row the list's name is dropped and the genre's own page is shared, while stories
// keep theirs.
test.each([
  ['kesfet/en-iyi-kitaplar', { liste: 'en-iyi-kitaplar', seo_adi: '' }, 'kesfet/en-iyi-kitaplar'],
  ['kategori/edebiyat', { seo_adi: 'edebiyat' }, 'kategori/edebiyat'],
  ['kitap-turu/roman/yeniler', { liste: 'yeniler', seo_adi: 'roman' }, 'kitap-turu/roman'],
  ['hikayeler/korku/yeniler', { liste: 'yeniler', seo_adi: 'korku' }, 'hikayeler/korku/yeniler'],
])('%s is shared as its own page', (yol, yer, adres) => {
  expect(kesfetAdresi({ yol, ...yer })).toBe(adres);
});
