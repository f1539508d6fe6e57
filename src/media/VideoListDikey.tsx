/*
 * Draws one short video as a poster with its title below, and a press anywhere on it opens the
 * link made by useLinkKisaVideo. VideoResmi gets no onPress of its own, so the press belongs to
 * the outer Dugme.
 */
import { memo } from 'react';
import { useLinkKisaVideo } from '../links/useLinkKisaVideo';
import { kisaAd } from '../lists/kartKurallari';
import type { Gonderi } from '../records/gonderi';
import { Dugme } from '../ui/Dugme';
import { Kap } from '../ui/Kap';
import { Yazi } from '../ui/Yazi';
import { VideoResmi } from './VideoResmi';

/**
 * Each step down to the poster may be absent; VideoResmi then gets undefined and draws its icon.
 */
type VideoGonderisi = Gonderi & {
  baslikItem?: { adi?: string };
  alt?: { videolar?: { video?: { poster?: string } } };
};

function VideoListDikeyHam({ veri, small }: { veri: VideoGonderisi; small?: boolean }) {
  const videoLinki = useLinkKisaVideo();
  const adi = veri.baslikItem?.adi;
  return (
    <Dugme
      className={`active:opacity-75 ${small ? 'w-25 mr-2' : 'w-30 mr-4'}`}
      onPress={videoLinki({ gonderi: veri })}
    >
      <VideoResmi src={veri.alt?.videolar?.video?.poster} width={small ? 100 : 120} alt={adi} />
      <Kap className={small ? 'dr' : 'h-17'}>
        <Yazi tekSatir fm fontSize={small ? 12 : 13} className="mt-2">
          {kisaAd(adi)}
        </Yazi>
      </Kap>
    </Dugme>
  );
}

/** A short video in a strip. */
export const VideoListDikey = memo(VideoListDikeyHam);
