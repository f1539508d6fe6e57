import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type RefreshControlProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { onizleme } from '../../base/platform/onizleme';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { yenileyiciler } from '../input/parmak.web';

type Props = RefreshControlProps & { children?: ReactNode; style?: StyleProp<ViewStyle> };

const iosMu = onizleme.os === 'ios';
// Where the spinner waits, which is also how far a list must be pulled.
const DURAK = 60;
const CARK = 40;

const cark: ViewStyle = {
  position: 'absolute',
  left: '50%',
  marginLeft: -CARK / 2,
  width: CARK,
  height: CARK,
  alignItems: 'center',
  justifyContent: 'center',
};
const daire: ViewStyle = {
  borderRadius: CARK / 2,
  backgroundColor: '#fff',
  boxShadow: '0 1px 6px rgba(0, 0, 0, 0.3)',
};
const geriDonus = { transitionProperty: 'transform', transitionDuration: '250ms' } as ViewStyle;

/** An iPhone's list comes down and shows a spinner above it; over an Android's the spinner comes down alone. */
export function YenilemeDenetimi({
  children,
  style,
  onRefresh,
  refreshing,
  progressViewOffset = 0,
  tintColor,
  colors,
}: Props) {
  const kap = useRef<View>(null);
  const [cekilen, setCekilen] = useState<number>();
  const yol = cekilen ?? (refreshing ? DURAK : 0);

  // The further, the heavier.
  const cek = useNonReactiveCallback((parmakYolu: number) =>
    setCekilen(refreshing ? undefined : Math.max(0, DURAK * 2 * (1 - 100 / (100 + parmakYolu)))),
  );
  const birak = useNonReactiveCallback(() => {
    setCekilen(undefined);
    if ((cekilen ?? 0) >= DURAK) onRefresh?.();
  });
  useEffect(() => {
    const el = kap.current as unknown as Node | null;
    if (el) yenileyiciler.set(el, { cek, birak });
  }, [cek, birak]);

  // The scroll view gives its own style to this one, too: it would scroll, and turn a list that grows upwards twice.
  const konum: ViewStyle = {
    overflow: 'visible',
    transform: iosMu && yol ? [{ translateY: yol }] : 'none',
  };
  return (
    <View ref={kap} style={[style, cekilen === undefined && geriDonus, konum]}>
      {children}
      {yol > 0 && (
        <View
          style={[
            cark,
            !iosMu && daire,
            {
              top: progressViewOffset - (iosMu ? (DURAK + CARK) / 2 : CARK - yol),
              opacity: Math.min(1, yol / DURAK),
            },
          ]}
        >
          <ActivityIndicator color={iosMu ? tintColor : (colors?.[0] ?? tintColor)} />
        </View>
      )}
    </View>
  );
}
