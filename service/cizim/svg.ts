/** A cover's colours: ground, its shade, one accent, paper. */
export type Renkler = { zemin: string; koyu: string; vurgu: string; kagit: string };

/**
 * Sets are chosen by position, so inserting or moving one recolours pictures that already have a
 * number.
 */
const takimlar: Renkler[] = [
  { zemin: '#24405c', koyu: '#152a40', vurgu: '#e0a83e', kagit: '#f5ecd9' },
  { zemin: '#7d3030', koyu: '#4f1d22', vurgu: '#e9bd78', kagit: '#f7ecdc' },
  { zemin: '#33543f', koyu: '#1e3529', vurgu: '#dcb65c', kagit: '#f1ebd7' },
  { zemin: '#c8893a', koyu: '#5d3417', vurgu: '#8f2f23', kagit: '#fbf2de' },
  { zemin: '#5f87a0', koyu: '#24435a', vurgu: '#f0c46c', kagit: '#f6f0e3' },
  { zemin: '#573a5c', koyu: '#35213b', vurgu: '#e39d85', kagit: '#f6eae3' },
  { zemin: '#b65a3c', koyu: '#6b2b1e', vurgu: '#f3cf8d', kagit: '#f9eddc' },
  { zemin: '#1f5f60', koyu: '#113b3e', vurgu: '#f0b070', kagit: '#f3eddd' },
  { zemin: '#3d4450', koyu: '#23272f', vurgu: '#d66a4a', kagit: '#f2ede4' },
  { zemin: '#8b9a6b', koyu: '#3f4c33', vurgu: '#b8512f', kagit: '#f7f1df' },
];
/**
 * Wraps around the list: with ten sets, 23 gives the one at index 3.
 */
export const renkTakimi = (sira: number): Renkler =>
  takimlar[sira % takimlar.length] ?? { zemin: '', koyu: '', vurgu: '', kagit: '' };

/**
 * The ampersand is replaced in the same pass as the rest, so the codes put in are not escaped
 * again: < becomes &#60;.
 */
export const guvenli = (yazi: string) =>
  yazi.replace(/[&<>"]/g, (harf) => `&#${harf.charCodeAt(0)};`);

/**
 * One unit of the drawing is one pixel, and icerik goes in as markup, so text has to be escaped
 * before it gets here.
 */
export const svg = (w: number, h: number, icerik: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">${icerik}</svg>`;

/** A drawing set into another, filling its place. */
export const yerlestir = (
  [x, y, w, h]: [number, number, number, number],
  kutu: string,
  icerik: string,
) =>
  `<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="${kutu}" preserveAspectRatio="xMidYMid slice">${icerik}</svg>`;

/** Numbers from 0 to 1 that are the same for the same picture. */
export function zar(tohum: number) {
  let durum = tohum * 7919 + 17;
  return () => {
    // The state stays below 2147483647, so the product is far under 2 to the 53rd and exact. Seed
    // 0 starts at 17 and first yields 820607 / 2147483647, about 0.0004.
    durum = (durum * 48271) % 2147483647;
    return durum / 2147483647;
  };
}

export const tekrarla = (kac: number, ciz: (no: number) => string) =>
  Array.from({ length: kac }, (_, no) => ciz(no)).join('');

// Widths in parts of the font size, a little generous: phones differ in their serif.
const harfEni = (harf: string) =>
  /[iıljtfrI.,;:’'!|\- ]/.test(harf)
    ? 0.36
    : /[mwMW—]/.test(harf)
      ? 0.94
      : harf === harf.toLocaleUpperCase('tr')
        ? 0.74
        : 0.55;
/**
 * Measured in font sizes, not pixels: "Ali" is 0.74 + 0.36 + 0.36 = 1.46.
 */
export const yaziEni = (yazi: string) => [...yazi].reduce((en, harf) => en + harfEni(harf), 0);

function bol(yazi: string, enCok: number): string[] {
  const satirlar: string[] = [];
  for (const kelime of yazi.split(' ')) {
    const son = satirlar.at(-1);
    // Words join the last line while it fits. A word wider than enCok gets a line of its own and
    // is not broken.
    if (son !== undefined && yaziEni(`${son} ${kelime}`) <= enCok) {
      satirlar[satirlar.length - 1] = `${son} ${kelime}`;
    } else satirlar.push(kelime);
  }
  return satirlar;
}

/** The largest size at which a text fits a box, and its lines. */
export function sigdir(yazi: string, en: number, boy: number, boylar: number[]) {
  // The first size that fits wins, so boylar must run from large to small.
  for (const punto of boylar) {
    const satirlar = bol(yazi, en / punto);
    const genisMi = satirlar.some((satir) => yaziEni(satir) * punto > en);
    // A height of 100 takes two lines at size 30 (68.4) but not three (102.6).
    if (!genisMi && satirlar.length * punto * 1.14 <= boy) return { punto, satirlar };
  }
  const punto = boylar.at(-1) ?? 16;
  // No size fitted, so the smallest is used and lines beyond the height are dropped, though one is
  // kept.
  const satirlar = bol(yazi, en / punto).slice(0, Math.max(1, Math.floor(boy / punto / 1.14)));
  return { punto, satirlar: [...satirlar.slice(0, -1), `${satirlar.at(-1)}…`] };
}

type YaziSecenekleri = {
  /**
   * The centre of the lines with hiza middle, their left edge with start.
   */
  x: number;
  /** The middle of the block of lines. */
  y: number;
  renk: string;
  hiza?: 'start' | 'middle';
  ek?: string;
};
export const SERIF = 'Georgia,&#39;Liberation Serif&#39;,&#39;Times New Roman&#39;,serif';

export function satirlariYaz(
  { punto, satirlar }: { punto: number; satirlar: string[] },
  { x, y, renk, hiza = 'middle', ek = '' }: YaziSecenekleri,
) {
  const adim = punto * 1.14;
  // Baseline of the first line: two lines of size 20 around y 100 get 95.4 and 118.2.
  const ilk = y - ((satirlar.length - 1) * adim) / 2 + punto * 0.34;
  const parcalar = satirlar.map(
    (satir, no) => `<tspan x="${x}" y="${(ilk + no * adim).toFixed(1)}">${guvenli(satir)}</tspan>`,
  );
  return `<text font-family="${SERIF}" font-size="${punto}" fill="${renk}" text-anchor="${hiza}" ${ek}>${parcalar.join('')}</text>`;
}
