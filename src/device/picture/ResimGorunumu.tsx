import { Image, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';
import { paketResmi } from './paketResmi';
import type { ResimGorunumu as Tur } from './resimGorunumuTuru';

const yerTutucu = {
  blurhash:
    '|rF?hV%2WCj[ayj[a|j[az_NaeWBj@ayfRayfQfQM{M|azj[azf6fQfQfQIpWXofj[ayj[j[fQayWCoeoeaya}j[ayfQa{oLj?j[WVj[ayayj[fQoff7azayj[ayj[j[ayofayayayj[fQj[ayayj[ayfjj[j[ayjuayj[',
};

/** A picture, blurred colours until it has come. */
export const ResimGorunumu: Tur = ({ source, style, ...props }) => (
  <Image
    {...props}
    source={typeof source === 'string' || paketResmi(source) ? source : undefined}
    placeholder={yerTutucu}
    placeholderContentFit="cover"
    accessible={false}
    // A reused row must not show the picture of the one before.
    recyclingKey={typeof source === 'string' ? source : undefined}
    style={style as StyleProp<ImageStyle>}
  />
);
