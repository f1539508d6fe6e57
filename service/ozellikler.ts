import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Yollar } from './istek';
import type { Olaylar } from './yayin';

/** Drawn pictures by kind: `kitaplar` answers "/resimler/kitaplar/12.svg". */
export type Resimler = Record<string, (id: number) => string | undefined>;

type Ozellik = {
  yollar?: Yollar;
  olaylar?: Olaylar;
  resimler?: Resimler;
  /** Runs at the start and after each reset: adds sample records to another feature's. */
  baslangic?: () => void;
};

/** Joins what the files export; a name given twice stops the start. */
function birlestir<T>(dosyalar: [dosya: string, ozellik: Ozellik][], sec: (o: Ozellik) => T) {
  const veren = new Map<string, string>();
  for (const [dosya, ozellik] of dosyalar) {
    for (const ad of Object.keys(sec(ozellik) ?? {})) {
      const eski = veren.get(ad);
      if (eski) throw new Error(`"${ad}" is given twice: in ${eski} and in ${dosya}`);
      veren.set(ad, dosya);
    }
  }
  return Object.assign({}, ...dosyalar.map(([, ozellik]) => sec(ozellik))) as NonNullable<T>;
}

/** What the files in the features' folders export: nobody keeps a list of them. */
export function ozellikleriTopla(kok = __dirname) {
  const dosyalar = readdirSync(kok, { recursive: true, encoding: 'utf8' })
    .filter((ad) => /[\\/].+(?<!\.test)\.ts$/.test(ad))
    .toSorted()
    .map((ad): [string, Ozellik] => [ad, require(join(kok, ad))]);
  return {
    yollar: birlestir(dosyalar, ({ yollar }) => yollar),
    olaylar: birlestir(dosyalar, ({ olaylar }) => olaylar),
    resimler: birlestir(dosyalar, ({ resimler }) => resimler),
    basla: () => {
      for (const [, { baslangic }] of dosyalar) baslangic?.();
    },
  };
}
