/*
 * Builds a pressable from flags and plain style records. usePressPressed holds the pressed state
 * and returns the handlers with the style to add while a finger is down; Press merges that style
 * with the base, active and row styles. The result goes on the outer view, or on an inner one when
 * icStyle asks for it. With noPress a plain View takes the place of the Pressable.
 */
import { type ReactNode, useState } from 'react';
import {
  type AccessibilityActionEvent,
  type AccessibilityActionInfo,
  Pressable,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { platformBilgileri } from '../base/config/platformBilgileri';
import { die } from '../base/die';
import type { Tema } from '../style/tema';
import { useMevcutTema } from '../style/temaContext';
import { tema_to_style } from '../style/temaYardimcilari';
import { type BasmaEylemi, basmaIslevi } from './basmaEylemi';
import { erisimYazisi } from './erisim';
import { RNSS } from './hamGorunumler';
import { styleTema } from './styleTema';

/**
 * The two theme-bound backgrounds are looked up by these names through styleTema, so a rename has
 * to be made in both places.
 */
const stiller = RNSS.create({
  ...tema_to_style('ActiveBackground', (tema) => ({ backgroundColor: tema.backgroundColorGri })),
  ...tema_to_style('PresedHigh', (tema) => ({ backgroundColor: tema.onActive })),
  fRow: { flexDirection: 'row' },
  opacity: { opacity: 0.4 },
  thinOpacity: { opacity: 0.7 },
});

type BasiliGorunum = {
  higlight?: boolean;
  pressedStyle?: StyleProp<ViewStyle>;
  opacity?: boolean;
  thinOpacity?: boolean;
};

export function usePressPressed({
  higlight,
  pressedStyle,
  opacity,
  mevcutTema,
  thinOpacity,
}: BasiliGorunum & { mevcutTema: Tema }) {
  const [basili, setBasili] = useState(false);
  // thinOpacity alone does not count here, which is why Press also raises opacity for it. The
  // state hook has already run, so the flags may change between renders.
  if (!higlight && !pressedStyle && !opacity) return {};
  // pressedStyle beats higlight, and either one beats the fade: higlight with opacity gives a
  // background and no fade.
  const gorunum =
    higlight || pressedStyle
      ? (pressedStyle ?? styleTema(mevcutTema, stiller, 'PresedHigh'))
      : stiller[thinOpacity ? 'thinOpacity' : 'opacity'];
  return {
    onPressIn: () => setBasili(true),
    onPressOut: () => setBasili(false),
    style: basili ? gorunum : undefined,
  };
}

type Props = BasiliGorunum & {
  children?: ReactNode;
  onPress?: BasmaEylemi;
  onLongPress?: () => void;
  disabled?: boolean;
  noPress?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Puts the content into an inner view that carries every style but `style`. */
  icStyle?: StyleProp<ViewStyle>;
  /**
   * Keeps icStyle but merges it with style on the outer view instead of making an inner one.
   */
  noIc?: boolean;
  icRow?: boolean;
  active?: boolean;
  accessTitle?: string;
  accessTitleAciklama?: string;
  noAccess?: boolean;
  accessibilityActions?: AccessibilityActionInfo[];
  onAccessibilityAction?: (olay: AccessibilityActionEvent) => void;
  collapsable?: boolean;
  cizgiliLink?: boolean;
};

/** The older pressable, which takes plain style records. */
export function Press({
  children,
  onPress,
  onLongPress,
  disabled,
  noPress,
  style,
  icStyle,
  noIc,
  icRow,
  active,
  higlight,
  pressedStyle,
  opacity,
  thinOpacity,
  accessTitle,
  accessTitleAciklama,
  noAccess,
  accessibilityActions,
  onAccessibilityAction,
  collapsable,
}: Props) {
  const mevcutTema = useMevcutTema();
  // With androidP set the fade is dropped, while higlight and pressedStyle still work.
  const basili = usePressPressed({
    higlight,
    pressedStyle,
    opacity: (opacity || thinOpacity) && !platformBilgileri.androidP,
    mevcutTema,
    thinOpacity,
  });
  const iceriMi = !!icStyle && !noIc;
  // The inner element is a View, and React Native draws bare text only inside a Text.
  if (iceriMi && typeof children === 'string') {
    die('Press icerisinde yazi ve ikonunun ayni anda olmasi gerekmiyor');
  }
  // Later entries win, so the pressed look covers the active background. style is left out when
  // there is an inner view, because the outer one carries it.
  const toplam: StyleProp<ViewStyle> = [
    !iceriMi && style,
    icStyle,
    active && styleTema<ViewStyle, 'ActiveBackground'>(mevcutTema, stiller, 'ActiveBackground'),
    icRow && stiller.fRow,
    basili.style,
  ];
  const disStil = iceriMi ? style : toplam;
  const icerik = iceriMi ? <View style={toplam}>{children}</View> : children;
  // The press handlers, the label and the hint have no effect in this branch.
  if (noPress) {
    return (
      <View accessible={false} style={disStil}>
        {icerik}
      </View>
    );
  }
  // noAccess turns off accessible and focusable and drops the label and hint, but a touch still
  // reaches onPress.
  return (
    <Pressable
      accessibilityActions={accessibilityActions}
      onAccessibilityAction={onAccessibilityAction}
      onLongPress={onLongPress}
      accessible={!noAccess}
      focusable={!noAccess}
      collapsable={collapsable}
      accessibilityLabel={noAccess ? undefined : erisimYazisi(accessTitle)}
      accessibilityHint={noAccess ? undefined : accessTitleAciklama}
      accessibilityRole="button"
      android_disableSound
      onPressIn={basili.onPressIn}
      onPressOut={basili.onPressOut}
      disabled={disabled}
      style={disStil}
      onPress={basmaIslevi(onPress)}
    >
      {icerik}
    </Pressable>
  );
}
export { Press as PressA };
