/*
 * Selects `genelCevap.nativeMevcutSayfaConverted` from the app state through `useDurum`.
 */
import { useDurum } from '../app/useDurum';

export const useSayfaConverted = () =>
  useDurum((durum) => durum.genelCevap.nativeMevcutSayfaConverted);
