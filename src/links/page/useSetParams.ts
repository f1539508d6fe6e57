/*
 * Builds link objects that lay new values over the screen's present params, which change only when
 * `onPress` runs.
 */
import type { LinkNesnesi } from '../LinkNesnesi';
import type { YolParams } from '../routes/YolParams';
import { useGetParams } from './useGetParams';
import { useNativeSetNavParams } from './useNativeSetNavParams';

/** Given to the setter as a value, it takes the param away. */
export const paramKaldir = '_paramKaldir';

export function useSetParams() {
  const params = useGetParams();
  const ayarla = useNativeSetNavParams();
  return (yeniler: YolParams): LinkNesnesi => {
    const sonuc: YolParams = {};
    for (const [ad, deger] of Object.entries(params)) {
      // Null is sent because `setParams` merges and would keep a missing name: { a: 1, b: 2 } with
      // a set to `paramKaldir` gives { a: null, b: 2 }.
      sonuc[ad] = yeniler[ad] === paramKaldir ? null : deger;
    }
    for (const [ad, deger] of Object.entries(yeniler)) {
      if (deger !== paramKaldir) sonuc[ad] = deger;
    }
    return { href: '', onPress: () => ayarla(sonuc) };
  };
}
