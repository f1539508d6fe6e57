import { store } from './store';

/** What an earlier sign-in left behind is not found any more. */
export const cacheAnahtari = (anahtar: string) =>
  `${store.getState().genelCevap.nativeNavSurum}-${anahtar}`;
