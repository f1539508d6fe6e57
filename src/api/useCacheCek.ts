import { store } from '../app/store';
import { cacheAnahtari } from './cacheAnahtari';

const cek = (anahtar: string): unknown => store.getState().cache[cacheAnahtari(anahtar)];

export const useCacheCek = () => cek;
