import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, Script } from 'node:vm';

export type Nesne = Record<string, unknown>;
type Islev = (...girdiler: never[]) => unknown;

// What Node's engine has beyond the phones'. Flag "v" of regular expressions is refused when the bundle is compiled for them.
const FAZLASI = [
  'WebAssembly',
  'SharedArrayBuffer',
  'Atomics',
  'FinalizationRegistry',
  'Iterator',
  'Array.prototype.toSorted',
  'Array.fromAsync',
  'Object.groupBy',
  'Map.groupBy',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.ListFormat',
  'Intl.Segmenter',
  'Intl.DisplayNames',
  'Intl.Locale',
  'Intl.supportedValuesOf',
];

const betikler = new Map<string, Script>();
const betik = (dosya: string) => {
  const hazir = betikler.get(dosya) ?? new Script(readFileSync(dosya, 'utf8'), { filename: dosya });
  betikler.set(dosya, hazir);
  return hazir;
};

type Ici = {
  al: (ad: string) => unknown;
  nesne: () => Nesne;
  dizi: () => unknown[];
  islev: (dis: Islev, ver: (deger: unknown) => unknown) => Islev;
  soz: (dis: Promise<unknown>, ver: (deger: unknown) => unknown) => Promise<unknown>;
  hata: (mesaj: string, kod?: unknown) => Error;
  siniflar: Record<'EventEmitter' | 'NativeModule' | 'SharedObject' | 'SharedRef', new () => Nesne>;
};

/** A JavaScript engine as phones have it: the language, nothing of Node's or of a browser's. */
export class Motor {
  readonly global = createContext({}) as Nesne;
  readonly ici: Ici;
  private readonly islevler = new WeakMap<Islev, Islev>();

  constructor(simdi: () => number) {
    this.calistir(`for (const ad of ${JSON.stringify(FAZLASI)}) {
      const parcalar = ad.split('.');
      const son = parcalar.pop();
      delete parcalar.reduce((ust, parca) => ust[parca], globalThis)[son];
    }`);
    this.ici = this.dosyaCalistir(join(__dirname, 'icerisi.js')) as Ici;
    this.global.__simdi = simdi;
  }

  calistir = (kod: string): unknown => new Script(kod).runInContext(this.global);
  dosyaCalistir = (dosya: string): unknown => betik(dosya).runInContext(this.global);

  /** A value as this engine's own: its code tells plain objects, arrays, errors and promises by who made them. */
  ver = (deger: unknown): unknown => {
    if (typeof deger === 'function') return this.islevVer(deger as Islev);
    if (typeof deger !== 'object' || deger === null) return deger;
    if (Array.isArray(deger)) {
      if (Object.getPrototypeOf(deger) !== Array.prototype) return deger;
      const dizi = this.ici.dizi();
      for (const oge of deger) dizi.push(this.ver(oge));
      return dizi;
    }
    if (deger instanceof Promise) return this.ici.soz(deger, this.ver);
    if (deger instanceof Error) {
      return this.ici.hata(deger.message, (deger as { code?: unknown }).code);
    }
    if (Object.getPrototypeOf(deger) !== Object.prototype) return deger;
    const nesne = this.ici.nesne();
    for (const [ad, alan] of Object.entries(deger)) nesne[ad] = this.ver(alan);
    return nesne;
  };

  private islevVer(dis: Islev): Islev {
    // The engine's own functions are no instances of this one's.
    if (!(dis instanceof Function)) return dis;
    const hazir = this.islevler.get(dis) ?? this.ici.islev(dis, this.ver);
    this.islevler.set(dis, hazir);
    return hazir;
  }

  al = (ad: string) => this.ici.al(ad);

  koy(degerler: Nesne) {
    for (const [ad, deger] of Object.entries(degerler)) this.global[ad] = this.ver(deger);
  }
}
