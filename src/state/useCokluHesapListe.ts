import { cokluHesap, cokluHesapMenu } from './genelSlice';
import { store } from './store';
import { useDurum } from './useDurum';

/** The linked accounts, from the counters reply. */
export const useCokluHesapListe = () => useDurum((durum) => durum.genelCevap.cokluHesapListe);

const listeAyarla = (liste: Record<string, unknown>) => void store.dispatch(cokluHesap(liste));
export const useSetCokluHesapListe = () => listeAyarla;

const menuAyarla = (acik: boolean) => void store.dispatch(cokluHesapMenu(acik));
/** Opens and closes the sheet of the linked accounts. */
export const useSetCokluHesapMenu = () => menuAyarla;
/** That sheet is open. */
export const useCokluHesapMenu = () => useDurum((durum) => durum.genelCevap.cokluHesapMenu);
