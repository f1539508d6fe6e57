import { useDurum } from './useDurum';

/** The member looks at the follows tab. */
export const useIsTakiplerFocus = () =>
  useDurum(({ genelCevap }) => genelCevap.nativeMevcutSayfa === 'takipler');
