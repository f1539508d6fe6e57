import type { Nesne } from './Motor';

/** A view as the phone keeps it. A change makes a new one. */
export class Dugum {
  constructor(
    /** The same for all versions of a view. */
    readonly etiket: number,
    readonly tur: string,
    readonly ozellikler: Nesne,
    /** By which React Native finds the component of an event. */
    readonly tutamak: unknown,
    readonly cocuklar: Dugum[],
  ) {}

  yenile(ozellikler?: Nesne, cocuklar = this.cocuklar.slice()) {
    const hepsi = { ...this.ozellikler, ...ozellikler };
    // Null takes a property back.
    for (const ad in hepsi) if (hepsi[ad] == null) delete hepsi[ad];
    return new Dugum(this.etiket, this.tur, hepsi, this.tutamak, cocuklar);
  }
}

export const metinMi = ({ tur }: Dugum) => /^RCT(Virtual)?Text$/.test(tur);

/** All that is written in a view, its parts put together. */
export function yazisi(dugum: Dugum): string {
  if (dugum.tur === 'RCTRawText') return String(dugum.ozellikler.text ?? '');
  return dugum.cocuklar.map(yazisi).join('');
}
