/*
 * Settles which gesture wins where a pager lies inside a side drawer. The drawer's gesture comes
 * from context; on iOS, when there is one, the children are wrapped in a native gesture that waits
 * for it to fail. Otherwise they are returned unwrapped.
 */
import { type ContextType, type ReactNode, useContext, useMemo } from 'react';
import { View } from 'react-native';
import { DrawerGestureContext } from 'react-native-drawer-layout';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { platformBilgileri } from '../../base/config/platformBilgileri';

const dolu = { flex: 1 };

type Props = {
  cekmece: NonNullable<ContextType<typeof DrawerGestureContext>>;
  children: ReactNode;
};

function SonrakiHareket({ cekmece, children }: Props) {
  // Built again only when the drawer's gesture changes, so an ordinary render hands the detector
  // the same object.
  const hareket = useMemo(() => Gesture.Native().requireExternalGestureToFail(cekmece), [cekmece]);
  return (
    <GestureDetector gesture={hareket}>
      <View style={dolu}>{children}</View>
    </GestureDetector>
  );
}

/** On iOS the side drawer has the first say about a swipe, then the pager. Browsers know no such drawer. */
export function CekmeceHareketi({ children }: { children: ReactNode }) {
  const cekmece = useContext(DrawerGestureContext);
  if (!platformBilgileri.iosP || !cekmece) return children;
  return <SonrakiHareket cekmece={cekmece}>{children}</SonrakiHareket>;
}
