/*
 * Reads the page name that `mevcutSayfayiYaz` dispatches to the store.
 */
import { useDurum } from '../../state/useDurum';

export const useSayfa = () => useDurum((durum) => durum.genelCevap.nativeMevcutSayfa);
