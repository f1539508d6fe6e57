import { memo, type ReactNode, type Ref, useState } from 'react';
import { type Insets, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useGetStyle } from '../style/useGetStyle';
import { type BasmaEylemi, basmaIslevi } from './basmaEylemi';
import { type ErisimProps, erisimYazisi } from './erisim';
import type { Olcu } from './Kap';
import { useOnResize } from './useOnResize';

export type DugmeProps = ErisimProps & {
  children?: ReactNode;
  className?: string;
  style2?: StyleProp<ViewStyle> | object;
  onPress?: BasmaEylemi;
  nativeOnLongPress?: () => void;
  disabled?: boolean;
  /** A plain view, without role or touch. */
  noPress?: boolean;
  noButtonRole?: boolean;
  /** False: a screen reader goes into the box, to what lies in it. */
  accessible?: boolean;
  /** One of several tabs; whether it is the open one. */
  seciliSekme?: boolean;
  baseRef?: Ref<View>;
  androidCollapsable?: boolean;
  /** A larger touch area than the box, in points. */
  hitSlop?: number | Insets;
  // These serve the web site.
  onResize?: (olcu: Olcu) => void;
  webNoCursor?: boolean;
};

function DugmeHam({
  children,
  className = '',
  style2,
  onPress,
  nativeOnLongPress,
  disabled = false,
  noPress,
  noAccess,
  noButtonRole,
  accessible,
  seciliSekme,
  accessTitle,
  accessTitleAciklama,
  baseRef: verilenRef,
  nativeAccessibilityActions,
  nativeOnAccessibilityAction,
  androidCollapsable,
  hitSlop,
  onResize,
}: DugmeProps) {
  'use no memo';
  const [basili, setBasili] = useState(false);
  const { baseRef } = useOnResize({ onResize, baseRef: verilenRef });
  const basilmaz = disabled || noPress;
  const { duz, hidden, pointerEvents } = useGetStyle({
    classlar: className,
    ozelStil: style2,
    active: basili && !basilmaz,
  });
  // A view that hides or stops taking presses may never hear the finger go up.
  if (basili && (hidden || basilmaz)) setBasili(false);
  if (hidden) return null;
  const stil = duz as StyleProp<ViewStyle>;
  if (noPress) {
    return (
      <View ref={baseRef} pointerEvents={pointerEvents} style={stil}>
        {children}
      </View>
    );
  }
  const gorunumluMu = className.includes('active:');
  const rol = seciliSekme === undefined ? 'button' : 'tab';
  return (
    <Pressable
      ref={baseRef}
      collapsable={androidCollapsable}
      // As one element, a box without an action would hide its content from the screen reader.
      accessible={
        accessible ??
        (onPress || nativeOnLongPress || nativeAccessibilityActions ? undefined : false)
      }
      accessibilityRole={noAccess || noButtonRole ? undefined : rol}
      aria-selected={seciliSekme}
      accessibilityActions={nativeAccessibilityActions}
      onAccessibilityAction={nativeOnAccessibilityAction}
      accessibilityLabel={noAccess ? undefined : erisimYazisi(accessTitle)}
      accessibilityHint={noAccess ? undefined : accessTitleAciklama}
      pointerEvents={pointerEvents}
      onPressIn={gorunumluMu ? () => setBasili(true) : undefined}
      onPressOut={gorunumluMu ? () => setBasili(false) : undefined}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={basmaIslevi(onPress)}
      onLongPress={nativeOnLongPress}
      style={stil}
    >
      {children}
    </Pressable>
  );
}

/** The pressable that every screen is built from. */
export const Dugme = memo(DugmeHam);
