import type { GestureResponderEvent } from 'react-native';
import type { LinkNesnesi } from '../links/LinkNesnesi';

type Islev = (olay: GestureResponderEvent) => void;
const ISLEV_GECIKMESI = 400;
const LINK_GECIKMESI = 550;

/** Runs a step, such as closing the sheet, before a press action; the action itself may wait. */
export function addEkOnPress(
  eylem: Islev | LinkNesnesi | undefined,
  once?: () => void,
  gecikmeli = false,
): Islev | LinkNesnesi {
  if (typeof eylem === 'function') {
    return (olay) => {
      once?.();
      if (gecikmeli) setTimeout(() => eylem(olay), ISLEV_GECIKMESI);
      else eylem(olay);
    };
  }
  if (eylem) {
    return {
      ...eylem,
      onPress: () => {
        once?.();
        if (gecikmeli) setTimeout(() => eylem.onPress?.(), LINK_GECIKMESI);
        else eylem.onPress?.();
      },
    };
  }
  return () => once?.();
}
