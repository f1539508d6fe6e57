import { type CeviriAlani, type Ceviriler, ceviriler } from './ceviriler';
import { dilVarsayilan } from './diller';
import { useDilSafe } from './useDilSafe';

const bosTablo = {};

/** The texts of one namespace in the interface language. */
export function useCeviri<A extends CeviriAlani>(alan: A): Ceviriler[A] {
  const dil = useDilSafe();
  try {
    const yukleyiciler = Object.hasOwn(ceviriler, dil) ? ceviriler[dil] : ceviriler[dilVarsayilan];
    if (!Object.hasOwn(yukleyiciler, alan)) {
      throw new Error(`Namespace bulunamad1: ${alan} (dil: ${dil})`);
    }
    return yukleyiciler[alan]() as Ceviriler[A];
  } catch (hata) {
    console.warn(`\uFFFDeviri y\uFFFDklenemedi: ${alan}`, hata);
    return bosTablo as Ceviriler[A];
  }
}
