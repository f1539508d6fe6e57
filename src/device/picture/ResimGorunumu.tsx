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

/** A picture, blurred colours until it has come. */
export const ResimGorunumu: Tur = ({ source, style, ...props }) => {
  const resim = useRef<Image>(null);
  const bekleyen = useRef<ReturnType<typeof setTimeout>>(undefined);
  const gelmeyen = useRef({ source, bekleme: ILK_BEKLEME });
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
        if (gelmeyen.current.source !== source) gelmeyen.current = { source, bekleme: ILK_BEKLEME };
        clearTimeout(bekleyen.current);
        const { bekleme } = gelmeyen.current;
        bekleyen.current = setTimeout(() => {
          gelmeyen.current.bekleme = bekleme * 2;
          resim.current?.reloadAsync().catch(() => {});
        }, bekleme);
      }}
      style={style as StyleProp<ImageStyle>}
    />
  );
};
