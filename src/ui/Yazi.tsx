/*
 * Draws a text from the shared text props. The props become class names, useGetStyle turns those
 * and style2 into a native style, and the memo wrapper skips renders whose props are shallowly
 * equal.
 */
import { memo } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useGetStyle } from '../style/useGetStyle';
import { cizilebilir } from './cizilebilir';
import { erisimYazisi } from './erisim';
import { type YaziProps, yaziPropsToClassName } from './yaziPropsToClassName';

function YaziHam(props: YaziProps) {
  'use no memo';
  // The first truthy one of children, baslik, title and b is drawn. When all are falsy, children
  // itself is passed on, so a 0 isn't replaced by undefined.
  const { children, baslik, title, b, tekSatir, satirSayisi } = props;
  const { duz, hidden } = useGetStyle({
    classlar: yaziPropsToClassName(props),
    ozelStil: props.style2,
  });
  if (hidden) return null;
  return (
    <Text
      style={duz as StyleProp<TextStyle>}
      numberOfLines={tekSatir ? 1 : satirSayisi}
      ellipsizeMode="tail"
      selectable={props.nativeSelectable}
      maxFontSizeMultiplier={props.nativeEnCokKat}
      accessibilityLabel={erisimYazisi(props.accessTitle)}
      accessible={props.noAccess ? false : undefined}
    >
      {cizilebilir(children || baslik || title || b || children)}
    </Text>
  );
}

export const Yazi = memo(YaziHam);
export { Yazi as Yazi_Eski };
