/*
 * Selects `genelCevap.nativeMevcutSayfa` from the app state through `useDurum`.
 */
import { useDurum } from '../app/useDurum';

export const useSayfa = () => useDurum((durum) => durum.genelCevap.nativeMevcutSayfa);
