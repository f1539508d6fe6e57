/*
 * Puts content in a vertical scroll, or in a plain box when scrolling is disabled. On iOS the
 * content is also wrapped in a pressable without an action, which is not itself an element for
 * screen readers.
 */
import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { platformBilgileri } from '../base/config/platformBilgileri';
import { Dugme } from './Dugme';
import { Kap } from './Kap';
import { Scroll } from './Scroll';

type Props = {
  children?: ReactNode;
  className?: string;
  /** At most 60 % of the window high. */
  ekranaUyarla?: boolean;
  disabled?: boolean;
  cubukGoster?: boolean;
  listRef?: Ref<unknown>;
  style2?: StyleProp<ViewStyle>;
};

export function DikeyScroll({
  children,
  className = '',
  ekranaUyarla = true,
  disabled = false,
  cubukGoster = false,
  listRef,
  style2,
}: Props) {
  // The plain box takes only the classes: the height limit, listRef and style2 apply to the scroll
  // alone.
  if (disabled) return <Kap className={className}>{children}</Kap>;
  return (
    <Scroll
      style2={style2}
      nativeScrollEventThrottle={100}
      scrollCubukGizle={!cubukGoster}
      baseRef={listRef}
      className={`${ekranaUyarla ? 'max-h-60vh ' : ''}${className}`}
    >
      {platformBilgileri.iosP ? <Dugme noAccess>{children}</Dugme> : children}
    </Scroll>
  );
}
