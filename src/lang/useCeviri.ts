/*
 * Gives a component the texts of one namespace, loading and guarding a table on first use and
 * keeping it under language and namespace. A table that can't be loaded is replaced by an empty
 * one, so the view still renders.
 */
import { type CeviriAlani, type Ceviriler, ceviriler } from './ceviriler';
import { dilVarsayilan } from './diller';
import { metinleriKoru } from './metinleriKoru';
import { useDilSafe } from './useDilSafe';

const bosTablo = {};
// Nearly every view asks, some hundred times in a frame.
const bulunanlar = new Map<string, object>();

function tabloBul(dil: string, alan: CeviriAlani): object {
  try {
    // An unknown language falls back to the default one.
    const yukleyiciler = Object.hasOwn(ceviriler, dil)
      ? ceviriler[dil as keyof typeof ceviriler]
      : ceviriler[dilVarsayilan];
    if (!Object.hasOwn(yukleyiciler, alan)) {
      throw new Error(`Namespace bulunamad1: ${alan} (dil: ${dil})`);
    }
    // The functions are wrapped inside the table itself, so this belongs before caching, not in
    // each render.
    return metinleriKoru(yukleyiciler[alan]());
  } catch (hata) {
    console.warn(`\uFFFDeviri y\uFFFDklenemedi: ${alan}`, hata);
    return bosTablo;
  }
}

/** The texts of one namespace in the interface language. */
export function useCeviri<A extends CeviriAlani>(alan: A): Ceviriler[A] {
  const dil = useDilSafe();
  const anahtar = `${dil}/${alan}`;
  const bulunan = bulunanlar.get(anahtar);
  if (bulunan) return bulunan as Ceviriler[A];
  const tablo = tabloBul(dil, alan);
  // The empty table is stored too, so a failed load is neither repeated nor logged again under
  // this key.
  bulunanlar.set(anahtar, tablo);
  return tablo as Ceviriler[A];
}
