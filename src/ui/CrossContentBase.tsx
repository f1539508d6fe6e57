import { type ReactNode, type Ref, useRef } from 'react';
import type { ScrollView, StyleProp, ViewStyle } from 'react-native';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { KlavyeScroll, klavyeYuksekligi } from '../device/input/klavye';
import { useGetParamsV2 } from '../links/page/useGetParamsV2';
import { useGetStyle } from '../style/useGetStyle';
import { useYukseklik } from '../style/useWindowSizes';
import { ImlecGostericiContext } from './ImlecGostericiContext';

/** Room below the cursor for the line that follows. */
const SATIR_PAYI = 60;

type Props = {
  children?: ReactNode;
  contentClassName?: string;
  /** What the keyboard leaves clear below the focused field, in points: the finds of a search. */
  alanAlti?: number;
};

/** The page of a form: keeps the focused field clear of the keyboard. */
export function CrossContentBase({ children, contentClassName = '', alanAlti }: Props) {
  const { style } = useGetStyle({ classlar: 'bg-ana flex-1' });
  const { modal } = useGetParamsV2<{ modal?: unknown }>('');
  // Above the tabs a page ends higher than the new-post button.
  const altBosluk = modal ? 'pb-safe-xl' : 'pb-20';
  const icerik = useGetStyle({ classlar: `${contentClassName} ${altBosluk}` });
  const scrollRef = useRef<ScrollView>(null);
  const kaydirilan = useRef(0);
  const pencere = useYukseklik();
  const imleciGoster = useNonReactiveCallback((pencereY: number) => {
    const ortulen = pencereY + SATIR_PAYI - (pencere - klavyeYuksekligi());
    if (ortulen > 0) scrollRef.current?.scrollTo({ y: kaydirilan.current + ortulen });
  });
  return (
    <KlavyeScroll
      ref={scrollRef as Ref<never>}
      bottomOffset={alanAlti}
      onScroll={({ nativeEvent }) => {
        kaydirilan.current = nativeEvent.contentOffset.y;
      }}
      style={style as StyleProp<ViewStyle>}
      contentContainerStyle={icerik.style as StyleProp<ViewStyle>}
      scrollEventThrottle={100}
      keyboardShouldPersistTaps="always"
    >
      <ImlecGostericiContext value={imleciGoster}>{children}</ImlecGostericiContext>
    </KlavyeScroll>
  );
}
