/*
 * Draws a picture with expo-image inside a Dugme that takes presses only when onPress is given.
 * The source goes through resimOptimize with the width unless noOptimize is set. While loading
 * without a source, a plain box takes the same classes and style, so the layout holds its place.
 */
import { Image, type ImageContentFit, type ImageStyle } from 'expo-image';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useGetStyle } from '../style/useGetStyle';
import type { BasmaEylemi } from '../ui/basmaEylemi';
import { Dugme } from '../ui/Dugme';
import { Kap } from '../ui/Kap';
import { resimOptimize } from './resimAdresleri';

const yerTutucu = {
  blurhash:
    '|rF?hV%2WCj[ayj[a|j[az_NaeWBj@ayfRayfQfQM{M|azj[azf6fQfQfQIpWXofj[ayj[j[fQayWCoeoeaya}j[ayfQa{oLj?j[WVj[ayayj[fQoff7azayj[ayj[j[ayofayayayj[fQj[ayayj[ayfjj[j[ayjuayj[',
};

type Props = {
  /** An address, or a picture packed with the app. */
  src?: string | number | null;
  /**
   * Serves resimOptimize alone: the drawn size comes from the classes and styles, so a change here
   * doesn't resize anything.
   */
  width?: number;
  alt?: string;
  className?: string;
  style?: StyleProp<ViewStyle>;
  nativeImgClassName?: string;
  nativeImgStyle?: StyleProp<ImageStyle>;
  loading?: boolean;
  noAccess?: boolean;
  onPress?: BasmaEylemi;
  noOptimize?: boolean;
  contentFit?: ImageContentFit;
};

function ResimHam({
  src,
  width,
  alt,
  className = '',
  style,
  nativeImgClassName = '',
  nativeImgStyle,
  loading,
  noAccess,
  onPress,
  noOptimize,
  contentFit = 'cover',
}: Props) {
  // Stands above the early return because a hook must run on each render, also on those that draw
  // only the box.
  const img = useGetStyle({ classlar: nativeImgClassName, ozelStil: nativeImgStyle });
  if (loading && !src) return <Kap className={`${className} bg-button-hover`} style2={style} />;
  return (
    <Dugme className={className} style2={style} onPress={onPress} noPress={!onPress}>
      <Image
        source={noOptimize ? src : resimOptimize({ width, src })}
        placeholder={yerTutucu}
        placeholderContentFit="cover"
        contentFit={contentFit}
        accessible={false}
        accessibilityLabel={noAccess ? undefined : alt}
        // A reused row must not show the picture of the one before.
        recyclingKey={typeof src === 'string' ? src : undefined}
        style={img.style as StyleProp<ImageStyle>}
      />
    </Dugme>
  );
}

/** A picture from the service, no larger than it is drawn. */
export const Resim = memo(ResimHam);
