/*
 * Writes values to the store's cache under the same derived key that useCacheCek reads. Both
 * savers are bound to a sign-in, so one handed out before a login or logout stores nothing after
 * it.
 */
import { cacheAnahtari } from './cacheAnahtari';
import { cacheEkle } from './cacheSlice';
import { objectlereFromCacheEkle } from './fromCacheEkle';
import { oturumaBagli } from './oturumaBagli';
import { store } from './store';

const kaydet = (anahtar: string, value: unknown, _kimden?: string) =>
  void store.dispatch(cacheEkle({ key: cacheAnahtari(anahtar), value }));
const kaydeden = oturumaBagli(kaydet);
/**
 * Passes the value through objectlereFromCacheEkle before it is stored.
 */
const isaretliKaydeden = oturumaBagli<Parameters<typeof kaydet>>((anahtar, deger) =>
  kaydet(anahtar, objectlereFromCacheEkle(deger)),
);

/** Keeps a value for the life of the navigator. */
export const useCacheKaydet = (isaretle = false) => (isaretle ? isaretliKaydeden() : kaydeden());
