/*
 * Checks the one-line summary and the line-by-line facts of an edition against the real Turkish
 * labels, so a changed label text can fail these cases too.
 */
import kitaplar from '../../../../lang/tr/kitaplar';
import { bilgiOzeti, bilgiSatirlari, type Hakkinda } from './hakkinda';

const adlar = kitaplar.basimBilgileri;
/**
 * Three editions, which the summary has to count as '+3'.
 */
const baskilar = [1, 2, 3].map((id) => ({ id, adi: 'Baskı', seo_adi: 'baski' }));

// In the third case both dates are '2020', so no first date appears. The last has pages but no
// adi, which empties the summary.
test.each<[Hakkinda['baskiBilgileri'], typeof baskilar, string]>([
  [{ adi: 'A', sayfaSayisi: 320, tahminiSure: '9 saat' }, [], '320 sayfa (9 saat)'],
  [{ adi: 'A', tahminiSure: '9 saat', yayinevi: 'Can' }, [], '9 saat · Can'],
  [{ adi: 'A', baskiYazi: '2020', ilkBaskiYazi: '2020' }, baskilar, '+3 diğer baskı'],
  [{ adi: 'A', baskiYazi: '2020', ilkBaskiYazi: '1925' }, [], 'İlk Yayın Tarihi: 1925'],
  [{ sayfaSayisi: 320 }, baskilar, ''],
])('%j', (baskiBilgileri, digerBaskilar, ozet) => {
  expect(bilgiOzeti({ baskiBilgileri, digerBaskilar }, adlar)).toBe(ozet);
});

test('facts without a value have no line', () => {
  // The page count 0 and the language without a baslik must both vanish, while the numeric isbn
  // comes out as text.
  const baskiBilgileri = {
    adi: 'A',
    isbn: 978,
    dil: {},
    ulke: { baslik: 'Türkiye' },
    sayfaSayisi: 0,
  };
  expect(bilgiSatirlari({ baskiBilgileri }, adlar)).toEqual([
    ['ISBN', '978'],
    ['Ülke', 'Türkiye'],
  ]);
  expect(bilgiSatirlari({ baskiBilgileri: { isbn: 978 } }, adlar)).toEqual([]);
});
