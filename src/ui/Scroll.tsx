/*
 * Offers one scroll container with a still twin. Scroll chooses by noScroll between
 * ScrollNoScroll, which lays the children out in plain Kap boxes, and KayanScroll, which uses a
 * native ScrollView with optional pull-to-refresh and position reports. Frame and content have
 * separate class strings. A horizontal scroller also records whether it rests at its start and
 * tells YanaKaydirma, which settles with that whether a swipe back may reach the side drawer.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { YenilemeDenetimi } from '../device/screen/YenilemeDenetimi';
import { useMevcutTema } from '../style/temaContext';
import { useScrollRenk, useYukleniyorTintColor } from '../style/temaYardimcilari';
import { useGetStyle } from '../style/useGetStyle';
import { Kap } from './Kap';
import { ilkiYapisik } from './sheet/AcilirMenuScroll';
import { titretIos } from './titret';
import { YanaKaydirma } from './YanaKaydirma';

/**
 * Measured along the scrolling axis: in a horizontal scroller scrollTop is the x offset and both
 * heights are widths. At the end scrollTop plus offsetHeight meets scrollHeight, as 600 + 400 does
 * for 1000.
 */
export type ScrollRaporu = { scrollTop: number; offsetHeight: number; scrollHeight: number };

type OrtakProps = {
  children?: ReactNode;
  className?: string;
  style2?: StyleProp<ViewStyle>;
  contentClassName?: string;
  horizontal?: boolean;
  inverted?: boolean;
  baseRef?: Ref<unknown>;
};

export type ScrollProps = OrtakProps & {
  nativeFirstSticky?: boolean;
  nativeOnYenile?: () => void;
  /**
   * Owned by the caller; no refresh state is kept here.
   */
  nativeYenileniyor?: boolean;
  onScroll?: (rapor: ScrollRaporu) => void;
  nativeScrollEventThrottle?: number;
  scrollCubukGizle?: boolean;
  nativeKeyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  nativePagingEnabled?: boolean;
  noScroll?: boolean;
  disabled?: boolean;
  webPagination?: boolean;
};

/**
 * yon(true, true) gives flex-row-reverse, yon(false) gives flex-column.
 */
const yon = (horizontal: boolean, inverted?: boolean) =>
  `flex-${horizontal ? 'row' : 'column'}${inverted ? '-reverse' : ''}`;

/**
 * Scrolling props such as onScroll and nativeOnYenile also arrive from Scroll but are not read
 * here, so they never fire.
 */
export const ScrollNoScroll = ({
  children,
  className = '',
  style2,
  contentClassName = '',
  horizontal = false,
  inverted,
  baseRef,
}: OrtakProps) => (
  <Kap className={`grow-1 shrink-1 ${className}`} style2={style2} baseRef={baseRef as Ref<View>}>
    <Kap className={`${yon(horizontal, inverted)} ${contentClassName}`}>{children}</Kap>
  </Kap>
);

/**
 * These are two component types, so switching noScroll on a mounted Scroll mounts the children
 * afresh and loses their state.
 */
export function Scroll({ noScroll, ...props }: ScrollProps) {
  return noScroll ? <ScrollNoScroll {...props} /> : <KayanScroll {...props} />;
}

function KayanScroll({
  children,
  className = '',
  style2,
  contentClassName = '',
  horizontal = false,
  inverted,
  baseRef,
  nativeFirstSticky,
  nativeOnYenile,
  nativeYenileniyor = false,
  onScroll,
  nativeScrollEventThrottle = 20,
  scrollCubukGizle = false,
  nativeKeyboardShouldPersistTaps = 'always',
  nativePagingEnabled,
}: ScrollProps) {
  const cerceve = useGetStyle({ classlar: className, ozelStil: style2 });
  // Only a reversed direction needs a class, since ScrollView already lays its content out as a
  // column, or as a row when horizontal.
  const icerik = useGetStyle({
    classlar: inverted ? `${contentClassName} ${yon(horizontal, true)}` : contentClassName,
  });
  const tema = useMevcutTema();
  const cubukRengi = useScrollRenk(tema);
  const yenilemeRengi = useYukleniyorTintColor({ mevcutTema: tema });
  // Changes only when a horizontal drag or its momentum ends.
  const [bastaMi, setBastaMi] = useState(true);
  if (cerceve.hidden) return null;

  const kaydi = ({ nativeEvent: olay }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const kenar = horizontal ? 'width' : 'height';
    onScroll?.({
      scrollTop: olay.contentOffset[horizontal ? 'x' : 'y'],
      offsetHeight: olay.layoutMeasurement[kenar],
      scrollHeight: olay.contentSize[kenar],
    });
  };
  // Waiting for the end of the movement avoids a state update per scroll event. Offsets below 1
  // count as the start, so a leftover 0.4 or a negative bounce does too.
  const durdu = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setBastaMi(nativeEvent.contentOffset.x < 1);
  const kaydirici = (
    <ScrollView
      ref={baseRef as Ref<ScrollView>}
      style={cerceve.style as StyleProp<ViewStyle>}
      contentContainerStyle={icerik.style as StyleProp<ViewStyle>}
      pointerEvents={cerceve.pointerEvents}
      horizontal={horizontal}
      indicatorStyle={cubukRengi}
      showsHorizontalScrollIndicator={!scrollCubukGizle}
      showsVerticalScrollIndicator={!scrollCubukGizle}
      keyboardShouldPersistTaps={nativeKeyboardShouldPersistTaps}
      pagingEnabled={nativePagingEnabled}
      scrollEventThrottle={nativeScrollEventThrottle}
      stickyHeaderIndices={nativeFirstSticky ? ilkiYapisik : undefined}
      onScroll={onScroll && kaydi}
      onScrollEndDrag={horizontal ? durdu : undefined}
      onMomentumScrollEnd={horizontal ? durdu : undefined}
      refreshControl={
        nativeOnYenile && (
          <YenilemeDenetimi
            refreshing={nativeYenileniyor}
            progressViewOffset={0}
            tintColor={yenilemeRengi}
            colors={yenilemeRenkleri}
            onRefresh={() => {
              nativeOnYenile();
              titretIos('dokunma');
            }}
          />
        )
      }
    >
      {children}
    </ScrollView>
  );
  // A vertical scroller does not compete with the drawer's sideways swipe and goes without the
  // wrapper.
  return horizontal ? <YanaKaydirma bastaMi={bastaMi}>{kaydirici}</YanaKaydirma> : kaydirici;
}
/**
 * Outside the component, so that each render passes the same array.
 */
const yenilemeRenkleri = ['#000000'];
