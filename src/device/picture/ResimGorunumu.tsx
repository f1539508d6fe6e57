import { Image, type ImageStyle } from 'expo-image';
import { useRef } from 'react';
import type { StyleProp } from 'react-native';
import { paketResmi } from './paketResmi';
import type { ResimGorunumu as Tur } from './resimGorunumuTuru';

const yerTutucu = {
  blurhash:
    '|rF?hV%2WCj[ayj[a|j[az_NaeWBj@ayfRayfQfQM{M|azj[azf6fQfQfQIpWXofj[ayj[j[fQayWCoeoeaya}j[ayfQa{oLj?j[WVj[ayayj[fQoff7azayj[ayj[j[ayofayayayj[fQj[ayayj[ayfjj[j[ayjuayj[',
};

const ILK_BEKLEME = 15_000;

type Gelmeyen = { source: unknown; bekleme: number; deneme: ReturnType<typeof setTimeout> };

/** A picture, blurred colours until it has come. */
export const ResimGorunumu: Tur = ({ source, style, ...props }) => {
  const resim = useRef<Image>(null);
  const gelmeyen = useRef<Gelmeyen>(undefined);
  return (
    <Image
      {...props}
      ref={resim}
      source={typeof source === 'string' || paketResmi(source) ? source : undefined}
      placeholder={yerTutucu}
      placeholderContentFit="cover"
      accessible={false}
      // A reused row must not show the picture of the one before.
      recyclingKey={typeof source === 'string' ? source : undefined}
      // The phone asks only once: after a bad connection the picture would stay blurred. One that is gone for good is
      // asked for less and less often.
      onError={() => {
        const onceki = gelmeyen.current;
        clearTimeout(onceki?.deneme);
        const bekleme = (onceki?.source === source && onceki?.bekleme) || ILK_BEKLEME;
        const deneme = setTimeout(() => {
          gelmeyen.current = { source, bekleme: bekleme * 2, deneme };
          resim.current?.reloadAsync().catch(() => {});
        }, bekleme);
        gelmeyen.current = { source, bekleme, deneme };
      }}
      style={style as StyleProp<ImageStyle>}
    />
  );
};
