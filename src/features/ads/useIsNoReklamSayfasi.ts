import { useDurum } from '../../state/useDurum';

/** Whether the current page is free of ads. Until the reader's first step that is the feed. */
export const useIsNoReklamSayfasi = () =>
  useDurum(
    ({ genelCevap: { noReklamSayfalar, nativeMevcutSayfaConverted } }) =>
      !!noReklamSayfalar[nativeMevcutSayfaConverted || 'akis'],
  );
