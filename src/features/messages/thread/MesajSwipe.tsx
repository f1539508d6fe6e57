/*
 * Makes its content answerable by a swipe without following the finger itself. When a touch
 * starts, it writes its moving value and callbacks into the object shared through
 * DokunulanContext, and whatever handles the drag works through those. Once cekiliyor is called
 * with true, the box starts to follow kayma and the arrow appears.
 */
import { type ReactNode, use, useState } from 'react';
import { Animated, type ViewStyle } from 'react-native';
import { odagaDonme } from '../../../base/odak';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { IkonCevapla } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { titret } from '../../../ui/titret';
import { DokunulanContext, SWIPE_GENISLIGI } from './suruklenen';

type Props = {
  children: ReactNode;
  solMu: boolean;
  disabled: boolean;
  onYanitla: () => void;
  style?: ViewStyle;
};

const ikonKutusu = { width: SWIPE_GENISLIGI };
/**
 * The arrow waits just outside the box, on the side the message stands on.
 */
const solKutu = { ...ikonKutusu, left: -SWIPE_GENISLIGI };
const sagKutu = { ...ikonKutusu, right: -SWIPE_GENISLIGI };

/** A message swiped to the middle of the screen is answered. */
export function MesajSwipe({ children, solMu, disabled, onYanitla, style }: Props) {
  const dokunulan = use(DokunulanContext);
  const [cekildi, cekiliyor] = useState(false);
  // Made once for each mount, so drawing again doesn't lose the position in the middle of a swipe.
  const [{ kayma, kayan }] = useState(() => {
    const kayma = new Animated.Value(0);
    return { kayma, kayan: { transform: [{ translateX: kayma }] } };
  });
  const yanitla = useNonReactiveCallback(() => {
    onYanitla();
    titret('dokunma');
  });
  return (
    <Animated.View
      // At rest it is a plain box: moving ones cost the screen more.
      style={cekildi ? [style, kayan] : style}
      onStartShouldSetResponderCapture={() => {
        // The field would take the press away.
        odagaDonme();
        // A disabled message clears the entry instead of leaving it, or the swipe would move the
        // one touched before.
        dokunulan.mesaj = disabled ? undefined : { solMu, kayma, cekiliyor, yanitla };
        // Only listens in: by refusing the touch it lets the buttons inside still get their
        // presses.
        return false;
      }}
    >
      {children}
      {cekildi && (
        <Kap className="absolute top bottom flex-center" style2={solMu ? solKutu : sagKutu}>
          <IkonCevapla fontSize={20} silik />
        </Kap>
      )}
    </Animated.View>
  );
}
