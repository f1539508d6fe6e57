/*
 * Tries the size rule without a screen: a simple count of lines takes the place of a measured
 * text, and the rule is asked again until its answer repeats.
 */
import { type Olcek, sonrakiOlcek } from './sonrakiOlcek';

const EN = 330;
const BOY = 500;
const SATIR = 26;

/** Draws a text of this length until its size settles. */
function yerlestir(uzunluk: number) {
  let olcek: Olcek = { scale: 1, durum: 'tam' };
  for (let adim = 0; adim < 10; adim++) {
    // The height before scaling: 2000 characters at scale 1 need 7 lines, so 182, and 500 / 182 is
    // above 1, so they stay at full size.
    const boy = Math.ceil((uzunluk * olcek.scale) / EN) * SATIR;
    const yeni = sonrakiOlcek(olcek, BOY / boy);
    if (yeni.scale === olcek.scale && yeni.durum === olcek.durum) {
      return { ...olcek, boy: boy * olcek.scale };
    }
    olcek = yeni;
  }
  throw new Error('The size never settles');
}

test('a text of any length is seen whole, or else scrolls at its full size', () => {
  const uzunluklar = Array.from({ length: 80 }, (_, i) => (i + 1) * 400);
  for (const uzunluk of uzunluklar) {
    const { scale, durum, boy } = yerlestir(uzunluk);
    if (durum === 'kayar') expect(scale).toBe(1);
    else expect(boy).toBeLessThanOrEqual(BOY + 1);
  }
  expect(yerlestir(2000).scale).toBe(1);
  expect(yerlestir(32_000).durum).toBe('kayar');
});
