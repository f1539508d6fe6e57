/*
 * Draws a star by clipping three flat colour shapes to a single outline. The size comes from the
 * icon props through useIkonStyleNative, the colours from the current theme. Paint order matters:
 * the back colour fills the whole square, the top colour then covers its left part, and a narrow
 * shadow follows the edge between them.
 */
import Svg, { ClipPath, Defs, G, Path } from 'react-native-svg';
import { useMevcutTema } from '../style/temaContext';
import { IkonKutusu } from './IkonKutusu';
import type { IkonProps } from './ikonProps';
import { useIkonStyleNative } from './useIkonStyleNative';

/**
 * The night set changes only ust; golge and arka are equal in both.
 */
export const premiumRenkler = {
  genel: { ust: '#1e6ed9', golge: '#13468b', arka: '#1a5eb9' },
  'genel-gece': { ust: '#488adc', golge: '#13468b', arka: '#1a5eb9' },
};

/**
 * Uses the coordinates of the 750 by 750 viewBox.
 */
const yildiz =
  'M355 126Q375 94 395 126L469 271L634 296Q668 304 646 330L528 450L556 628Q558 662 526 648L375 561L224 648Q192 662 194 628L222 450L104 330Q82 304 116 296L281 271Z';

/** The star of a member, in three layers. */
export function IkonPremiumV2(props: IkonProps) {
  const { width, getStyleNative } = useIkonStyleNative(props);
  const renkler = premiumRenkler[useMevcutTema() === 'gece' ? 'genel-gece' : 'genel'];
  return (
    <IkonKutusu stil={getStyleNative}>
      <Svg width={width} height={width} viewBox="0 0 750 750">
        <Defs>
          <ClipPath id="premium-yildiz">
            <Path d={yildiz} />
          </ClipPath>
        </Defs>
        <G clipPath="url(#premium-yildiz)">
          <Path d="M0 0H750V750H0Z" fill={renkler.arka} />
          <Path d="M0 0H504V342Q440 560 210 660H0Z" fill={renkler.ust} />
          <Path d="M504 342L531 370Q460 580 210 660Q440 560 504 342Z" fill={renkler.golge} />
        </G>
      </Svg>
    </IkonKutusu>
  );
}
