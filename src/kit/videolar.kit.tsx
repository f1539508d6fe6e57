/*
 * Shows the video players in three settings: inside a post, in a small menu player, and with an
 * address that is meant to fail.
 */
import { GonderiVideo } from '../features/posts/video/GonderiVideo';
import { VideoMenuPlayer } from '../media/video/VideoMenuPlayer';
import { VideoPlayer } from '../media/video/VideoPlayer';
import { Kap } from '../ui/Kap';
import { resimCek } from '../ui/picture/resimAdresleri';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Videos';

// The sample videos of the local service.
const raf = { video: resimCek('/dosyalar/1.mp4'), genislik: 640, yukseklik: 360 };
/**
 * Taller than wide, 540 by 960, where raf is 640 by 360; the two shapes exercise both layouts.
 */
const deniz = { video: resimCek('/dosyalar/2.mp4'), genislik: 540, yukseklik: 960 };
const poster = resimCek('/resimler/fotograflar/102.svg');
/**
 * Has the shape of a React ref and is shared by both posts.
 */
const islemler = { current: null };

/**
 * Post ids come from the position, so deniz gets 1 and raf gets 2, whatever their file names say.
 * The video address is the key and must differ between entries. Only the first menu player has a
 * poster and controls.
 */
export default function Videolar() {
  return (
    <>
      <Yazi silik>Of a post, tall and wide</Yazi>
      {[deniz, raf].map((video, sira) => (
        <GonderiVideo
          key={video.video}
          gonderi={{ id: sira + 1, turu: 'videolar', alt: { videolar: { video } } }}
          uxTuru="normal"
          ekraniDoldur={false}
          gonderiIslemRef={islemler}
        />
      ))}
      <Yazi silik>In a sheet, with the phone's buttons and without</Yazi>
      <Kap className="flex-row gap-2">
        <VideoMenuPlayer item={{ ...deniz, poster }} width={100} kontrolleriGoster />
        <VideoMenuPlayer item={raf} width={100} />
      </Kap>
      <Yazi silik>That can't be played</Yazi>
      <VideoPlayer video={resimCek('/dosyalar/yok.mp4')} />
    </>
  );
}
