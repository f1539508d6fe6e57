import { StyleSheet } from 'react-native';
import { consoleError } from '../app/consoleError';
import { consoleLog } from '../app/consoleLog';
import { derlemeBilgileri } from '../app/derlemeBilgileri';
import { platformBilgileri } from '../app/platformBilgileri';
import { type Bp, bp_up } from './bp';
import { getStyleStyles } from './getStyleStyles';
import type { Stil, StilTablosu } from './stilTuru';
import type { Tema } from './tema';
import { uiKapakOlcusu } from './uiKapakOlcusu';
import { ustMenuConfig } from './ustMenuConfig';

export type PointerEvents = 'auto' | 'box-none' | 'box-only' | 'none';

export type StilSonucu = {
  /** The normal styles, the important ones, the caller's own. */
  style: unknown;
  hidden: boolean;
  pointerEvents: PointerEvents | undefined;
};

type Giris = { sonuc: StilSonucu; harita: Map<string, Giris>; ad: string; lastUsed: number };

/** What a view reads of its surroundings; absent where its classes don't ask. */
export type OrtamDegerleri = {
  bp?: Bp;
  tema?: Tema;
  orta?: number;
  ust: number;
  alt: number;
  genislik?: number;
  yukseklik?: number;
};

/** The same surroundings are the same record, with the results found in them by pressed and focused state. */
export type Ortam = OrtamDegerleri & { sonuclar: Map<string, Giris>[] };

const EN_FAZLA = 500;
const KALAN = 400;
const ORTAM_SINIRI = 100;

const girisler = new Set<Giris>();
let ortamlar: Ortam[] = [];
let saat = 0;

const aynisiMi = (a: OrtamDegerleri, b: OrtamDegerleri) =>
  a.bp === b.bp &&
  a.tema === b.tema &&
  a.orta === b.orta &&
  a.ust === b.ust &&
  a.alt === b.alt &&
  a.genislik === b.genislik &&
  a.yukseklik === b.yukseklik;

export function ortamBul(degerler: OrtamDegerleri): Ortam {
  const eski = ortamlar.find((ortam) => aynisiMi(ortam, degerler));
  if (eski) return eski;
  const yeni = { ...degerler, sonuclar: [new Map(), new Map(), new Map(), new Map()] };
  ortamlar = [yeni, ...ortamlar].slice(0, ORTAM_SINIRI);
  return yeni;
}

export function clearStyleCache() {
  girisler.clear();
  ortamlar = [];
}

function yerAc() {
  if (girisler.size <= EN_FAZLA) return;
  const eskiler = [...girisler].sort((a, b) => a.lastUsed - b.lastUsed);
  for (const giris of eskiler.slice(0, girisler.size - KALAN)) {
    girisler.delete(giris);
    giris.harita.delete(giris.ad);
  }
}

/** The style of a class string. Seen before, it costs one look-up and gives the same record. */
export function stilBul(classlar: string, ortam: Ortam, active: boolean, focus: boolean) {
  const harita = ortam.sonuclar[(active ? 1 : 0) + (focus ? 2 : 0)] as Map<string, Giris>;
  const eski = harita.get(classlar);
  if (eski) {
    eski.lastUsed = ++saat;
    return eski.sonuc;
  }
  yerAc();
  const sonuc = classlariCoz(classlar, ortam, active, focus);
  const giris = { sonuc, harita, ad: classlar, lastUsed: ++saat };
  harita.set(classlar, giris);
  girisler.add(giris);
  return sonuc;
}

const kayitlilar = new Map<string, Stil>();

/** Registers a class with the toolkit when it is first used: the sheet has more than a thousand. */
function sayfadanAl(ad: string): Stil | undefined {
  const kayitli = kayitlilar.get(ad);
  if (kayitli) return kayitli;
  const stil = Object.hasOwn(getStyleStyles, ad) ? getStyleStyles[ad] : undefined;
  if (!stil) return undefined;
  const yeni = StyleSheet.create<StilTablosu>({ ad: stil }).ad as Stil;
  kayitlilar.set(ad, yeni);
  return yeni;
}

const pencereSiniflari: [onEk: string, alan: string, yuzdeler: number[]][] = [
  ['w', 'width', [100, 75]],
  ['max-w', 'maxWidth', [90, 30, 40]],
  ['h', 'height', [100, 25, 50, 75, 80]],
  ['min-h', 'minHeight', [100, 60, 75, 90]],
  ['max-h', 'maxHeight', [60, 70, 75]],
];

type Dinamik = (ortam: Ortam) => Stil | undefined;

const payla = (deger: number | undefined, pay: number) => deger && deger * pay;
const alanla =
  (alan: string, hesapla: (ortam: Ortam) => number | undefined): Dinamik =>
  (ortam) => {
    const deger = hesapla(ortam);
    // A view that doesn't read the window has no value for it.
    return deger === undefined ? undefined : { [alan]: deger };
  };

const ustsuz = ({ yukseklik }: Ortam) => yukseklik && yukseklik - ustMenuConfig.yukseklikTahmini;

const dinamikler = new Map<string, Dinamik>([
  ...pencereSiniflari.flatMap(([onEk, alan, yuzdeler]) =>
    yuzdeler.map((yuzde): [string, Dinamik] => {
      const ende = onEk.endsWith('w');
      const olcu = ({ genislik, yukseklik }: Ortam) => (ende ? genislik : yukseklik);
      return [
        `${onEk}-${yuzde}${ende ? 'vw' : 'vh'}`,
        alanla(alan, (ortam) => payla(olcu(ortam), yuzde / 100)),
      ];
    }),
  ),
  ['h-100vh-eksi-ust-yukseklik', alanla('height', ustsuz)],
  ['min-h-100vh-eksi-ust-yukseklik', alanla('minHeight', ustsuz)],
  ['orta-width', alanla('width', ({ orta }) => orta)],
  ['orta-width-kucuk', alanla('width', ({ orta }) => payla(orta, 0.8))],
  ['h-kapak-resmi', alanla('height', ({ orta }) => payla(orta, uiKapakOlcusu))],
  ['container', () => sayfadanAl('w-full')],
  ['pt-safe', alanla('paddingTop', ({ ust }) => ust)],
  ['pt-safe-or-2', alanla('paddingTop', ({ ust }) => Math.max(ust, 8))],
  ['pb-safe', alanla('paddingBottom', ({ alt }) => alt)],
  ['pb-safe-or-2', alanla('paddingBottom', ({ alt }) => Math.max(alt, 8))],
  ['pb-safe-xl', alanla('paddingBottom', ({ alt }) => alt + 16)],
  ['top-safe', alanla('top', ({ ust }) => ust)],
]);

const pointerEventler = new Map<string, PointerEvents>(
  (['auto', 'box-none', 'box-only', 'none'] as const).map((ad) => [`pointer-events-${ad}`, ad]),
);

// Known names that mean something on the web site only.
const etkisizler = new Set([
  'bg-gradient-rewind',
  'bg-gradient-yillik-foto',
  'web-linear-top-to-bottom-shadow',
  'web-backdrop-filter',
  'dr',
  'resize-none',
  'cursor',
  'cursor-default',
  'cursor-text',
  'cursor-disabled',
  'no-context-menu',
  'gece',
  'gunduz',
  'renkli',
  'logo',
  'logo-splash',
  'inline-block',
  'placeholder-silik',
  'ck-content',
  'bg-blur',
  ...['width', 'height', 'opacity', 'all', 'transform', 'background-color', 'border', 'color'].map(
    (ad) => `transition-${ad}`,
  ),
  ...['0_2s', '0_3s', '0_5s', '1s', '2s'].map((sure) => `transition-${sure}`),
  ...['in', 'out', 'in-out'].map((ad) => `transition-timing-ease-${ad}`),
  ...[1, 2, 3, 4, 5, 6, 7].map((n) => `satirSayisi-${n}`),
]);

const genisler = ['xl', 'lg', 'md', 'sm', 'xs'] as const;

/** What a token means here and now; empty when it doesn't apply. */
function tokenAdi(token: string, bp: Bp | undefined, active: boolean, focus: boolean): string {
  // Most tokens have neither prefix nor mark.
  if (!token.includes(':') && !token.includes('__i')) return token;
  if (token.includes('hover:') || token.includes('focusHover:') || token.includes('web:'))
    return '';
  const { iosP, androidP } = platformBilgileri;
  const kosullar = [
    ['ios:', iosP],
    ['android:', androidP],
    ['native:', true],
    ['active:', active],
    ['focus:', focus],
  ] as const;
  let ad = token;
  for (const [onEk, gecerli] of kosullar) {
    if (!ad.includes(onEk)) continue;
    if (!gecerli) return '';
    ad = ad.replace(onEk, '');
  }
  for (const genis of genisler) {
    if (!ad.startsWith(`${genis}-:`)) continue;
    ad = bp && bp_up(genis, bp) ? '' : ad.slice(genis.length + 2);
  }
  for (const genis of genisler) {
    if (!ad.startsWith(`${genis}:`)) continue;
    ad = bp && bp_up(genis, bp) ? ad.slice(genis.length + 1) : '';
  }
  return ad.replace('__i', '');
}

const hataIsareti = () => ['bg-kirmizi', 'absolute', 'left', 'top'].map(sayfadanAl);

function classlariCoz(classlar: string, ortam: Ortam, active: boolean, focus: boolean): StilSonucu {
  const normal: (Stil | undefined)[] = [];
  const onemli: (Stil | undefined)[] = [];
  let hidden = false;
  let pointerEvents: PointerEvents | undefined;

  for (const token of classlar.split(/\s+/)) {
    const ad = tokenAdi(token, ortam.bp, active, focus);
    if (!ad) continue;
    const isaretliMi = token.includes('__i');

    const pointer = pointerEventler.get(ad);
    const dinamik = dinamikler.get(ad);
    if (ad === 'hidden') hidden = true;
    else if (pointer) pointerEvents = pointer;
    else if (dinamik) (isaretliMi ? onemli : normal).push(dinamik(ortam));
    else if (!etkisizler.has(ad)) {
      const geceAdi = `gece:${ad}`;
      const geceliMi = Object.hasOwn(getStyleStyles, geceAdi);
      if (geceliMi && !ortam.tema && derlemeBilgileri.beta) {
        onemli.push(...hataIsareti());
        consoleError(`mevcutTema tema bulunamadı. ${geceAdi}, className: ${classlar}`);
      }
      const stil = sayfadanAl(geceliMi && ortam.tema === 'gece' ? geceAdi : ad);
      if (stil) {
        const onemliMi = isaretliMi || token.includes('active:') || token.includes('focus:');
        (onemliMi ? onemli : normal).push(stil);
      } else if (derlemeBilgileri.beta) {
        onemli.push(...hataIsareti());
        consoleLog(`❌❌❌${ad} - ${token} bulunamadı, className: ${classlar}`);
      }
    }
  }
  return { style: [normal, onemli, undefined], hidden, pointerEvents };
}
