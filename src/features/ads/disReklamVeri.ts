/** A list's row that asks for an ad of the network. */
export type DisReklamVeri = {
  /** "mediumRectangle"; anything else is the large banner. */
  boyut?: string;
  /** The ad unit. */
  id?: string | number;
};

const anahtarlar = new WeakMap<DisReklamVeri, number>();
let sayac = 0;

/** Ad rows have no id, and lists draw another row in the same view: each record gets a key of its own. */
export function reklamAnahtari(veri: DisReklamVeri): number {
  const eski = anahtarlar.get(veri);
  if (eski) return eski;
  sayac++;
  anahtarlar.set(veri, sayac);
  return sayac;
}
