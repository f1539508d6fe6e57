import { doluOgeler } from '../../../base/doluOgeler';
import { dosyaBoyu } from '../../../device/system/dosyaBoyu';
import type { Taslak } from '../../../forms/taslak';
import type { Gonderi } from '../../../records/gonderi';
import type { Konu } from '../../../records/konu';
import { type FotografGirdisi, girdiYap } from './photos/FotografGirdisi';

/** What a member writes of a post. */
export type IletiMetinleri = {
  ileti: string;
  baslik: string;
  konu?: Konu;
  /** Files on the phone, which stand beside the words: alone they make no draft. */
  fotograflar?: string[];
};

const eklerYap = (taslak: Taslak<IletiMetinleri>) => ({
  /** Those of the photo row, as they stand. */
  fotograflar: [] as FotografGirdisi[],
  /** The post that the words were sent with, as an answer to it. The phone does not keep it. */
  gonderi: undefined as Gonderi | undefined,
  fotograflariYaz(yeni: FotografGirdisi[]) {
    this.fotograflar = yeni;
    taslak.basla({ fotograflar: yeni.flatMap(({ silinme, uri }) => (silinme ? [] : uri)) });
  },
  /** Brings back the photos of an earlier run, as far as the phone still has them. */
  async geriGetir() {
    const uriler = doluOgeler(taslak.oku().degerler.fotograflar);
    const boylar = await Promise.all(uriler.map(dosyaBoyu));
    if (this.fotograflar.length) return;
    this.fotograflar = uriler.filter((_, sira) => boylar[sira]).map(girdiYap);
  },
  bosalt() {
    this.fotograflariYaz([]);
    this.gonderi = undefined;
  },
});
export type IletiEkleri = ReturnType<typeof eklerYap>;

const hepsi = new WeakMap<object, IletiEkleri>();

/** What stands beside the words of an unsent post. */
export function iletiEkleri(taslak: Taslak<IletiMetinleri>): IletiEkleri {
  const ekler = hepsi.get(taslak) ?? eklerYap(taslak);
  hepsi.set(taslak, ekler);
  return ekler;
}
