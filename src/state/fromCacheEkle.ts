/*
 * Walks a value down through objects and arrays and copies it, so the cached original stays
 * unmarked. Arrays get no mark themselves, but the objects in them do; plain values pass through.
 */
import { config } from '../base/config/config';
import { emptyArray } from '../base/emptyArray';
import { emptyObject } from '../base/emptyObject';

const kayitMi = (deger: unknown): deger is object => !!deger && typeof deger === 'object';

/** A copy in which every record says that it comes from the cache. */
export function objectlereFromCacheEkle<T>(deger: T): T {
  if (emptyObject(deger)) return deger;
  if (Array.isArray(deger)) return arrayFromCacheEkle(deger);
  const alanlar = Object.entries(deger as object).map(([ad, ic]) => [
    ad,
    kayitMi(ic) ? objectlereFromCacheEkle(ic) : ic,
  ]);
  // With K as the key, { a: { b: 1 } } becomes { K: 1, a: { K: 1, b: 1 } }. The mark comes first,
  // so a field of that name in the record wins.
  return { [config.fromCacheKey]: 1, ...Object.fromEntries(alanlar) } as T;
}

export function arrayFromCacheEkle<T>(liste: T): T {
  if (emptyArray(liste)) return liste;
  if (!Array.isArray(liste)) return objectlereFromCacheEkle(liste);
  return liste.map((oge) => (kayitMi(oge) ? objectlereFromCacheEkle(oge) : oge)) as T;
}
