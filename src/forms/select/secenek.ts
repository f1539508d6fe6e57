import { nu } from '../../base/nu';
import type { Sayi } from '../../records/degerler';

type Kayit = {
  label?: Sayi;
  baslik?: Sayi;
  adi?: Sayi;
  value?: Sayi;
  id?: Sayi;
};

/** A choice of a select: a text, or a record with a label and a key. */
export type Secenek = Sayi | Kayit | null | undefined;

const kayitMi = (secenek: Secenek): secenek is Kayit =>
  typeof secenek === 'object' && secenek !== null;

export const getLabel = (secenek: Secenek): string =>
  String((kayitMi(secenek) ? secenek.label || secenek.baslik || secenek.adi : secenek) ?? '');

export const getValue = (secenek: Secenek): string =>
  String((kayitMi(secenek) ? secenek.value || secenek.id : secenek) || '');

/** The choice that a value means: "05" is the one with the key 5. */
export function secenekBul(values: Secenek[], value: Sayi | null | undefined) {
  const sayi = nu(value);
  const yazi = String(value ?? '');
  return values.findLast((secenek) => {
    const anahtar = getValue(secenek);
    return anahtar === yazi || (sayi > 0 && nu(anahtar) === sayi);
  });
}
