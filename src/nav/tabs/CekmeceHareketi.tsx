/*
 * Lets its children's native gesture run on iOS only once the drawer's gesture, taken from
 * context, has failed. On other platforms the children come back unwrapped.
 */
import { type ReactNode, useContext, useMemo } from 'react';
import { View } from 'react-native';
import { DrawerGestureContext } from 'react-native-drawer-layout';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { platformBilgileri } from '../../base/config/platformBilgileri';

const dolu = { flex: 1 };

/** On iOS the side drawer has the first say about a swipe, then the pager. */
export function CekmeceHareketi({ children }: { children: ReactNode }) {
  const cekmece = useContext(DrawerGestureContext);
  const hareket = useMemo(() => {
    const yerel = Gesture.Native();
    // With no drawer above, the context is empty and there is nothing to wait for.
    return cekmece ? yerel.requireExternalGestureToFail(cekmece) : yerel;
  }, [cekmece]);
  // Stands after the hooks, which must run on each render.
  if (!platformBilgileri.iosP) return children;
  return (
    <GestureDetector gesture={hareket}>
      <View style={dolu}>{children}</View>
    </GestureDetector>
  );
}
