/*
 * Hands out one shared object, so `dispatch` keeps its identity between drawings.
 */
import { store } from './store';

const sonuc = { dispatch: store.dispatch };

export const useDispac = () => sonuc;
