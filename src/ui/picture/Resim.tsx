/*
 * Draws a picture through the device's own view, asking for a copy that suits the given width.
 * What surrounds it depends on the props: a plain box while it waits without an address, the bare
 * picture when nothing needs a box, and otherwise a Dugme, which can also be pressed.
 */
import { memo } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { ResimGorunumu } from '../../device/picture/ResimGorunumu';
import type { ResimGorunumuProps } from '../../device/picture/resimGorunumuTuru';
import { useGetStyle } from '../../style/useGetStyle';
import type { BasmaEylemi } from '../basmaEylemi';
import { Dugme } from '../Dugme';
import { erisimYazisi } from '../erisim';
import { Kap } from '../Kap';
import { resimOptimize } from './resimAdresleri';

type Props = {
  /** An address, or a picture packed with the app. */
  src?: string | number | null;
  /**
   * Chooses the copy to fetch and does not size the picture, which the classes and styles do.
   * Without it the widest copy is asked for.
   */
  width?: number;
  alt?: string;
  className?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Styles the picture itself, while className styles the box around it. The default fills the
   * box, so a picture without one needs a size of its own here.
   */
  nativeImgClassName?: string;
  nativeImgStyle?: StyleProp<ImageStyle>;
  loading?: boolean;
  noAccess?: boolean;
  onPress?: BasmaEylemi;
  noOptimize?: boolean;
  contentFit?: ResimGorunumuProps['contentFit'];
  /** Blurs the picture by this radius. */
  bulaniklik?: number;
};

function ResimHam({
  src,
  width,
  alt,
  className = '',
  style,
  nativeImgClassName = 'wh-full',
  nativeImgStyle,
  loading,
  noAccess,
  onPress,
  noOptimize,
  contentFit = 'cover',
  bulaniklik,
}: Props) {
  // Has to stay above the early return, since hooks must run in the same order at every render.
  const img = useGetStyle({ classlar: nativeImgClassName, ozelStil: nativeImgStyle });
  // Once there is an address the picture is drawn, even if loading is still set.
  if (loading && !src) return <Kap className={`${className} bg-button-hover`} style2={style} />;
  const resim = (
    <ResimGorunumu
      source={noOptimize ? src : resimOptimize({ width, src })}
      contentFit={contentFit}
      blurRadius={bulaniklik}
      accessibilityLabel={noAccess ? undefined : erisimYazisi(alt)}
      style={img.duz as StyleProp<ImageStyle>}
    />
  );
  // KareResim counts on this: it passes no className when it wants no box.
  if (!onPress && !className && !style) return resim;
  return (
    <Dugme
      className={onPress ? `${className} active:opacity-75` : className}
      style2={style}
      onPress={onPress}
      noPress={!onPress}
      noAccess={noAccess}
    >
      {resim}
    </Dugme>
  );
}

/** A picture from the service, no larger than it is drawn. */
export const Resim = memo(ResimHam);
