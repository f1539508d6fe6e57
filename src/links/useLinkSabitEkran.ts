import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { LinkNesnesi } from './LinkNesnesi';
import type { SabitEkranAdi } from './routes/sabitEkranAdlari';
import type { YolParams } from './routes/YolParams';
import { useLinkNavPush } from './useLinkNavPush';

/** A builder of links to one of the screens that every tab holds under a fixed name. */
export function useLinkSabitEkran<P extends object>(href: SabitEkranAdi) {
  const ac = useLinkNavPush();
  return useNonReactiveCallback(
    (props?: P): LinkNesnesi => ({ onPress: () => ac({ href, props: props as YolParams }) }),
  );
}

/** The same, opening the screen at once. */
export function useSabitEkranAc<P extends object>(href: SabitEkranAdi) {
  const link = useLinkSabitEkran<P>(href);
  return useNonReactiveCallback((props?: P) => link(props).onPress());
}
