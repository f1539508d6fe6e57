/*
 * Shows one picture on a dark screen with a close button and lets it be zoomed up to four times.
 * Once opened, it puts the keyboard away, measures the picture and tells the API which one was
 * opened. The measured size goes into state, and resmiSigdir turns it into the size that is drawn.
 */
import { useEffect, useState } from 'react';
import { ResumableZoom } from 'react-native-zoom-toolkit';
import { useApiGetObj } from '../../api/useApiGet';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { klavyeKapat } from '../../device/input/klavyeKapat';
import { useGetNavParamWithProps } from '../../links/page/useGetNavParamWithProps';
import { useGenislik, useYukseklik } from '../../style/useWindowSizes';
import { Kap } from '../../ui/Kap';
import { Resim } from '../../ui/picture/Resim';
import { resimBoyutu } from '../resimBoyutu';
import { ModalCarpi } from './ModalCarpi';
import { resmiSigdir } from './resmiSigdir';

/** Until the picture has been measured. */
const ilkBoyut = { width: 200, height: 400 };

/** One picture alone on black, to zoom into. */
export function ResimBuyut(props: { resim?: string; br?: number }) {
  const param = useGetNavParamWithProps(props);
  // Read once in the state initialiser, so later changes of the props or parameters do not swap
  // the picture.
  const [{ resim, yuvarlakMi }] = useState(() => ({
    resim: param('resim', ''),
    yuvarlakMi: !!param('br'),
  }));
  const [boyut, setBoyut] = useState(ilkBoyut);
  const pencere = { width: useGenislik(), height: useYukseklik() };
  const apiGet = useApiGetObj();

  const acildi = useNonReactiveCallback(() => {
    klavyeKapat('ResimBuyut');
    // A measurement that yields nothing leaves ilkBoyut in place, so the picture is still drawn.
    resimBoyutu(resim).then((olculen) => olculen && setBoyut(olculen));
    apiGet({ url: 'resimBuyut', data: { resim }, noMesaj: true, noGirisPopup: true });
  });
  useEffect(() => acildi(), [acildi]);

  // Worked out on each render, so a new window size refits the picture without a second
  // measurement.
  const { width, height } = resmiSigdir(boyut, pencere, yuvarlakMi);
  return (
    <Kap className="flex-1 bg-siyah-gunduz">
      <ModalCarpi />
      {!!resim && (
        <ResumableZoom maxScale={4} extendGestures>
          <Resim
            noOptimize
            src={resim}
            nativeImgStyle={{ width, height, borderRadius: yuvarlakMi ? width / 2 : 0 }}
          />
        </ResumableZoom>
      )}
    </Kap>
  );
}
