/*
 * Turns a tree of views into boxes, in the manner of flexbox. Control goes round in a circle: olc
 * looks in its memory, olcDogrudan lays out one container, and cocukOlc settles each child's
 * limits and calls olc again, until text or an empty view ends it. Absolute children wait for
 * serbest, which needs their parent's finished size. yerlestir starts this at the roots and
 * flattens the result into a map. Results are remembered per node object, so a node must not
 * change once it has been measured.
 */
import { type Dugum, metinMi, yazisi } from './Dugum';
import { EKRAN, pencereMi } from './ekran';

// Boxes as phones lay them out, near enough for lists, pages and sheets: one flexible line after another.
// Phones themselves use Yoga; text is measured by its length.

type Sinir = { deger: number; kesinMi: boolean } | undefined;
/**
 * x and y count from the outer corner of the parent, with its border and padding included.
 */
type Yer = { dugum: Dugum; x: number; y: number; sonuc: Sonuc };
/**
 * Shared through the memory of olc, so it must not be changed after it is returned.
 */
type Sonuc = { en: number; boy: number; cocuklar: Yer[]; satirlar?: number };
export type Kutu = { x: number; y: number; en: number; boy: number; satirlar?: number };

/**
 * A size the view must take. The other kind, enCok, is a size it may fill, and undefined means no
 * limit. Negative sizes become 0 in both.
 */
const kesin = (deger: number): Sinir => ({ deger: Math.max(0, deger), kesinMi: true });
const enCok = (deger: number): Sinir => ({ deger: Math.max(0, deger), kesinMi: false });
const azalt = (sinir: Sinir, fark: number): Sinir =>
  sinir && { ...sinir, deger: Math.max(0, sinir.deger - fark) };

/**
 * Numbers pass as they are, and '50%' of 390 gives 195. A percentage without a known whole, or a
 * word like 'auto', gives undefined, which callers treat as not set.
 */
function uzunluk(deger: unknown, butun?: number): number | undefined {
  if (typeof deger === 'number') return deger;
  if (typeof deger !== 'string' || !deger.endsWith('%') || butun === undefined) return undefined;
  return (Number.parseFloat(deger) / 100) * butun;
}

/**
 * Start is read as left and End as right, so layout runs from left to right.
 */
const KENARLAR = { Left: 'Start', Right: 'End', Top: '', Bottom: '' } as const;
type Kenar = keyof typeof KENARLAR;

/**
 * The most specific property wins: marginStart, marginLeft, marginHorizontal, then margin. A 0
 * counts as set and ends the search.
 */
function kenar(d: Dugum, tur: 'margin' | 'padding', yon: Kenar, butun?: number) {
  const o = d.ozellikler;
  const yatayMi = yon === 'Left' || yon === 'Right';
  const deger =
    (yatayMi ? o[tur + KENARLAR[yon]] : undefined) ??
    o[tur + yon] ??
    o[tur + (yatayMi ? 'Horizontal' : 'Vertical')] ??
    o[tur];
  return deger === 'auto' ? 'auto' : (uzunluk(deger, butun) ?? 0);
}
/**
 * Automatic margins count as 0 in sums; they get their share of the free space when the line is
 * placed.
 */
const sayi = (deger: number | 'auto') => (deger === 'auto' ? 0 : deger);
const bosluk = (d: Dugum, yon: Kenar, butun?: number) =>
  sayi(kenar(d, 'padding', yon, butun)) +
  Number(d.ozellikler[`border${yon}Width`] ?? d.ozellikler.borderWidth ?? 0);

/**
 * The minimum is applied last and so beats the maximum: 50 with a maximum of 40 and a minimum of
 * 60 gives 60.
 */
const sikistir = (d: Dugum, ad: 'Width' | 'Height', deger: number, butun?: number) =>
  Math.max(
    uzunluk(d.ozellikler[`min${ad}`], butun) ?? 0,
    Math.min(uzunluk(d.ozellikler[`max${ad}`], butun) ?? Number.POSITIVE_INFINITY, deger),
  );

function metniOlc(d: Dugum, en: Sinir, boy: Sinir): Sonuc {
  const o = d.ozellikler;
  const punto = Number(o.fontSize ?? 14);
  const satirBoyu = Number(o.lineHeight ?? punto * 1.2);
  const parcalar = (yazisi(d) || String(o.text ?? o.value ?? '')).split('\n');
  // A character is taken to be 0.52 of the font size wide: 10 characters at 14 make 72.8, rounded
  // up to 73.
  const enler = parcalar.map((parca) => Math.ceil(parca.length * punto * 0.52));
  const sinir = en?.deger ?? Number.POSITIVE_INFINITY;
  // Counts lines by width alone, not by words: 73 in a limit of 50 takes 2. An empty part still
  // has one line, and a limit under 1 is raised to 1 so that nothing is divided by 0.
  const hepsi = enler.reduce((n, uzun) => n + Math.max(1, Math.ceil(uzun / Math.max(1, sinir))), 0);
  // A missing numberOfLines, or 0, means no limit.
  const satirlar = Math.min(hepsi, Number(o.numberOfLines) || hepsi);
  return {
    en: en?.kesinMi ? en.deger : Math.min(sinir, Math.max(...enler)),
    boy: boy?.kesinMi ? boy.deger : Math.min(boy?.deger ?? 1e9, satirlar * satirBoyu),
    cocuklar: [],
    satirlar,
  };
}

/**
 * Names the main and the cross axis, so that olcDogrudan is written once for rows and columns.
 */
type Yonler = {
  ana: 'en' | 'boy';
  capraz: 'en' | 'boy';
  anaBas: Kenar;
  anaSon: Kenar;
  caprazBas: Kenar;
  caprazSon: Kenar;
};
/**
 * Recognised by identity in y === SATIR, so pass this object itself, not a copy.
 */
const SATIR: Yonler = {
  ana: 'en',
  capraz: 'boy',
  anaBas: 'Left',
  anaSon: 'Right',
  caprazBas: 'Top',
  caprazSon: 'Bottom',
};
const SUTUN: Yonler = {
  ana: 'boy',
  capraz: 'en',
  anaBas: 'Top',
  anaSon: 'Bottom',
  caprazBas: 'Left',
  caprazSon: 'Right',
};
const AD = { en: 'Width', boy: 'Height' } as const;
const STIL = { en: 'width', boy: 'height' } as const;

/**
 * A container may measure the same child several times, and without this memory the work would
 * multiply at each level of the tree. Entries go away with their node.
 */
const bellek = new WeakMap<Dugum, Map<string, Sonuc>>();

/** A view's size and its children's places, under what its parent leaves it. */
function olc(d: Dugum, en: Sinir, boy: Sinir): Sonuc {
  // The limits are the whole key: an exact width of 390 without a height limit gives "390true
  // undefinedundefined".
  const anahtar = `${en?.deger}${en?.kesinMi} ${boy?.deger}${boy?.kesinMi}`;
  const hazirlar = bellek.get(d) ?? new Map<string, Sonuc>();
  bellek.set(d, hazirlar);
  const sonuc = hazirlar.get(anahtar) ?? olcDogrudan(d, en, boy);
  hazirlar.set(anahtar, sonuc);
  return sonuc;
}

/** A child's size: its own wishes first, then what is left. */
function cocukOlc(d: Dugum, en: Sinir, boy: Sinir, butunEn?: number, butunBoy?: number): Sonuc {
  // A window covers the screen, whatever its parent leaves.
  if (pencereMi(d)) return olc(d, kesin(EKRAN.en), kesin(EKRAN.boy));
  const o = d.ozellikler;
  const oran = Number(o.aspectRatio) || 0;
  // An exact limit beats the child's own width, because the parent has already decided.
  let w = en?.kesinMi ? en.deger : uzunluk(o.width, butunEn);
  let h = boy?.kesinMi ? boy.deger : uzunluk(o.height, butunBoy);
  // Fills in the one side that is missing: a ratio of 2 and a width of 300 give a height of 150.
  if (oran && w !== undefined && h === undefined) h = w / oran;
  else if (oran && h !== undefined && w === undefined) w = h * oran;
  const enSiniri = w === undefined ? en : kesin(sikistir(d, 'Width', w, butunEn));
  const boySiniri = h === undefined ? boy : kesin(sikistir(d, 'Height', h, butunBoy));
  const sonuc = olc(d, enSiniri, boySiniri);
  const dogruEn = sikistir(d, 'Width', sonuc.en, butunEn);
  const dogruBoy = sikistir(d, 'Height', sonuc.boy, butunBoy);
  // When the minimum or maximum changes the result, a second pass lays out the children in the
  // corrected size.
  if (dogruEn === sonuc.en && dogruBoy === sonuc.boy) return sonuc;
  return olc(d, kesin(dogruEn), kesin(dogruBoy));
}

/**
 * Finds each child's base size, breaks the children into lines, shares out what is left on each
 * line, places them, and then settles its own size from the content.
 */
function olcDogrudan(d: Dugum, en: Sinir, boy: Sinir): Sonuc {
  const o = d.ozellikler;
  // Percentages of padding and margin go by the width on all four sides, as in CSS.
  const butun = en?.deger;
  const dolgu = {
    en: bosluk(d, 'Left', butun) + bosluk(d, 'Right', butun),
    boy: bosluk(d, 'Top', butun) + bosluk(d, 'Bottom', butun),
  };
  if (metinMi(d) || /TextInput/.test(d.tur)) {
    const metin = metniOlc(d, azalt(en, dolgu.en), azalt(boy, dolgu.boy));
    return { ...metin, en: metin.en + dolgu.en, boy: metin.boy + dolgu.boy };
  }
  const yon = String(o.flexDirection ?? 'column');
  const y = yon.startsWith('row') ? SATIR : SUTUN;
  const ic = { en: azalt(en, dolgu.en), boy: azalt(boy, dolgu.boy) };
  const icEn = ic.en?.deger;
  // Percentages of height need an exact height; icEn also takes a width that is just a limit.
  const icBoy = ic.boy?.kesinMi ? ic.boy.deger : undefined;
  const bas = { en: bosluk(d, 'Left', butun), boy: bosluk(d, 'Top', butun) };
  const arasi = (ad: string) => uzunluk(o[ad] ?? o.gap) ?? 0;
  const ara = arasi(y === SATIR ? 'columnGap' : 'rowGap');

  // Hidden views get no box at all, so they are missing from the final map too.
  const gorunenler = d.cocuklar.filter(
    (c) => c.ozellikler.display !== 'none' && c.tur !== 'RCTRawText',
  );
  const akan = gorunenler.filter((c) => c.ozellikler.position !== 'absolute');
  const parcalar = akan.map((c) => {
    const p = c.ozellikler;
    const pay = {
      en: sayi(kenar(c, 'margin', 'Left', icEn)) + sayi(kenar(c, 'margin', 'Right', icEn)),
      boy: sayi(kenar(c, 'margin', 'Top', icEn)) + sayi(kenar(c, 'margin', 'Bottom', icEn)),
    };
    const flex = Math.max(0, Number(p.flex) || 0);
    const hiza = String(
      p.alignSelf && p.alignSelf !== 'auto' ? p.alignSelf : (o.alignItems ?? 'stretch'),
    );
    const caprazAd = STIL[y.capraz];
    // Stretching is for children that have neither a cross size of their own nor an aspect ratio.
    const uzarMi =
      hiza === 'stretch' &&
      uzunluk(p[caprazAd], ic[y.capraz]?.deger) === undefined &&
      !p.aspectRatio;
    const caprazSinir = azalt(ic[y.capraz], pay[y.capraz]);
    // A line of several is as high as what stands in it, not as the whole box.
    const doldururMu = uzarMi && caprazSinir?.kesinMi && o.flexWrap !== 'wrap';
    const capraz = caprazSinir && (doldururMu ? caprazSinir : enCok(caprazSinir.deger));
    // Puts the main and cross limits in the order of width and height. The second argument is for
    // stretching, once the line's height is known.
    const olcu = (ana: Sinir, caprazi = capraz) =>
      y === SATIR ? cocukOlc(c, ana, caprazi, icEn, icBoy) : cocukOlc(c, caprazi, ana, icEn, icBoy);
    // The first that is known wins: flexBasis, 0 for a flex child in an exact box, the child's own
    // size, its measured content. Starting from 0 makes two children with flex 1 equally large,
    // whatever they hold.
    const taban =
      uzunluk(p.flexBasis, ic[y.ana]?.deger) ??
      (flex > 0 && ic[y.ana]?.kesinMi ? 0 : undefined) ??
      uzunluk(p[STIL[y.ana]], ic[y.ana]?.deger) ??
      olcu(y === SATIR && icEn !== undefined ? enCok(icEn - pay.en) : undefined)[y.ana];
    // Without flex settings a child neither grows nor shrinks. The base is held to its minimum and
    // maximum here, before lines are broken.
    return {
      c,
      pay,
      hiza,
      uzarMi,
      olcu,
      buyur: Number(p.flexGrow ?? flex),
      kuculur: Number(p.flexShrink ?? (flex > 0 ? 1 : 0)),
      ana: sikistir(c, AD[y.ana], taban, ic[y.ana]?.deger),
      sonuc: undefined as Sonuc | undefined,
    };
  });

  type Parca = (typeof parcalar)[number];
  const anaSinir = ic[y.ana];
  // Margins and gaps count too: three children of 100 with gaps of 10 make 320.
  const toplamAna = (liste: Parca[]) =>
    liste.reduce((n, p) => n + p.ana + p.pay[y.ana], ara * Math.max(0, liste.length - 1));
  const satirlar: Parca[][] = [[]];
  for (const parca of parcalar) {
    const satir = satirlar[satirlar.length - 1] ?? [];
    // The small allowance keeps rounding, as with thirds, from breaking a line that fits.
    const sigmazMi = anaSinir && toplamAna([...satir, parca]) > anaSinir.deger + 0.01;
    // A child wider than the box stays on the line if it is the first there, so no line is left
    // empty before it.
    if (o.flexWrap === 'wrap' && satir.length && sigmazMi) satirlar.push([parca]);
    else satir.push(parca);
  }
  // Turned round after breaking, so each line keeps the children it would have had.
  if (yon.endsWith('reverse')) for (const satir of satirlar) satir.reverse();

  let caprazYer = 0;
  let enUzun = 0;
  const yerler: Yer[] = [];
  const satirArasi = arasi(y === SATIR ? 'rowGap' : 'columnGap');
  for (const satir of satirlar) {
    if (anaSinir) {
      const kalan = anaSinir.deger - toplamAna(satir);
      // Growing goes by buyur, shrinking also by size. Children of 200 and 100 that both shrink by
      // 1 in a box of 240 lose 40 and 20.
      const agirlik = (p: Parca) => (kalan > 0 ? p.buyur : p.kuculur * p.ana);
      const toplam = satir.reduce((n, p) => n + agirlik(p), 0);
      // A box that is merely limited hugs its content, so children grow in an exact one; they
      // shrink in both.
      if (toplam > 0 && (kalan < 0 || anaSinir.kesinMi)) {
        for (const p of satir) {
          p.ana = sikistir(p.c, AD[y.ana], p.ana + (kalan * agirlik(p)) / toplam, anaSinir.deger);
        }
      }
    }
    // Measured again at the final main size, since the height of text depends on its width.
    for (const p of satir) p.sonuc = p.olcu(kesin(p.ana));
    const caprazi = (p: Parca) => (p.sonuc?.[y.capraz] ?? 0) + p.pay[y.capraz];
    // A single line in an exact box takes its whole cross size, which gives center and flex-end
    // room to work.
    const tekKesin = satirlar.length === 1 && ic[y.capraz]?.kesinMi;
    const satirCapraz = tekKesin
      ? (ic[y.capraz]?.deger ?? 0)
      : satir.reduce((n, p) => Math.max(n, caprazi(p)), 0);
    const uzun = toplamAna(satir);
    enUzun = Math.max(enUzun, uzun);

    const bos = anaSinir?.kesinMi ? Math.max(0, anaSinir.deger - uzun) : 0;
    // Automatic margins take the free space before justifyContent does: 'auto' is in neither table
    // below, so both give 0.
    const otomatik = satir.flatMap((p) =>
      [y.anaBas, y.anaSon].filter((k) => kenar(p.c, 'margin', k) === 'auto'),
    ).length;
    const duzen = otomatik ? 'auto' : String(o.justifyContent ?? 'flex-start');
    const n = satir.length;
    // With 90 free and three children, the gaps grow by 45 for space-between, 30 for space-around
    // and 22.5 for space-evenly.
    const aralik =
      {
        'space-between': n > 1 ? bos / (n - 1) : 0,
        'space-around': bos / n,
        'space-evenly': bos / (n + 1),
      }[duzen] ?? 0;
    let yer =
      { center: bos / 2, 'flex-end': bos, 'space-around': aralik / 2, 'space-evenly': aralik }[
        duzen
      ] ?? 0;
    if (yon.endsWith('reverse') && duzen === 'flex-start') yer = bos;
    for (const p of satir) {
      // Has to come before caprazBos, which reads the new size.
      if (p.uzarMi) p.sonuc = p.olcu(kesin(p.ana), kesin(satirCapraz - p.pay[y.capraz]));
      const payi = (k: Kenar) => {
        const deger = kenar(p.c, 'margin', k, icEn);
        // With 60 free and two automatic margins on the line, each gets 30.
        return deger === 'auto' ? bos / otomatik : deger;
      };
      const sonuc = p.sonuc ?? { en: 0, boy: 0, cocuklar: [] };
      const caprazBos = satirCapraz - caprazi(p);
      const kay = { center: caprazBos / 2, 'flex-end': caprazBos }[p.hiza] ?? 0;
      yer += payi(y.anaBas);
      const capraz = caprazYer + kay + sayi(kenar(p.c, 'margin', y.caprazBas, icEn));
      const [x, yy] = y === SATIR ? [yer, capraz] : [capraz, yer];
      yerler.push({ dugum: p.c, x: bas.en + x, y: bas.boy + yy, sonuc });
      yer += p.ana + payi(y.anaSon) + ara + aralik;
    }
    caprazYer += satirCapraz + satirArasi;
  }
  // The loop adds a gap after each line, so the last one is taken off.
  const icerik = { [y.ana]: enUzun, [y.capraz]: caprazYer - satirArasi } as {
    en: number;
    boy: number;
  };
  const boyut = (yonu: 'en' | 'boy', sinir: Sinir) =>
    sinir?.kesinMi ? sinir.deger : Math.min(sinir?.deger ?? 1e9, icerik[yonu] + dolgu[yonu]);
  const sonuc: Sonuc = { en: boyut('en', en), boy: boyut('boy', boy), cocuklar: yerler };
  // Goes into the same array that sonuc already holds, so absolute children come after the flowing
  // ones.
  for (const c of gorunenler) if (!akan.includes(c)) yerler.push(serbest(c, d, sonuc));
  return sonuc;
}

/** A child that is laid out by its distance from the edges. */
function serbest(c: Dugum, ust: Dugum, { en, boy }: { en: number; boy: number }): Yer {
  const o = c.ozellikler;
  // The first name that is set decides, so start beats left; inset stands in for a missing edge.
  const uzak = (butun: number, ...adlar: string[]) => {
    for (const ad of adlar) if (o[ad] != null) return uzunluk(o[ad], butun);
    return uzunluk(o.inset, butun);
  };
  const sol = uzak(en, 'start', 'left');
  const sag = uzak(en, 'end', 'right');
  const ustu = uzak(boy, 'top');
  const alt = uzak(boy, 'bottom');
  const pay = (k: Kenar) => sayi(kenar(c, 'margin', k, en));
  const yatay = pay('Left') + pay('Right');
  const dikey = pay('Top') + pay('Bottom');
  // Two opposite edges fix the size: 20 on the left and 20 on the right of 390 leave exactly 350.
  const arada = (bir: number | undefined, iki: number | undefined, butun: number, payi: number) =>
    bir !== undefined && iki !== undefined ? kesin(butun - bir - iki - payi) : enCok(butun - payi);
  const w = uzunluk(o.width, en);
  const h = uzunluk(o.height, boy);
  const sonuc = cocukOlc(
    c,
    w === undefined ? arada(sol, sag, en, yatay) : kesin(w),
    h === undefined ? arada(ustu, alt, boy, dikey) : kesin(h),
    en,
    boy,
  );
  const satirMi = String(ust.ozellikler.flexDirection ?? 'column').startsWith('row');
  // For a child without edges: justifyContent along the parent's main axis, alignSelf or
  // alignItems across it. Unset values match nothing and leave it at the start.
  const hiza = (yatayMi: boolean) =>
    String(
      satirMi === yatayMi
        ? ust.ozellikler.justifyContent
        : (o.alignSelf ?? ust.ozellikler.alignItems),
    );
  const yer = (
    bir: number | undefined,
    iki: number | undefined,
    bos: number,
    basPay: number,
    nasil: string,
  ) =>
    bir !== undefined
      ? bir + basPay
      : iki !== undefined
        ? bos - iki - basPay
        : basPay + ({ center: bos / 2, 'flex-end': bos }[nasil] ?? 0);
  return {
    dugum: c,
    x: yer(sol, sag, en - sonuc.en, pay('Left'), hiza(true)),
    y: yer(ustu, alt, boy - sonuc.boy, pay('Top'), hiza(false)),
    sonuc,
  };
}

/** Lays out all views of the window. Places are counted from the parent. */
export function yerlestir(kokler: Dugum[]): Map<number, Kutu> {
  const kutular = new Map<number, Kutu>();
  const yaz = ({ dugum, x, y, sonuc }: Yer) => {
    // Keyed by etiket, so two views with the same one would leave just the later box.
    kutular.set(dugum.etiket, { x, y, en: sonuc.en, boy: sonuc.boy, satirlar: sonuc.satirlar });
    sonuc.cocuklar.forEach(yaz);
  };
  // Each root gets the whole screen, from its top left corner.
  for (const dugum of kokler)
    yaz({ dugum, x: 0, y: 0, sonuc: olc(dugum, kesin(EKRAN.en), kesin(EKRAN.boy)) });
  return kutular;
}
