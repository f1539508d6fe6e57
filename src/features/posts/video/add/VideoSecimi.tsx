import { useCeviri } from '../../../../lang/useCeviri';
import { useGetVideoHeight } from '../../../../media/video/useGetVideoHeight';
import { VideoPlayer } from '../../../../media/video/VideoPlayer';
import { Buton } from '../../../../ui/button/Buton';
import { Dugme } from '../../../../ui/Dugme';
import { IkonHata, IkonVideolarBos } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';

const GENISLIK = 200;

type Props = {
  /** The address of the file, on the phone or at the service. */
  video?: string;
  /** Opens the phone's library; a stored video keeps its file. */
  sec?: () => void;
};

/** The video of the form, or the place to choose it. */
export function VideoSecimi({ video, sec }: Props) {
  const { videoSec, videoYuklenmedi, degistir } = useCeviri('videolar').ekleForm;
  const yukseklikBul = useGetVideoHeight();
  if (!video) {
    const Ikon = sec ? IkonVideolarBos : IkonHata;
    return (
      <Dugme
        className="self-center flex-center gap-2 rounded-2 border border-cizgi-baskin active:bg-button-selected"
        style2={{ width: GENISLIK, height: yukseklikBul(GENISLIK) }}
        onPress={sec}
        noPress={!sec}
      >
        <Ikon fontSize={30} silik />
        <Yazi silik>{sec ? videoSec : videoYuklenmedi}</Yazi>
      </Dugme>
    );
  }
  return (
    <Kap className="self-center gap-2">
      <Kap className="rounded-2 overflow-hidden" style2={{ width: GENISLIK }}>
        <VideoPlayer video={video} isOdaklandi baseWidthForce={GENISLIK} />
      </Kap>
      {sec && (
        <Kap className="self-end">
          <Buton variant="cizgi" size="small" onPress={sec}>
            {degistir}
          </Buton>
        </Kap>
      )}
    </Kap>
  );
}
