/*
 * Draws a video's poster with a play badge over it, or an icon on grey when there is no poster.
 * Both forms take their size from the same class, so a row keeps its layout whichever is drawn.
 */
import type { BasmaEylemi } from '../ui/basmaEylemi';
import { Dugme } from '../ui/Dugme';
import { IkonMtPlayDolu, IkonVideolarBos } from '../ui/icon/ikonlar';
import { replaceDotForClassName } from '../ui/icon/ikonProps';
import { Kap } from '../ui/Kap';
import { Resim } from '../ui/picture/Resim';

type Props = {
  src?: string | null;
  width?: number;
  alt?: string;
  onPress?: BasmaEylemi;
  loading?: boolean;
  oncelikli?: boolean;
  className?: string;
};

/** The poster of a video, in the shape of a book's cover. */
export function VideoResmi({ src, width = 48, alt, onPress, loading, className = '' }: Props) {
  const boyut = `whk-${replaceDotForClassName(width, true)}`;
  // An empty address lands here as well, and the tile can still be pressed. The icon is 40 from
  // width 200 up, else 30.
  if (!src) {
    return (
      <Dugme
        className={`${boyut} bg-gri rounded flex-center active:opacity-75 ${className}`}
        onPress={onPress}
        noPress={!onPress}
      >
        <IkonVideolarBos fontSize={width >= 200 ? 40 : 30} color="silik-v2" />
      </Dugme>
    );
  }
  // The badge lies over the picture but lets touches through, so that onPress on the picture still
  // fires.
  return (
    <Kap className={`${boyut} ${className}`}>
      <Resim
        src={src}
        width={width}
        alt={alt}
        loading={loading}
        onPress={onPress}
        className={`rounded overflow-hidden ${boyut}`}
        nativeImgClassName={boyut}
      />
      <Kap className="absolute left top wh-full flex-center pointer-events-none">
        <Kap className="wh-10 rounded-full bg-overflow-color-v2 flex-center">
          <IkonMtPlayDolu fontSize={30} color="beyaz-gunduz" />
        </Kap>
      </Kap>
    </Kap>
  );
}
