/*
 * Draws a pressable text from the shared text props, styled by the same steps as Yazi. Only
 * children supply the content, and basmaIslevi reduces a function or a link object to the single
 * handler that Text takes.
 */
import { memo } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useGetStyle } from '../style/useGetStyle';
import { type BasmaEylemi, basmaIslevi } from './basmaEylemi';
import { cizilebilir } from './cizilebilir';
import { erisimYazisi } from './erisim';
import { type YaziProps, yaziPropsToClassName } from './yaziPropsToClassName';

/**
 * onPress is taken out first, so the props that go into the class names don't contain it.
 */
function YaziLinkHam({ onPress, ...props }: YaziProps & { onPress?: BasmaEylemi }) {
  'use no memo';
  const { duz, hidden } = useGetStyle({
    classlar: yaziPropsToClassName(props),
    ozelStil: props.style2,
  });
  // Stands after useGetStyle so that the hook runs on each render.
  if (hidden) return null;
  return (
    <Text
      style={duz as StyleProp<TextStyle>}
      numberOfLines={props.tekSatir ? 1 : undefined}
      ellipsizeMode="tail"
      accessibilityLabel={erisimYazisi(props.accessTitle)}
      accessible={props.noAccess ? false : undefined}
      onPress={basmaIslevi(onPress)}
    >
      {cizilebilir(props.children)}
    </Text>
  );
}

/** A text that is a link. */
export const YaziLink = memo(YaziLinkHam);
export { YaziLink as YaziLink_eski };
