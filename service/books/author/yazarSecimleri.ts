/*
 * Holds the authors that members like and follow, each starting from sample ids.
 */
import { uyeSecimleri } from '../../uyeSecimleri';

export const begenilenYazarlar = uyeSecimleri([1, 4, 9, 12]);
export const izlenenYazarlar = uyeSecimleri([4, 5, 9]);
