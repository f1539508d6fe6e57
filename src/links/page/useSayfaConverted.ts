/*
 * Reads the path that `mevcutSayfayiYaz` dispatches beside the page name.
 */
import { useDurum } from '../../state/useDurum';

export const useSayfaConverted = () =>
  useDurum((durum) => durum.genelCevap.nativeMevcutSayfaConverted);
