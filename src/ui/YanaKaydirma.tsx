import { type ReactElement, useContext, useMemo } from 'react';
import { DrawerGestureContext } from 'react-native-drawer-layout';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

type Props = {
  /** One scroll view. */
  children: ReactElement;
  /** Nothing lies before what is seen: a swipe that way is the side drawer's. */
  bastaMi: boolean;
};

/** Where the whole page pulls the side drawer out, a swipe back through a strip must not. */
export function YanaKaydirma({ children, bastaMi }: Props) {
  const cekmece = useContext(DrawerGestureContext);
  const hareket = useMemo(() => {
    const yerel = Gesture.Native();
    return cekmece && !bastaMi ? yerel.blocksExternalGesture(cekmece) : yerel;
  }, [cekmece, bastaMi]);
  return cekmece ? <GestureDetector gesture={hareket}>{children}</GestureDetector> : children;
}
