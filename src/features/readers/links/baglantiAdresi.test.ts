/*
 * Checks which address a link opens and which text it shows, as two separate results of the same
 * value.
 */
import { baglantiAdresi, baglantiYazisi } from './baglantiAdresi';

const linkler: [tur: string, deger: string, acilan: string, gorunen: string][] = [
  ['twitter', '@ayse', 'https://twitter.com/ayse', 'ayse'],
  ['facebook', '@ayse', 'https://www.facebook.com/ayse', '@ayse'],
  ['instagram', 'a@b@c', 'https://www.instagram.com/ab@c', 'a@b@c'],
  ['tiktok', 'tiktok.com/@ayse', 'https://www.tiktok.com/@ayse', 'ayse'],
  ['instagram', 'https://www.instagram.com/ayse', 'https://www.instagram.com/ayse', 'ayse'],
  ['github', 'ayse', 'https://github.com/ayse', 'ayse'],
  ['baglanti', 'https://ayse.example/x', 'https://ayse.example/x', 'https://ayse.example/x'],
  ['baglanti', 'ayse.example/x', 'https://ayse.example/x', 'ayse.example/x'],
  ['baglanti', 'javascript:alert(1)', '', 'javascript:alert(1)'],
  ['spotify', 'file:///etc/passwd', '', 'file:///etc/passwd'],
  ['yeniTur', 'https://yeni.example', 'https://yeni.example', 'https://yeni.example'],
];
test.each(linkler)('%s "%s" opens "%s" and reads "%s"', (tur, deger, acilan, gorunen) => {
  expect(baglantiAdresi({ tur, deger })).toBe(acilan);
  expect(baglantiYazisi({ id: 1, tur, deger })).toBe(gorunen);
});

test('the short form is shown, never opened', () => {
  const link = {
    id: 1,
    tur: 'baglanti',
    deger: 'https://uzun.example/yol',
    kisaLink: 'uzun.example',
  };
  // Had kisaLink been opened too, the path "/yol" would be lost.
  expect(baglantiYazisi(link)).toBe('uzun.example');
  expect(baglantiAdresi(link)).toBe('https://uzun.example/yol');
});
