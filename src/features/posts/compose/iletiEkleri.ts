import type { Gonderi } from '../../../records/gonderi';
import type { FotografGirdisi } from './photos/FotografGirdisi';

const eklerYap = () => ({
  /** Those of the photo row, as they stand. */
  fotograflar: [] as FotografGirdisi[],
  /** The post that the words were sent with, as an answer to it. */
  gonderi: undefined as Gonderi | undefined,
  bosalt() {
    this.fotograflar = [];
    this.gonderi = undefined;
  },
});
export type IletiEkleri = ReturnType<typeof eklerYap>;

const hepsi = new WeakMap<object, IletiEkleri>();

/** What stands beside the words of an unsent post. The phone does not keep it: it comes back until the app ends. */
export function iletiEkleri(taslak: object): IletiEkleri {
  const ekler = hepsi.get(taslak) ?? eklerYap();
  hepsi.set(taslak, ekler);
  return ekler;
}
