import { type Bp, bp_up } from './bp';
import {
  type DinamikStil,
  dinamikSiniflar,
  etkisizSiniflar,
  type OrtamDegerleri,
} from './dinamikSiniflar';
import type { Stil, StilTablosu } from './stilTuru';

export type PointerEvents = 'auto' | 'box-none' | 'box-only' | 'none';

export type StilSonucu = {
  /** The normal styles, the important ones, the caller's own. */
  style: unknown;
  /** The same as one record, which the toolkit takes much faster than lists in a list. */
  duz: unknown;
  hidden: boolean;
  pointerEvents: PointerEvents | undefined;
};

export type StilMotoruAyarlari = {
  sayfa: StilTablosu;
  iosP: boolean;
  ustMenuYuksekligi: number;
  /** Makes a style known to the toolkit. */
  kaydet: (stil: Stil) => Stil;
  /** Where it is given, mistakes in class strings are painted red and written here. */
  konsol?: Pick<Console, 'log' | 'error'>;
};

/** What a name does once its prefixes are gone. One without any of these is known and does nothing. */
type Anlam = {
  gunduz?: Stil;
  gece?: Stil;
  dinamik?: DinamikStil;
  pointerEvents?: PointerEvents;
  hidden?: true;
};

type Giris = {
  sonuc: StilSonucu;
  /** One string may be written with other blanks. */
  yazilislar: string[];
  harita: Map<string, Giris>;
  sonKullanim: number;
};

/** The same surroundings are the same record, with the styles found in them by pressed and focused state. */
export type Ortam = OrtamDegerleri & { girisler: Map<string, Giris>[] };

const EN_FAZLA = 500;
const KALAN = 400;
const ORTAM_SINIRI = 100;

const ayniMi = (a: OrtamDegerleri, b: OrtamDegerleri) =>
  a.tema === b.tema &&
  a.bp === b.bp &&
  a.ust === b.ust &&
  a.alt === b.alt &&
  a.orta === b.orta &&
  a.genislik === b.genislik &&
  a.yukseklik === b.yukseklik;
const genisler = ['xl', 'lg', 'md', 'sm', 'xs'] as const;

/** Turns class strings into styles and remembers them. */
export function stilMotoru({ sayfa, iosP, ustMenuYuksekligi, kaydet, konsol }: StilMotoruAyarlari) {
  const girisler = new Set<Giris>();
  let ortamlar: Ortam[] = [];
  let saat = 0;

  const anlamlar = new Map<string, Anlam>([
    ...etkisizSiniflar.map((ad): [string, Anlam] => [ad, {}]),
    ...dinamikSiniflar(ustMenuYuksekligi).map(([ad, dinamik]): [string, Anlam] => [
      ad,
      { dinamik },
    ]),
    ...(['auto', 'box-none', 'box-only', 'none'] as const).map((pointerEvents): [string, Anlam] => [
      `pointer-events-${pointerEvents}`,
      { pointerEvents },
    ]),
    ['hidden', { hidden: true }],
  ]);

  const sayfadan = (ad: string) =>
    Object.hasOwn(sayfa, ad) ? kaydet(sayfa[ad] as Stil) : undefined;

  /** The sheet has more than a thousand classes: each is made known when it is first used. */
  function anlamBul(ad: string): Anlam | undefined {
    const bilinen = anlamlar.get(ad);
    if (bilinen) return bilinen;
    const gunduz = sayfadan(ad);
    if (!gunduz) return undefined;
    const anlam = { gunduz, gece: sayfadan(`gece:${ad}`) };
    anlamlar.set(ad, anlam);
    return anlam;
  }

  /** A token without its prefixes; empty when it doesn't apply here and now. */
  function tokenAdi(token: string, bp: Bp | undefined, active: boolean, focus: boolean): string {
    if (token.includes('hover:') || token.includes('focusHover:') || token.includes('web:')) {
      return '';
    }
    const kosullar = [
      ['ios:', iosP],
      ['android:', !iosP],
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

  function coz(classlar: string, ortam: Ortam, active: boolean, focus: boolean): StilSonucu {
    const normal: Stil[] = [];
    const onemli: Stil[] = [];
    let hidden = false;
    let pointerEvents: PointerEvents | undefined;

    const isaretle = () => {
      for (const ad of ['bg-kirmizi', 'absolute', 'left', 'top']) {
        const stil = anlamBul(ad)?.gunduz;
        if (stil) onemli.push(stil);
      }
    };

    for (const token of classlar.split(' ')) {
      const sadeMi = !token.includes(':') && !token.includes('__i');
      const ad = sadeMi ? token : tokenAdi(token, ortam.bp, active, focus);
      if (!ad) continue;
      const anlam = anlamBul(ad);
      if (!anlam) {
        if (!konsol) continue;
        isaretle();
        konsol.log(`❌❌❌${ad} - ${token} bulunamadı, className: ${classlar}`);
        continue;
      }
      if (anlam.hidden) hidden = true;
      if (anlam.pointerEvents) pointerEvents = anlam.pointerEvents;
      if (anlam.gece && !ortam.tema && konsol) {
        isaretle();
        konsol.error(`mevcutTema tema bulunamadı. gece:${ad}, className: ${classlar}`);
      }

      const stil =
        anlam.dinamik?.(ortam) ?? ((ortam.tema === 'gece' && anlam.gece) || anlam.gunduz);
      if (!stil) continue;
      const onemliMi =
        !sadeMi &&
        (token.includes('__i') ||
          (!anlam.dinamik && (token.includes('active:') || token.includes('focus:'))));
      (onemliMi ? onemli : normal).push(stil);
    }
    const duz = kaydet(Object.assign({}, ...normal, ...onemli));
    return { style: [normal, onemli, undefined], duz, hidden, pointerEvents };
  }

  function unut(giris: Giris) {
    girisler.delete(giris);
    for (const yazilis of giris.yazilislar) giris.harita.delete(yazilis);
  }

  function yerAc() {
    if (girisler.size <= EN_FAZLA) return;
    const eskiler = [...girisler].sort((a, b) => a.sonKullanim - b.sonKullanim);
    eskiler.slice(0, girisler.size - KALAN).forEach(unut);
  }

  function girisYap(classlar: string, ortam: Ortam, active: boolean, focus: boolean): Giris {
    const harita = ortam.girisler[(active ? 1 : 0) + (focus ? 2 : 0)] as Map<string, Giris>;
    const temiz = classlar.replace(/\s+/g, ' ').trim();
    let giris = harita.get(temiz);
    if (!giris) {
      yerAc();
      const sonuc = coz(temiz, ortam, active, focus);
      giris = { sonuc, yazilislar: [temiz], harita, sonKullanim: 0 };
      girisler.add(giris);
      harita.set(temiz, giris);
    }
    if (temiz !== classlar) {
      giris.yazilislar.push(classlar);
      harita.set(classlar, giris);
    }
    return giris;
  }

  return {
    ortamBul(degerler: OrtamDegerleri): Ortam {
      for (const ortam of ortamlar) if (ayniMi(ortam, degerler)) return ortam;
      const yeni = { ...degerler, girisler: [new Map(), new Map(), new Map(), new Map()] };
      ortamlar = [yeni, ...ortamlar].slice(0, ORTAM_SINIRI);
      return yeni;
    },

    /** The style of a class string. Seen before, it costs one look-up and gives the same record. */
    stilBul(classlar: string, ortam: Ortam, active = false, focus = false): StilSonucu {
      const giris =
        ortam.girisler[(active ? 1 : 0) + (focus ? 2 : 0)]?.get(classlar) ??
        girisYap(classlar, ortam, active, focus);
      giris.sonKullanim = ++saat;
      return giris.sonuc;
    },

    clearStyleCache: () => girisler.forEach(unut),
  };
}
