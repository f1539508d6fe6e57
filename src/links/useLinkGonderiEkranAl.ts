/*
 * Builds the link and presses it in the same call, so the handler is used directly.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useLinkDynamic } from './useLinkDynamic';

export function useLinkGonderiEkranAl() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ islemid }: { islemid: string | number }) =>
    link('gonderi-ekran-al/[islemid]', { islemid }).onPress(),
  );
}
