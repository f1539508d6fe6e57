/*
 * Draws a book cover as SVG from the book's own data. The id chooses the palette and usually the
 * layout, the scene is drawn first as plain markup, and the layout then sets it together with
 * title and author. The same book therefore keeps its layout without anything being stored.
 */
import type { Dil, Sahne } from '../books/ornekKitaplar';
import { sahneler } from './sahneler';
import { guvenli, renkTakimi, satirlariYaz, sigdir, svg, yaziEni, yerlestir } from './svg';

/**
 * The author may be empty: the banded layout then prints yayinevi, and the label layout leaves the
 * line out.
 */
type Kapak = {
  id: number;
  adi: string;
  yazar: string;
  dil: Dil;
  sahne: Sahne;
  yayinevi: string;
};
/**
 * A layout receives the finished scene and returns bare shapes; kapakCiz adds the canvas and the
 * spine.
 */
type Duzen = (kapak: Kapak, cizim: string, renkler: ReturnType<typeof renkTakimi>) => string;

const EN = 400;
const BOY = 600;
/**
 * Title sizes to try, largest first. The narrower layouts skip the first two and start at 50.
 */
const BASLIK = [62, 56, 50, 44, 39, 34, 30, 26, 22, 19];
const kalin = 'font-weight="700"';

/**
 * Capitals follow the book's language, since Turkish i becomes İ and not I.
 */
const yazarYaz = (adi: string, dil: Dil, y: number, renk: string) => {
  const yazi = adi.toLocaleUpperCase(dil);
  // Shrinks long names to a width of 330, with 0.1 per letter set aside for the spacing. With a
  // text width of 18 and 30 letters the size is 330 / 21, about 15.7; short names stop at 21.
  const punto = Math.min(21, 330 / (yaziEni(yazi) + yazi.length * 0.1));
  return satirlariYaz(
    { punto, satirlar: [yazi] },
    { x: EN / 2, y, renk, ek: `letter-spacing="${(punto * 0.08).toFixed(1)}"` },
  );
};

/** The scene fills the cover, the title stands in its sky. */
const tamSayfa: Duzen = ({ adi, yazar, dil }, cizim, { kagit, vurgu, zemin, koyu }) => {
  const baslik = sigdir(adi, 344, 168, BASLIK);
  // Scenes with a dark ground are recognised by the exact text of their rectangle, so the area
  // above them gets the same colour. Rewording that rectangle in a scene would leave a visible
  // seam.
  return `<rect width="${EN}" height="${BOY}" fill="${cizim.includes(`height="400" fill="${koyu}"`) ? koyu : zemin}"/>${yerlestir([0, 200, EN, 400], '0 0 400 400', cizim)}${yazarYaz(yazar, dil, 44, kagit)}<path d="M180 66H220" stroke="${vurgu}" stroke-width="3"/>${satirlariYaz(baslik, { x: EN / 2, y: 162, renk: kagit, ek: kalin })}`;
};

/** A paper label between two strips of the scene. */
const bantli: Duzen = ({ adi, yazar, dil, yayinevi }, cizim, { kagit, koyu, vurgu }) => {
  const baslik = sigdir(adi, 344, 156, BASLIK);
  return `<rect width="${EN}" height="${BOY}" fill="${kagit}"/>${yerlestir([0, 0, EN, 340], '0 50 400 340', cizim)}<path d="M0 340H400" stroke="${vurgu}" stroke-width="8"/>${satirlariYaz(baslik, { x: EN / 2, y: 438, renk: koyu, ek: kalin })}${yazarYaz(yazar || yayinevi, dil, 552, koyu)}`;
};

/** Paper with a fine frame and the scene in an arched window. */
const kemerli: Duzen = ({ id, adi, yazar, dil }, cizim, { kagit, koyu, vurgu }) => {
  const baslik = sigdir(adi, 310, 136, BASLIK.slice(2));
  // The clip path carries the book's id, so several covers placed inline in one page do not use
  // each other's window.
  return `<defs><clipPath id="k${id}"><path d="M90 372V200a110 110 0 0 1 220 0V372Z"/></clipPath></defs><rect width="${EN}" height="${BOY}" fill="${kagit}"/><rect x="16" y="16" width="368" height="568" fill="none" stroke="${koyu}" stroke-width="3"/><rect x="24" y="24" width="352" height="552" fill="none" stroke="${vurgu}" stroke-width="1.5"/>${yazarYaz(yazar, dil, 58, koyu)}<g clip-path="url(#k${id})">${yerlestir([70, 86, 260, 290], '30 20 340 380', cizim)}</g><path d="M90 372V200a110 110 0 0 1 220 0V372Z" fill="none" stroke="${koyu}" stroke-width="4"/>${satirlariYaz(baslik, { x: EN / 2, y: 474, renk: koyu, ek: kalin })}`;
};

/** A framed label on top of a pattern. */
const etiketli: Duzen = ({ adi, yazar }, cizim, { kagit, koyu, vurgu }) => {
  const baslik = sigdir(adi, 268, 170, BASLIK.slice(2));
  return `${yerlestir([0, 0, EN, BOY], '0 0 400 400', cizim)}<rect x="42" y="150" width="316" height="300" fill="${kagit}"/><rect x="52" y="160" width="296" height="280" fill="none" stroke="${vurgu}" stroke-width="3"/>${satirlariYaz(baslik, { x: EN / 2, y: 276, renk: koyu, ek: kalin })}<path d="M170 376H230" stroke="${vurgu}" stroke-width="3"/>${yazar ? satirlariYaz(sigdir(yazar, 270, 44, [24, 21, 18, 16]), { x: EN / 2, y: 408, renk: koyu }) : ''}`;
};

const duzenler: Duzen[] = [tamSayfa, bantli, kemerli];

export function kapakCiz(kapak: Kapak) {
  const { id, adi, sahne } = kapak;
  const renkler = renkTakimi(id * 7 + Math.floor(id / 1000) * 3);
  const cizim = sahneler[sahne](renkler, id, guvenli(adi.slice(0, 1)));
  // The added third shifts the cycle after every three books: ids 0, 1, 2 take layouts 0, 1, 2,
  // while 3, 4, 5 take 1, 2, 0. Patterns always get the label, as a title would be hard to read on
  // them.
  const duzen =
    sahne === 'desen' ? etiketli : (duzenler[(id + Math.floor(id / 3)) % 3] ?? tamSayfa);
  // The spine shading goes on last, over any layout.
  const sirt = `<path d="M0 0H10V600H0Z" fill="#000" fill-opacity=".12"/><path d="M10 0H13V600H10Z" fill="#fff" fill-opacity=".18"/>`;
  return svg(EN, BOY, duzen(kapak, cizim, renkler) + sirt);
}
