import { useCallback, useEffect, useState } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { fitContainer, Gallery, type VerticalPullOptions } from 'react-native-zoom-toolkit';
import { useCeviri } from '../lang/useCeviri';
import { useNativeIsFocused } from '../lists/useNativeIsFocused';
import { useGenislik, useYukseklik } from '../style/useWindowSizes';
import { Dugme } from '../ui/Dugme';
import { IkonMtCarpi } from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';
import { Resim } from '../ui/picture/Resim';
import { Yazi } from '../ui/Yazi';
import { type Boyut, resimBoyutu } from './resimBoyutu';

type Props = {
  /** The addresses of the full pictures. */
  resimler: string[];
  /** The one shown first. */
  sira: number;
  onKapat: () => void;
};

/** Points that a picture must be pulled up or down to close the viewer. */
const KAPATAN_CEKIS = 100;

function Sayfa({ adres }: { adres: string }) {
  const pencere = { width: useGenislik(), height: useYukseklik() };
  const [boyut, setBoyut] = useState<Boyut>();
  useEffect(() => {
    let gittiMi = false;
    resimBoyutu(adres).then((olculen) => !gittiMi && setBoyut(olculen));
    return () => {
      gittiMi = true;
    };
  }, [adres]);
  // As large as it is seen: zoomed in, its edges are where the reader can't pan on.
  const yer = boyut ? fitContainer(boyut.width / boyut.height, pencere) : pencere;
  return <Resim noOptimize src={adres} contentFit="contain" nativeImgStyle={yer} />;
}

/** Pictures over the whole screen: swipe to the next, pinch to come closer, pull down to close. */
export function ResimGorucu({ resimler, sira, onKapat }: Props) {
  const { kapat } = useCeviri('ortak');
  const [gorulen, setGorulen] = useState(sira);
  // A link or a notification has opened another page, which would stay hidden below.
  const odakta = useNativeIsFocused();
  useEffect(() => {
    if (!odakta) onKapat();
  }, [odakta, onKapat]);
  const cekildi = useCallback(
    ({ released, translateY }: VerticalPullOptions) => {
      'worklet';
      if (released && Math.abs(translateY) > KAPATAN_CEKIS) scheduleOnRN(onKapat);
    },
    [onKapat],
  );
  return (
    <Modal transparent animationType="fade" onRequestClose={onKapat}>
      <GestureHandlerRootView style={StyleSheet.absoluteFill}>
        {/* In the preview a tap would go on to the post that the picture stands in, and two would like it. */}
        <Dugme noButtonRole accessible={false} className="flex-1 bg-overflow-color">
          <Gallery
            data={resimler}
            initialIndex={sira}
            maxScale={4}
            keyExtractor={(adres, no) => `${no}-${adres}`}
            renderItem={(adres) => <Sayfa adres={adres} />}
            onIndexChange={setGorulen}
            onVerticalPull={cekildi}
          />
          <Kap className="absolute left top w-full pt-safe pointer-events-box-none">
            <Kap className="flex-row items-center justify-between ph-4 pv-3 pointer-events-box-none">
              <Dugme
                className="wh-10 rounded-full flex-center bg-overflow-color-v2"
                onPress={onKapat}
                accessTitle={kapat}
                hitSlop={8}
              >
                <IkonMtCarpi fontSize={20} color="beyaz-gunduz" />
              </Dugme>
              {resimler.length > 1 && (
                <Kap className="rounded-3 ph-2 pv-1 bg-overflow-color-v2">
                  <Yazi fm fontSize={13} color="beyaz-gunduz">
                    {gorulen + 1}/{resimler.length}
                  </Yazi>
                </Kap>
              )}
            </Kap>
          </Kap>
        </Dugme>
      </GestureHandlerRootView>
    </Modal>
  );
}
