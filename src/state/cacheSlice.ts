/*
 * Holds values in one flat map. A write or delete that changes nothing returns the same state
 * object, so a reader comparing references sees no change.
 */
import { dilimYap } from '../base/dilimYap';

/** Records and small values for the life of the navigator, by full key. */
export type CacheDurumu = Record<string, unknown>;

const bos: CacheDurumu = {};

const { actions, reducer } = dilimYap('cache', bos, {
  // The `in` test lets undefined be stored under a new key; comparing values alone would skip it.
  cacheEkle: (durum: CacheDurumu, { key, value }: { key: string; value: unknown }) =>
    key in durum && durum[key] === value ? durum : { ...durum, [key]: value },
  cacheSil: (durum: CacheDurumu, { key }: { key: string }) => {
    if (!Object.hasOwn(durum, key)) return durum;
    const { [key]: _silinen, ...kalan } = durum;
    return kalan;
  },
  cacheSifirla: (_durum: CacheDurumu) => bos,
});

export const cacheReducer = reducer;
export const { cacheEkle, cacheSil, cacheSifirla } = actions;
