/*
 * Draws cover scenes as SVG markup from a colour set, a seed and a text. Each scene function
 * returns bare shapes without an svg element around them, and the table at the end hands the
 * functions out by scene name. Shapes are written back to front, because later SVG elements cover
 * earlier ones. Scenes that vary freely take their numbers from one zar generator in a fixed
 * order, so a seed repeats its picture, and an added r() call shifts every value drawn after it.
 */
import type { Sahne } from '../books/ornekKitaplar';
import { type Renkler, SERIF, tekrarla, zar } from './svg';

// Every scene fills a box of 400 by 400 and has its weight in the lower half.

type Ciz = (renkler: Renkler, tohum: number, harf: string) => string;

/**
 * Seven pairs of crest and trough, 80 units each, make a band 560 wide from -80 + kayma. It covers
 * the box while kayma stays between -80 and 80; beyond that a bare edge shows.
 */
const dalga = (y: number, boy: number, renk: string, kayma: number) =>
  `<path d="M${-80 + kayma} ${y}${'q20 -14 40 0t40 0'.repeat(7)}V400H-80Z" fill="${renk}" transform="translate(0 ${boy})"/>`;

const deniz: Ciz = ({ zemin, koyu, vurgu, kagit }, tohum) => {
  const r = zar(tohum);
  // From 110 to 260, so the hull, reaching 46 to the left and 50 to the right, stays inside the
  // box.
  const gemiX = 110 + r() * 150;
  const gunesX = 90 + r() * 220;
  // The radius runs from 58 to 82 around y 196, so the sun's foot lies at 254 to 278. The first
  // wave, at about 252, is drawn later and hides that foot along with the bottom of the hull.
  return `<rect width="400" height="400" fill="${zemin}"/><circle cx="${gunesX}" cy="196" r="${58 + r() * 24}" fill="${vurgu}"/>
<g transform="translate(${gemiX} 186)"><path d="M-46 44H50L36 68H-32Z" fill="${koyu}"/><path d="M2 -52V44" stroke="${koyu}" stroke-width="5"/><path d="M8 -46Q46 -8 44 34H8Z" fill="${kagit}"/><path d="M-4 -30Q-36 6 -38 34H-4Z" fill="${kagit}" fill-opacity=".8"/></g>
${dalga(252, 0, koyu, 0)}<g opacity=".55">${dalga(284, 0, zemin, -24)}</g>${dalga(316, 0, koyu, -8)}<g opacity=".4">${dalga(350, 0, zemin, -34)}</g>`;
};

const dag: Ciz = ({ zemin, koyu, vurgu, kagit }, tohum) => {
  const r = zar(tohum);
  // The sun stands at 400 - tepe, the mirror place of the peak: a peak at 120 puts the sun at 280.
  const tepe = 110 + r() * 170;
  const kus = (x: number, y: number) =>
    `<path d="M${x} ${y}q8 -9 15 0q8 -9 15 0" fill="none" stroke="${koyu}" stroke-width="3" stroke-linecap="round"/>`;
  // Template parts run from left to right, so both birds take their numbers before the trees do.
  // The seven trees stand 58 apart with up to 24 of shift, and each triangle ends at y 352
  // whatever its height.
  return `<rect width="400" height="400" fill="${zemin}"/><circle cx="${400 - tepe}" cy="150" r="44" fill="${vurgu}"/>${kus(60 + r() * 60, 96)}${kus(110 + r() * 60, 122)}
<path d="M-20 330L${tepe} 128L420 340V400H-20Z" fill="${koyu}" fill-opacity=".55"/><path d="M${tepe} 128L${tepe - 42} 170L${tepe - 16} 164L${tepe + 2} 182L${tepe + 20} 162L${tepe + 48} 172Z" fill="${kagit}"/>
<path d="M-20 300Q70 236 170 300T420 276V400H-20Z" fill="${koyu}" fill-opacity=".8"/><path d="M-20 350Q120 296 240 346T420 330V400H-20Z" fill="${koyu}"/>
${tekrarla(7, (no) => {
  const x = 18 + no * 58 + r() * 24;
  const h = 26 + r() * 26;
  return `<path d="M${x} ${352 - h}l${h * 0.34} ${h}h${-h * 0.68}Z" fill="${koyu}"/>`;
})}`;
};

const sehir: Ciz = ({ zemin, koyu, vurgu, kagit }, tohum) => {
  const r = zar(tohum);
  let x = -10;
  let evler = '';
  // Houses are 46 to 80 wide and start at -10, so six to nine of them fill the row and the last
  // one runs past the right edge.
  while (x < 400) {
    const w = 46 + r() * 34;
    const h = 90 + r() * 110;
    const y = 400 - h;
    const cati = r() > 0.5 ? `<path d="M${x} ${y}l${w / 2} -26l${w / 2} 26Z" fill="${koyu}"/>` : '';
    // Two columns by three rows: no % 2 gives the column and half of no, rounded down, the row.
    // Window 5 is thus in the right column, 64 below the first row. On low houses the last row
    // runs out of the box.
    const pencereler = tekrarla(6, (no) => {
      const yandi = r() > 0.55;
      return `<rect x="${x + 11 + (no % 2) * (w / 2 - 4)}" y="${y + 18 + Math.floor(no / 2) * 32}" width="10" height="16" rx="5" fill="${yandi ? vurgu : kagit}" fill-opacity="${yandi ? 1 : 0.16}"/>`;
    });
    // The extra unit of width lets neighbours overlap, which hides the hairline that could show
    // between two edges.
    evler += `${cati}<rect x="${x}" y="${y}" width="${w + 1}" height="${h}" fill="${koyu}" fill-opacity="${0.82 + r() * 0.18}"/>${pencereler}`;
    x += w;
  }
  // Drawn after the houses, so its value also depends on how many of them the row needed.
  const kubbe = 90 + r() * 180;
  // The dome and its two towers come before the houses in the markup and are half transparent, so
  // they read as a skyline behind them.
  return `<rect width="400" height="400" fill="${zemin}"/><circle cx="${kubbe + 60}" cy="140" r="40" fill="${kagit}" fill-opacity=".9"/>
<g fill="${koyu}" fill-opacity=".5"><path d="M${kubbe - 60} 270a60 56 0 0 1 120 0V400h-120Z"/><path d="M${kubbe - 2} 196h4v24h-4Z"/><path d="M${kubbe + 74} 150l7 -30l7 30V400h-14Z"/><path d="M${kubbe - 88} 150l7 -30l7 30V400h-14Z"/></g>${evler}`;
};

const gece: Ciz = ({ zemin, koyu, vurgu, kagit }, tohum) => {
  const r = zar(tohum);
  const ay = 110 + r() * 180;
  const ev = 90 + r() * 200;
  // Each star takes four numbers, and rounding them keeps the markup of 34 stars short.
  const yildizlar = tekrarla(
    34,
    () =>
      `<circle cx="${(r() * 400).toFixed(0)}" cy="${(r() * 250).toFixed(0)}" r="${(0.9 + r() * 2).toFixed(1)}" fill="${kagit}" fill-opacity="${(0.4 + r() * 0.6).toFixed(1)}"/>`,
  );
  // The crescent is a full moon partly covered by a smaller disc in the sky colour, set 24 to the
  // right and 14 up. That disc must keep the fill of the background.
  return `<rect width="400" height="400" fill="${koyu}"/>${yildizlar}<circle cx="${ay}" cy="150" r="52" fill="${vurgu}"/><circle cx="${ay + 24}" cy="136" r="46" fill="${koyu}"/>
<path d="M-20 320Q90 252 210 312T420 290V400H-20Z" fill="${zemin}"/>
<g transform="translate(${ev} 286)"><path d="M-26 0L0 -24L26 0V36H-26Z" fill="${koyu}"/><rect x="-7" y="4" width="14" height="16" fill="${vurgu}"/><path d="M10 -34h8v20h-8Z" fill="${koyu}"/></g>
<path d="M-20 362Q140 312 260 356T420 340V400H-20Z" fill="${koyu}" fill-opacity=".85"/>`;
};

const cicek: Ciz = ({ zemin, koyu, vurgu, kagit }, tohum) => {
  const r = zar(tohum);
  const bas = (x: number, y: number, b: number, renk: string) => {
    // Gives 5, 6 or 7 petals. Inside this function the name hides the leaf function yaprak
    // declared below.
    const yaprak = 5 + Math.floor(r() * 3);
    // Petals are drawn upwards from the centre and turned about it in equal steps, 72 degrees for
    // five petals. Their tips reach 1.22 times b.
    return `<g transform="translate(${x} ${y})">${tekrarla(yaprak, (no) => `<ellipse cx="0" cy="${-b * 0.62}" rx="${b * 0.36}" ry="${b * 0.6}" fill="${renk}" transform="rotate(${(no * 360) / yaprak})"/>`)}<circle r="${b * 0.3}" fill="${koyu}"/><circle r="${b * 0.14}" fill="${renk}"/></g>`;
  };
  const sap = (x: number, y: number, yon: number) =>
    `<path d="M200 420Q${200 + yon * 20} ${(y + 420) / 2} ${x} ${y}" fill="none" stroke="${koyu}" stroke-width="6" stroke-linecap="round"/>`;
  // The leaf's base lies at 0,0, so the rotation turns it about the point where it meets the stem.
  const yaprak = (x: number, y: number, aci: number) =>
    `<path d="M0 0Q26 -30 62 0Q26 24 0 0Z" fill="${koyu}" transform="translate(${x} ${y}) rotate(${aci})"/>`;
  const sol = 92 + r() * 26;
  const sag = 282 + r() * 30;
  // Stems come first, then leaves, then heads, so that each head covers the end of its stem.
  return `<rect width="400" height="400" fill="${zemin}"/>${sap(sol, 210, -1)}${sap(200, 130, 0)}${sap(sag, 190, 1)}${sap(144, 300, -1)}${sap(262, 306, 1)}
${yaprak(198, 336, -28)}${yaprak(200, 300, 206)}${yaprak(204, 250, -40)}${yaprak(196, 216, 216)}${yaprak(168, 372, 200)}${yaprak(236, 376, -16)}
${bas(200, 126, 62, kagit)}${bas(sol, 208, 48, vurgu)}${bas(sag, 188, 52, vurgu)}${bas(140, 296, 30, kagit)}${bas(266, 302, 32, kagit)}`;
};

const desen: Ciz = ({ zemin, koyu, vurgu, kagit }, tohum) => {
  const adim = tohum % 2 ? 100 : 80;
  // Half the side of the largest square. Its turned corners reach about 1.41 times as far, 50.9
  // for a step of 100, so neighbouring stars just touch.
  const b = adim * 0.36;
  const kare = (boy: number, renk: string, ek = '') =>
    `<rect x="${-boy}" y="${-boy}" width="${boy * 2}" height="${boy * 2}" fill="${renk}" ${ek}/>`;
  // Two squares about the same centre, one turned by 45 degrees, make a star with eight points.
  const yildiz = (boy: number, renk: string) =>
    kare(boy, renk) + kare(boy, renk, 'transform="rotate(45)"');
  const hucre = yildiz(b, kagit) + yildiz(b * 0.8, koyu) + yildiz(b * 0.5, vurgu);
  const baklava = `<rect x="-9" y="-9" width="18" height="18" fill="${vurgu}" transform="rotate(45)"/>`;
  // One more than fits, because cells are centred on the grid points: a step of 80 gives 6, with
  // centres from 0 to 400, and the last ones are cut by the edge.
  const kac = Math.ceil(400 / adim) + 1;
  return `<rect width="400" height="400" fill="${zemin}"/>${tekrarla(kac * kac, (no) => {
    const x = (no % kac) * adim;
    const y = Math.floor(no / kac) * adim;
    return `<g transform="translate(${x} ${y})">${hucre}</g><g transform="translate(${x + adim / 2} ${y + adim / 2})">${baklava}</g>`;
  })}`;
};

/**
 * Every third ring gets the accent: seed 7 picks rings 1, 4 and 7. The disc of radius 118 hides
 * the three innermost rings, so six remain visible behind the text.
 */
const harf: Ciz = ({ zemin, koyu, vurgu, kagit }, tohum, ilk) =>
  `<rect width="400" height="400" fill="${zemin}"/>${tekrarla(9, (no) => `<circle cx="200" cy="210" r="${46 + no * 30}" fill="none" stroke="${no % 3 === tohum % 3 ? vurgu : koyu}" stroke-width="${no % 3 === tohum % 3 ? 5 : 2}" stroke-opacity=".6"/>`)}<circle cx="200" cy="210" r="118" fill="${koyu}"/><text x="200" y="276" font-family="${SERIF}" font-size="190" font-weight="700" text-anchor="middle" fill="${kagit}">${ilk}</text>`;

const ev: Ciz = ({ zemin, koyu, vurgu, kagit }, tohum) => {
  const r = zar(tohum);
  const agac = (x: number, b: number) =>
    `<path d="M${x - 4} 348h8v-${b}h-8Z" fill="${koyu}"/><ellipse cx="${x}" cy="${340 - b}" rx="${b * 0.5}" ry="${b * 0.7}" fill="${koyu}" fill-opacity=".75"/>`;
  const pencere = (x: number, y: number, acik: boolean) =>
    `<path d="M${x} ${y + 14}a12 14 0 0 1 24 0v24h-24Z" fill="${acik ? vurgu : koyu}"/><path d="M${x + 12} ${y}v38M${x} ${y + 20}h24" stroke="${kagit}" stroke-width="2"/>`;
  // Picks the one lit window: 0 and 1 are the upper pair, 2 the round one in the gable, 3 the
  // lower left. The lower right stays dark.
  const acik = Math.floor(r() * 4);
  return `<rect width="400" height="400" fill="${zemin}"/><circle cx="${70 + r() * 50}" cy="130" r="30" fill="${vurgu}"/>${agac(66, 62 + r() * 30)}${agac(340, 70 + r() * 30)}${agac(376, 50)}
<path d="M112 206H288V350H112Z" fill="${kagit}"/><path d="M92 210L200 128L308 210Z" fill="${koyu}"/><path d="M246 130h20v42l-20 -16Z" fill="${koyu}"/>${pencere(130, 226, acik === 0)}${pencere(246, 226, acik === 1)}<circle cx="200" cy="180" r="13" fill="${acik === 2 ? vurgu : kagit}"/>${pencere(130, 288, acik === 3)}${pencere(246, 288, false)}
<path d="M182 350v-54a18 20 0 0 1 36 0v54Z" fill="${vurgu}"/><circle cx="210" cy="318" r="2.6" fill="${koyu}"/><path d="M-20 350Q200 332 420 350V400H-20Z" fill="${koyu}"/><path d="M186 348h28l22 52h-72Z" fill="${kagit}" fill-opacity=".5"/>`;
};

/**
 * The Record type makes the compiler ask for a drawing for each Sahne, so a new scene name needs
 * an entry here.
 */
export const sahneler: Record<Sahne, Ciz> = { deniz, dag, sehir, gece, cicek, desen, harf, ev };
