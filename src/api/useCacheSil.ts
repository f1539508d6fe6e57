/*
 * Gives views plain functions that remove, reset, list and overwrite entries of the store's cache.
 * They live at module level, so their identity stays the same between renders, and calling them
 * subscribes no view.
 */
import { config } from '../base/config/config';
import { logSsr } from '../base/log/logSsr';
import { cacheAnahtari } from '../state/cacheAnahtari';
import { cacheEkle, cacheSifirla, cacheSil } from '../state/cacheSlice';
import { store } from '../state/store';

const log = logSsr('cacheSifirla');

/**
 * Takes the short key and removes two entries, the plain one and the one under the list key that
 * `config` derives from it.
 */
const sil = (anahtar: string) => {
  store.dispatch(cacheSil({ key: cacheAnahtari(anahtar) }));
  store.dispatch(cacheSil({ key: cacheAnahtari(config.listeCacheKeyAddSp(anahtar)) }));
};
export const useCacheSil = () => sil;

const sifirla = (neden?: string) => {
  log('_force', 'cache reset', neden);
  store.dispatch(cacheSifirla());
};
export const useCacheSifirla = () => sifirla;

const hepsi = () => store.getState().cache;
/** Every entry under its full key. */
export const useGetCacheKeyler = () => hepsi;

const guncelle = (key: string, value: unknown) => void store.dispatch(cacheEkle({ key, value }));
/** Takes a full key. */
export const useCacheGuncelle = () => guncelle;
