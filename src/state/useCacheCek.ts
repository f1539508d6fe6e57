/*
 * Reads a cached value straight from the store, without subscribing the view to it.
 */
import { cacheAnahtari } from './cacheAnahtari';
import { store } from './store';

const cek = (anahtar: string): unknown => store.getState().cache[cacheAnahtari(anahtar)];

export const useCacheCek = () => cek;
