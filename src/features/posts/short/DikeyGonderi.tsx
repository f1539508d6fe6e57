/*
 * Draws a video post as a page of the full height and renders nothing for any other kind of post.
 * The exported component tests the kind first, so the hooks of the inner one run for videos only.
 * The inner one works out the styles and the size, then gives one ref of post actions to the
 * player, the buttons and the ad bar, which lets these siblings work together without state here.
 */
import { memo, useRef } from 'react';
import type { Gonderi } from '../../../records/gonderi';
import { useOrtaGenislik } from '../../../style/getOrtaGenislik';
import { Kap } from '../../../ui/Kap';
import type { GonderiIslemleri } from '../card/GonderiIslemRef';
import { useGonderiKok } from '../card/useGonderiKok';
import { GonderiReklamButon } from '../stats/GonderiReklamButon';
import { useGonderiStyle } from '../useGonderiStyle';
import { GonderiVideo } from '../video/GonderiVideo';
import { DikeyGonderiYazilari } from './DikeyGonderiYazilari';
import { GonderiAltButonlarDikey } from './GonderiAltButonlarDikey';
import { useDikeyYukseklik } from './useDikeyYukseklik';

type Props = {
  gonderiVeri: Gonderi;
  className?: string;
  isOnEkran: boolean;
  isOnEkranaYakin: boolean;
  /** Too far from the screen to hold a player. */
  noVideo?: boolean;
  /** Where it stands: on a topic's page it doesn't name the topic. */
  uxYer: string;
};

const UX_TURU = 'dikey';

function DikeyVideo({
  gonderiVeri: gonderi,
  className = '',
  uxYer,
  noVideo,
  ...gorunurluk
}: Props) {
  const styles = useGonderiStyle(UX_TURU);
  const height = useDikeyYukseklik();
  const width = useOrtaGenislik();
  const gonderiIslemRef = useRef<GonderiIslemleri>(null);
  // A truthy result means that this post draws nothing here. The return stands below the last
  // hook, because React needs the same hooks in the same order on each render.
  const yerine = useGonderiKok({ gonderi, isOnEkran: gorunurluk.isOnEkran, styles });
  if (yerine) return null;
  const buyukMu = styles.isDikeyAndBuyuk;
  // The ad bar itself draws nothing without a kind, so the same test decides here about the bar
  // and the corners.
  const reklamMi = !!gonderi.reklamButon?.tur;
  // The ad bar joins the lower edge, so with an ad only the upper corners are round. The small
  // layout doesn't use this value and keeps square corners.
  const kose = reklamMi ? 'rounded-t-3' : 'rounded-3';
  return (
    <Kap className={`self-center ${buyukMu ? 'pv-8' : ''} ${className}`} style2={{ width, height }}>
      <Kap className="flex-1 w-full">
        <Kap className={`flex-1 w-full overflow-hidden bg-siyah-gunduz ${buyukMu ? kose : ''}`}>
          {!noVideo && (
            <GonderiVideo
              ekraniDoldur
              gonderi={gonderi}
              uxTuru={UX_TURU}
              gonderiIslemRef={gonderiIslemRef}
              {...gorunurluk}
            />
          )}
          <DikeyGonderiYazilari gonderi={gonderi} styles={styles} uxYer={uxYer} />
        </Kap>
        <GonderiAltButonlarDikey
          gonderi={gonderi}
          uxTuru={UX_TURU}
          gonderiIslemRef={gonderiIslemRef}
          styles={styles}
        />
      </Kap>
      {reklamMi && (
        <GonderiReklamButon uxTuru={UX_TURU} gonderi={gonderi} gonderiIslemRef={gonderiIslemRef} />
      )}
    </Kap>
  );
}

/** A video post that fills the screen. */
export const DikeyGonderi = memo((p: Props) =>
  p.gonderiVeri.turu === 'videolar' ? <DikeyVideo {...p} /> : null,
);
