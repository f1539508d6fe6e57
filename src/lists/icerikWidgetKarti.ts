import { emptyObject } from '../base/emptyObject';
import { type BlokSatiri, kartlar, type SeritKarti } from './kartlar';

const cizilmezMi = (turu: string, oge: unknown) => emptyObject(oge) && turu !== 'okurlar-loading';

/** The card of one element of a strip. */
export const seritKarti = (turu = '', kart: SeritKarti) =>
  cizilmezMi(turu, kart.oge) ? null : kartlar.serit.get(turu)?.(kart);

/** The row of one element of a vertical block. */
export function blokSatiri(turu = '', satir: BlokSatiri) {
  if (cizilmezMi(turu, satir.oge)) return null;
  const alisverisMi = satir.oge.renderTuru === 'alisverisKitap';
  return kartlar.blok.get(alisverisMi ? 'alisverisKitap' : turu)?.(satir);
}
