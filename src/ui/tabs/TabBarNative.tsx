/*
 * Draws the top bar and the tab row as one block, which either stays in the layout or lies over
 * the screens and moves with their scrolling. The sticky-header hook supplies the movement, and
 * the block's height goes back to it through `onResize`.
 */
import {
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { memo, type ReactNode } from 'react';
import { useKayma } from '../../device/screen/kayma';
import { Kap } from '../Kap';
import type { ListeStickyHeader } from './useNativeListeStickyHeader';

type Props = {
  nativeProps: MaterialTopTabBarProps;
  ustMenu?: ReactNode;
  listeStickyHeader: ListeStickyHeader;
  disabled?: boolean;
};

function TabBarNativeHam({ nativeProps, ustMenu, listeStickyHeader, disabled = false }: Props) {
  const { clampedScroll, containerHeight, isActive, onResize } = listeStickyHeader;
  const kayma = useKayma(clampedScroll, isActive ? containerHeight : 0);
  const icerik = (
    <>
      {ustMenu}
      <MaterialTopTabBar {...nativeProps} />
    </>
  );
  // This form reports no height, so the hook's height stays 0 and lists get no offset at their
  // top. It must come after `useKayma`, since hooks have to run on every render.
  if (disabled) return <Kap className="w-full border-b border-cizgi">{icerik}</Kap>;
  return (
    <>
      <Kap
        nativeAnimatedView
        className="top left right absolute  z-index-ultra"
        style2={kayma.style}
        baseRef={kayma.ref}
      >
        <Kap className="w-full border-b border-cizgi" onResize={onResize}>
          {icerik}
        </Kap>
      </Kap>
      {/* Rows don't run beneath the phone's clock once the header has gone. */}
      {!!ustMenu && <Kap className="absolute top left right pt-safe bg-ana z-index-ultra" />}
    </>
  );
}

/** The top bar and the tab row, which move as one. */
export const TabBarNative = memo(TabBarNativeHam);
