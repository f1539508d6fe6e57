import { useDurum } from '../../state/useDurum';

/** Whether the current page is free of ads. */
export const useIsNoReklamSayfasi = () =>
  useDurum(
    ({ genelCevap: { noReklamSayfalar, nativeMevcutSayfaConverted } }) =>
      !!noReklamSayfalar[nativeMevcutSayfaConverted],
  );
