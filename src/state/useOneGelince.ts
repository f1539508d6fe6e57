import { useEffectOnlyUpdate } from '../base/etkiler';
import { useAppFocus } from './useAppFocus';

/** Runs each time the app comes back to the front: another phone may have been used meanwhile. */
export function useOneGelince(islem: () => unknown) {
  const onPlanda = useAppFocus();
  useEffectOnlyUpdate(() => {
    if (onPlanda) void islem();
  }, [onPlanda]);
}
