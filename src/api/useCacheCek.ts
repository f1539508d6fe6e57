/*
 * Hands out one module-level function that reads the store when called; it subscribes no view.
 */
import { store } from '../state/store';
import { cacheAnahtari } from './cacheAnahtari';

const cek = (anahtar: string): unknown => store.getState().cache[cacheAnahtari(anahtar)];

export const useCacheCek = () => cek;
