/*
 * Paints a star from three paths in a 750-unit square, back to front, with colours chosen by the
 * current theme. IkonKutusu places the result or hides it.
 */
import Svg, { Path } from 'react-native-svg';
import { useMevcutTema } from '../../style/temaContext';
import { IkonKutusu } from './IkonKutusu';
import type { IkonProps } from './ikonProps';
import { useIkonStyleNative } from './useIkonStyleNative';

/**
 * Only ust differs at night; golge and arka are the same in both sets.
 */
export const premiumRenkler = {
  genel: { ust: '#1e6ed9', golge: '#13468b', arka: '#1a5eb9' },
  'genel-gece': { ust: '#488adc', golge: '#13468b', arka: '#1a5eb9' },
};

/**
 * The whole outline, painted first, so the later layers must stay on top of it.
 */
const yildiz =
  'M355 126Q375 94 395 126L469 271L634 296Q668 304 646 330L528 450L556 628Q558 662 526 648L375 561L224 648Q192 662 194 628L222 450L104 330Q82 304 116 296L281 271Z';

/** The star of a member, in three layers. */
export function IkonPremiumV2(props: IkonProps) {
  // colorIkon is not taken from the hook, so a color prop does not change the star.
  const { width, getStyleNative } = useIkonStyleNative(props);
  const renkler = premiumRenkler[useMevcutTema() === 'gece' ? 'genel-gece' : 'genel'];
  return (
    <IkonKutusu stil={getStyleNative}>
      <Svg width={width} height={width} viewBox="0 0 750 750">
        <Path d={yildiz} fill={renkler.arka} />
        <Path
          d="M355 126Q375 94 395 126L469 271L520 279L504 342Q440 540 210 650Q192 660 194 628L222 450L104 330Q82 304 116 296L281 271Z"
          fill={renkler.ust}
        />
        <Path d="M504 342L531 370Q460 560 210 650Q440 540 504 342Z" fill={renkler.golge} />
      </Svg>
    </IkonKutusu>
  );
}
