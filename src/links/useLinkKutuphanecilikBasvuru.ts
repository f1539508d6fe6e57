/*
 * Opens the fixed `KutuphanecilikBasvur` screen at once.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useSabitEkranAc } from './useLinkSabitEkran';

export function useLinkKutuphanecilikBasvuru() {
  const ac = useSabitEkranAc('KutuphanecilikBasvur');
  // Takes the press event and drops it, so that it doesn't become the screen's props.
  return useNonReactiveCallback((_olay?: unknown) => ac());
}
