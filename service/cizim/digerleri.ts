/*
 * Draws the pictures around the books as SVG text: topic icons, readers' photographs, profile
 * backgrounds, a banner, placeholders and the logo. A picture number picks the palette, and for
 * photographs and backgrounds also the scene. The drawing functions return bare shapes, which the
 * exported functions wrap in a canvas of fixed size. Later shapes cover earlier ones, so the order
 * inside the long strings matters.
 */
import type { Simge } from '../feed/ornekKonular';
import { sahneler } from './sahneler';
import { renkTakimi, SERIF, satirlariYaz, sigdir, svg, tekrarla, yerlestir, zar } from './svg';

/**
 * Icons are drawn for a 200 by 200 box. konuResmi passes the paper colour as renk, the accent as
 * vurgu and the dark tone as koyu. The Record type makes a new Simge fail to compile until it has
 * a drawing.
 */
const simgeler: Record<Simge, (renk: string, vurgu: string, koyu: string) => string> = {
  kitap: (renk, vurgu) =>
    `<path d="M100 66C82 50 54 50 40 56V142C56 136 82 138 100 152C118 138 144 136 160 142V56C146 50 118 50 100 66Z" fill="${renk}"/><path d="M100 66V152" stroke="${vurgu}" stroke-width="5"/><path d="M54 76q18 -3 32 6M54 94q18 -3 32 6M146 76q-18 -3 -32 6M146 94q-18 -3 -32 6" fill="none" stroke="${vurgu}" stroke-width="4" stroke-linecap="round"/>`,
  kalem: (renk, vurgu) =>
    `<path d="M152 36C96 44 62 80 56 132L70 126C116 122 146 92 152 36Z" fill="${renk}"/><path d="M146 44Q84 82 46 162" fill="none" stroke="${vurgu}" stroke-width="5" stroke-linecap="round"/><path d="M74 162h72" stroke="${renk}" stroke-width="5" stroke-linecap="round"/>`,
  // The four columns stand 25 apart, at x 56, 81, 106 and 131, and alternate between the two
  // colours.
  sutun: (renk, vurgu) =>
    `<path d="M44 70L100 38L156 70Z" fill="${renk}"/><path d="M48 76h104v10H48ZM42 146h116v12H42Z" fill="${renk}"/>${tekrarla(4, (no) => `<rect x="${56 + no * 25}" y="92" width="13" height="48" fill="${no % 2 ? vurgu : renk}"/>`)}`,
  // The rocket is drawn upright and then turned by 38 degrees about the centre. The stars stay
  // outside the group, so they keep their places.
  roket: (renk, vurgu, koyu) =>
    `<g transform="rotate(38 100 100)"><path d="M100 30C128 56 130 98 122 134H78C70 98 72 56 100 30Z" fill="${renk}"/><path d="M78 104L56 138L80 134ZM122 104L144 138L120 134Z" fill="${vurgu}"/><circle cx="100" cy="80" r="13" fill="${koyu}"/><path d="M88 138h24l-12 32Z" fill="${vurgu}"/></g><circle cx="46" cy="60" r="4" fill="${renk}"/><circle cx="62" cy="38" r="3" fill="${renk}"/><circle cx="150" cy="148" r="4" fill="${renk}"/>`,
  fincan: (renk, vurgu) =>
    `<path d="M52 84H132V112C132 140 114 150 92 150S52 140 52 112Z" fill="${renk}"/><path d="M132 94q28 -2 24 20t-28 16" fill="none" stroke="${renk}" stroke-width="9"/><path d="M76 70q-8 -10 0 -20t0 -18M104 70q-8 -10 0 -20t0 -18" fill="none" stroke="${vurgu}" stroke-width="6" stroke-linecap="round"/><path d="M40 160H148" stroke="${renk}" stroke-width="7" stroke-linecap="round"/>`,
  // Twelve keys in two rows of six: key 7 lands in the second row at x 62 + 15 = 77 and y 116 + 18
  // = 134.
  daktilo: (renk, vurgu) =>
    `<path d="M66 40H134V88H66Z" fill="${renk}"/><path d="M76 54h48M76 68h34" stroke="${vurgu}" stroke-width="5"/><path d="M44 88H156L166 156H34Z" fill="${vurgu}"/>${tekrarla(12, (no) => `<circle cx="${62 + (no % 6) * 15}" cy="${116 + Math.floor(no / 6) * 18}" r="5" fill="${renk}"/>`)}`,
  // Three pairs of leaves climb the stem in steps of 32, with their bases at y 154, 122 and 90.
  yaprak: (renk, vurgu) =>
    `<path d="M100 168V60" stroke="${renk}" stroke-width="6" stroke-linecap="round"/>${tekrarla(3, (no) => `<path d="M100 ${154 - no * 32}C76 ${150 - no * 32} 56 ${134 - no * 32} 50 ${110 - no * 32}C78 ${112 - no * 32} 98 ${128 - no * 32} 100 ${154 - no * 32}Z" fill="${renk}"/><path d="M100 ${154 - no * 32}C124 ${150 - no * 32} 144 ${134 - no * 32} 150 ${110 - no * 32}C122 ${112 - no * 32} 102 ${128 - no * 32} 100 ${154 - no * 32}Z" fill="${vurgu}"/>`)}`,
  // Nine seeds in a three by three grid: seed 5 sits at x 92 + 24 = 116 and y 92 + 15 = 107. They
  // come last, because the opened flesh would cover them.
  nar: (renk, vurgu, koyu) =>
    `<path d="M84 52L78 28L92 38L100 24L108 38L122 28L116 52Z" fill="${vurgu}"/><circle cx="100" cy="106" r="56" fill="${vurgu}"/><path d="M100 68C130 72 138 108 112 140C76 138 66 96 100 68Z" fill="${renk}"/>${tekrarla(9, (no) => `<ellipse cx="${92 + (no % 3) * 12}" cy="${92 + Math.floor(no / 3) * 15}" rx="4.600" ry="6" fill="${koyu}"/>`)}`,
  // A square and its copy turned by 45 degrees form an eight-pointed star. A dark disc separates
  // the large star from the small one.
  yildiz: (renk, vurgu, koyu) =>
    `<rect x="58" y="58" width="84" height="84" fill="${renk}"/><rect x="58" y="58" width="84" height="84" fill="${renk}" transform="rotate(45 100 100)"/><circle cx="100" cy="100" r="34" fill="${koyu}"/><rect x="82" y="82" width="36" height="36" fill="${vurgu}"/><rect x="82" y="82" width="36" height="36" fill="${vurgu}" transform="rotate(45 100 100)"/>`,
  saat: (renk, vurgu, koyu) =>
    `<circle cx="100" cy="98" r="58" fill="${renk}"/><circle cx="100" cy="98" r="46" fill="none" stroke="${vurgu}" stroke-width="4"/><path d="M100 66V98L124 112" fill="none" stroke="${koyu}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/><path d="M64 150L54 168M136 150L146 168" stroke="${renk}" stroke-width="9" stroke-linecap="round"/>`,
  // The second bubble overlaps the first, so the letters are placed in the parts that stay
  // visible.
  balon: (renk, vurgu, koyu) =>
    `<path d="M36 50H124V110H74L56 130V110H36Z" fill="${renk}"/><path d="M84 84H166V142H148V162L130 142H84Z" fill="${vurgu}"/><text x="64" y="96" font-family="${SERIF}" font-size="40" font-weight="700" fill="${koyu}" text-anchor="middle">a</text><text x="126" y="126" font-family="${SERIF}" font-size="38" font-weight="700" fill="${koyu}" text-anchor="middle">ə</text>`,
  // The upper bar and its stripes share one group, so they tilt together about the left end, like
  // an open clapperboard.
  perde: (renk, vurgu, koyu) =>
    `<rect x="42" y="80" width="116" height="76" rx="6" fill="${renk}"/><g transform="rotate(-9 42 76)"><rect x="42" y="52" width="116" height="22" rx="4" fill="${renk}"/>${tekrarla(4, (no) => `<path d="M${52 + no * 28} 52h14l-8 22h-14Z" fill="${koyu}"/>`)}</g><path d="M88 100L120 118L88 136Z" fill="${vurgu}"/>`,
};

/**
 * Multiplying by 3 sets neighbouring topics three palette numbers apart. The half-transparent disc
 * darkens the ground behind the pale icon.
 */
export function konuResmi(simge: Simge, no: number) {
  const { zemin, koyu, vurgu, kagit } = renkTakimi(no * 3);
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${zemin}"/><circle cx="100" cy="100" r="86" fill="${koyu}" fill-opacity=".38"/>${simgeler[simge](kagit, vurgu, koyu)}`,
  );
}

/** Books side by side, some of them leaning. */
function raf(tohum: number, y: number) {
  // One generator feeds palette, width, height, lean and colour, in that order for each book. An
  // extra call to r() would shift the values of everything after it.
  const r = zar(tohum);
  let x = 34;
  let cizim = '';
  // A book starts before 740 and is less than 56 wide, so an upright one ends before 796, inside
  // the 800 wide picture.
  while (x < 740) {
    const renkler = renkTakimi(Math.floor(r() * 50));
    const en = 24 + r() * 32;
    const boy = 118 + r() * 62;
    // About one book in ten leans, turned by 7 degrees about its lower left corner.
    const egim = r() > 0.9 ? 7 : 0;
    cizim += `<g transform="rotate(${egim} ${x} ${y})"><rect x="${x}" y="${y - boy}" width="${en}" height="${boy}" rx="2" fill="${r() > 0.3 ? renkler.zemin : renkler.kagit}"/><rect x="${x}" y="${y - boy + 18}" width="${en}" height="5" fill="${renkler.vurgu}"/><rect x="${x + en * 0.3}" y="${y - boy + 40}" width="${en * 0.4}" height="${boy * 0.36}" fill="${renkler.vurgu}" fill-opacity=".7"/><rect x="${x}" y="${y - 22}" width="${en}" height="5" fill="${renkler.vurgu}"/></g>`;
    // The top of a leaning book 150 high moves about 18 to the right; the extra 20 keeps the next
    // book clear of it.
    x += en + 2 + (egim ? 20 : 0);
  }
  // The board comes after the books, with its top edge at y, where they stand.
  return `${cizim}<rect x="0" y="${y}" width="800" height="20" fill="#6f4a31"/><rect x="0" y="${y + 20}" width="800" height="6" fill="#00000033"/>`;
}

/**
 * Three kinds of photograph for an 800 by 600 canvas, chosen by the remainder of the number by 3.
 * The shelves of the first kind add 31 and 77 to the seed, so that the rows differ.
 */
const fotograflar: ((no: number) => string)[] = [
  (no) =>
    `<rect width="800" height="600" fill="#e9dcc6"/>${raf(no, 196)}${raf(no + 31, 396)}${raf(no + 77, 586)}`,
  // An open book and a cup on a table by the window.
  (no) => {
    const renkler = renkTakimi(no);
    // This kind gets the numbers 1, 4, 7, 10 and so on. As 3 and 4 share no divisor, the four
    // scenes still all come up: deniz, dag, sehir, gece.
    const manzara = sahneler[(['dag', 'deniz', 'gece', 'sehir'] as const)[no % 4] ?? 'dag'];
    // Painted from back to front: the view, the window frame over its edges, curtains, table, book
    // and cup. The view's box of 460 by 330 matches the frame path, so the two must be moved
    // together.
    return `<rect width="800" height="600" fill="${renkler.kagit}"/>${yerlestir([170, 40, 460, 330], '0 60 400 340', manzara(renkler, no, ''))}<path d="M170 40H630V370H170ZM400 40V370M170 200H630" fill="none" stroke="#fff" stroke-width="14"/><path d="M60 0H176Q150 210 96 400H40Z" fill="${renkler.vurgu}"/><path d="M740 0H624Q650 210 704 400H760Z" fill="${renkler.vurgu}"/><rect y="410" width="800" height="190" fill="#9a6a45"/><rect y="410" width="800" height="12" fill="#b88660"/><path d="M236 500L300 440Q352 428 392 452Q436 428 490 440L552 500Q474 484 394 512Q316 484 236 500Z" fill="#fffaf0"/><path d="M392 452L394 512" stroke="#d8c9ae" stroke-width="4"/><path d="M290 470q40 -10 74 2M276 484q46 -10 86 3M424 472q38 -12 72 -2M428 487q44 -12 84 -3" stroke="#b9a98c" stroke-width="3" fill="none"/><path d="M602 440H682V474Q682 512 642 512T602 474Z" fill="${renkler.zemin}"/><path d="M682 450q26 0 20 22t-26 16" fill="none" stroke="${renkler.zemin}" stroke-width="9"/><ellipse cx="642" cy="441" rx="40" ry="8" fill="#54331f"/><path d="M630 424q-9 -12 0 -24t0 -22M654 424q-9 -12 0 -24t0 -22" fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="5" stroke-linecap="round"/>`;
  },
  (no) => {
    // The cut of 400 by 300 has the proportions of the canvas, so the scene is simply doubled in
    // size.
    const ciz = sahneler[(['deniz', 'dag', 'ev', 'cicek'] as const)[no % 4] ?? 'deniz'];
    return yerlestir([0, 0, 800, 600], '0 100 400 300', ciz(renkTakimi(no * 3 + 1), no, ''));
  },
];

/** What readers photograph: shelves, a table by the window, the view. */
export const gonderiResmi = (no: number) =>
  svg(800, 600, fotograflar[no % fotograflar.length]?.(no) ?? '');

/** The wide picture behind a reader's profile. */
export function kapakResmi(no: number) {
  // The strip of 400 by 150 has the same shape as 960 by 360, a scale of 2.4 both ways.
  const ciz = sahneler[(['deniz', 'dag', 'sehir', 'desen'] as const)[no % 4] ?? 'deniz'];
  return svg(
    960,
    360,
    yerlestir([0, 0, 960, 360], '0 108 400 150', ciz(renkTakimi(no + 4), no, '')),
  );
}

/**
 * A fixed banner with the text on the left and the scene from x 400 on. The title starts at 36 and
 * is fitted to a width of 350, so it ends by 386, short of the picture.
 */
export function afis() {
  const renkler = renkTakimi(7);
  return svg(
    640,
    200,
    `<rect width="640" height="200" fill="${renkler.koyu}"/>${yerlestir([400, 0, 240, 200], '0 120 400 280', sahneler.deniz(renkler, 3, ''))}${satirlariYaz(sigdir('Bir bölüm daha', 350, 90, [46]), { x: 36, y: 78, renk: renkler.kagit, hiza: 'start', ek: 'font-weight="700"' })}${satirlariYaz({ punto: 24, satirlar: ['Okuma haftası başladı'] }, { x: 36, y: 132, renk: renkler.vurgu, hiza: 'start' })}`,
  );
}

/**
 * Takes no number, so it is the same grey figure for everybody.
 */
export const kisiResmi = () =>
  svg(
    200,
    200,
    '<rect width="200" height="200" fill="#d8dde3"/><circle cx="100" cy="80" r="36" fill="#fff"/><path d="M30 200Q34 130 100 130T170 200Z" fill="#fff"/>',
  );

export const resimYok = () =>
  svg(
    200,
    200,
    '<rect width="200" height="200" fill="#e3e5e8"/><path d="M100 74C86 62 66 62 54 66V134C68 130 86 132 100 142C114 132 132 130 146 134V66C134 62 114 62 100 74Z" fill="#fff"/><path d="M100 74V142" stroke="#d2d6db" stroke-width="4"/>',
  );

/**
 * The mark spans x 5 to 19 and y 3 to 21. The square logo's viewBox leaves a margin of 2 around
 * it, and in the wide logo the scaled mark ends near x 62, before the name at 70. A new path has
 * to keep these bounds.
 */
const damga = (renk: string) =>
  `<path fill="${renk}" d="M5 3h5v13h9v5H5V3zm8 0h6v10l-3-2.3L13 13V3z"/>`;

/** The square mark, or the name in full beside it. */
export const logo = (renk: string, kareMi: boolean) =>
  kareMi
    ? `<svg xmlns="http://www.w3.org/2000/svg" viewBox="3 1 18 22">${damga(renk)}</svg>`
    : `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 34"><g transform="translate(37 1) scale(1.3)">${damga(renk)}</g><text x="70" y="27" font-family="Inter, Helvetica, Arial, sans-serif" font-size="29" font-weight="700" fill="${renk}">Lirevo</text></svg>`;
