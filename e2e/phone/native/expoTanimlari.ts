/*
 * Finds out what the installed Expo packages offer natively by searching their Kotlin and Swift
 * sources with patterns. `expoTanimlari` walks the packages that have a folder for the system,
 * takes each file that names a module, and lets `oku` collect its functions, classes, properties
 * and events. The result is kept for each system, so the files are read once.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { kok } from '../../../scripts/islem';

export type ExpoTanimi = {
  paket: string;
  islevler: { ad: string; sozMu: boolean }[];
  siniflar: string[];
  ozellikler: string[];
  olaylar: string[];
};

const PAKETLER = join(kok, 'node_modules');

function* kaynaklar(klasor: string): Generator<string> {
  for (const oge of readdirSync(klasor, { withFileTypes: true })) {
    const yol = join(klasor, oge.name);
    if (oge.isDirectory() && !/^(build|Tests|androidTest|test)$/.test(oge.name))
      yield* kaynaklar(yol);
    else if (/\.(kt|swift)$/.test(oge.name)) yield yol;
  }
}

function oku(paket: string, kaynak: string): ExpoTanimi {
  // The class pattern has two groups, for a quoted name and a bare one as in `Class(Foo::class)`,
  // hence the second choice. Repeated names are kept once.
  const hepsi = (desen: RegExp) => [
    ...new Set([...kaynak.matchAll(desen)].map((e) => e[1] ?? e[2] ?? '')),
  ];
  // `AsyncFunction("load")` gives 'load' with `sozMu` true, plain `Function("load")` gives it with
  // false.
  const islevler = [...kaynak.matchAll(/\b(Async)?Function(?:<[^(]*>)?\(\s*"(\w+)"/g)];
  const olaylar = [...kaynak.matchAll(/\bEvents\(([^)]*)\)/g)].map((e) => e[1] ?? '').join();
  return {
    paket,
    islevler: islevler.map((e) => ({ ad: e[2] ?? '', sozMu: !!e[1] })),
    siniflar: hepsi(/\bClass\(\s*(?:"(\w+)"|(\w+)(?:::class|\.self))/g),
    ozellikler: hepsi(/\bProp(?:<[^(]*>)?\(\s*"(\w+)"/g),
    olaylar: [...olaylar.matchAll(/"(\w+)"/g)].map((e) => e[1] ?? ''),
  };
}

function modulAdi(kaynak: string) {
  const [, ad, sabit] = /^\s*Name\(\s*(?:"(\w+)"|(\w+))\s*\)/m.exec(kaynak) ?? [];
  // A name given as a constant is looked up in the same file, as `val NAME = "..."`. If neither
  // form is found the result is undefined, and the caller passes over the file.
  return ad ?? (sabit && new RegExp(`val ${sabit} = "(\\w+)"`).exec(kaynak)?.[1]);
}

const okunanlar = new Map<string, Map<string, ExpoTanimi>>();

/** What the native parts of the installed Expo packages offer, read from their sources: modules by name. */
export function expoTanimlari(os: 'android' | 'ios'): Map<string, ExpoTanimi> {
  // Callers share this same map, so they must not change it.
  const hazir = okunanlar.get(os);
  if (hazir) return hazir;
  const tanimlar = new Map<string, ExpoTanimi>();
  const paketler = readdirSync(PAKETLER).filter((ad) => /^expo(-|$)/.test(ad));
  for (const paket of paketler) {
    if (!readdirSync(join(PAKETLER, paket)).includes(os)) continue;
    for (const yol of kaynaklar(join(PAKETLER, paket, os))) {
      const kaynak = readFileSync(yol, 'utf8');
      const ad = modulAdi(kaynak);
      if (ad) tanimlar.set(ad, oku(paket, kaynak));
    }
  }
  okunanlar.set(os, tanimlar);
  return tanimlar;
}
