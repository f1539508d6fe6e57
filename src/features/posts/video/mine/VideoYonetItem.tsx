/*
 * Draws one of the member's videos as a row: a small player or a note that there is no video, then
 * title, state, topic, a way to its post and the description. The menu leads to the edit form or
 * to the deletion, which `useVideoSil` asks about, carries out and reports through `onChange`.
 * Missing parts of the record leave out their piece of the row.
 */
import { memo } from 'react';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkDynamic } from '../../../../links/useLinkDynamic';
import { VideoMenuPlayer } from '../../../../media/video/VideoMenuPlayer';
import { Buton } from '../../../../ui/button/Buton';
import { IkonMtNoktalarDikey } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { Label } from '../../../../ui/page/Label';
import { AcilirMenuListe } from '../../../../ui/sheet/AcilirMenuListe';
import { Metin } from '../../../../ui/text/Metin';
import { Yazi } from '../../../../ui/Yazi';
import type { VideoKaydi } from '../videoKaydi';
import { useVideoSil } from './useVideoSil';

const renkler = {
  yayinda: 'yesil',
  onayBekliyor: 'turuncu',
  red: 'kirmizi',
  noYayin: 'kirmizi',
  noVideo: 'kirmizi',
  silindi: 'kirmizi',
  gonderiArsiv: 'gri',
} as const;
/**
 * Narrows the free text in `durum` to a key of the colour table, which also picks the label's
 * text. Inherited names don't pass: 'toString' gives false here, though `in` would find it. For an
 * unknown or missing state no label is drawn.
 */
const bilinenMi = (durum: unknown): durum is keyof typeof renkler =>
  typeof durum === 'string' && Object.hasOwn(renkler, durum);

const WIDTH = 80;

type Props = {
  item: VideoKaydi;
  /** The video has been deleted. */
  onChange: () => void;
};

/**
 * The checks on `nu` are turned into booleans with `!!`, because a 0 to the left of `&&` would
 * itself be rendered.
 */
function VideoYonetItemHam({ item, onChange }: Props) {
  const { id, durum, konu, islemid, video } = item;
  const m = useCeviri('videolar');
  const { secenekler } = useCeviri('ortak');
  const link = useLinkDynamic();
  // The hook remembers the id it deleted, not a mere flag, so a row that is given another video is
  // not shown as deleting. Meanwhile the row is faded and its menu disabled.
  const { siliniyor, sor } = useVideoSil(item, onChange);
  return (
    <Kap
      className={`flex-row gap-3 mh-4 mt-3 p-3 rounded-2 border border-cizgi${siliniyor ? ' opacity-50' : ''}`}
    >
      <Kap style2={{ width: WIDTH }}>
        {video?.video ? (
          <VideoMenuPlayer
            item={{ video: video.video, poster: video.poster }}
            width={WIDTH}
            kontrolleriGoster
          />
        ) : (
          <Yazi silik fontSize={12}>
            {m.video_yok}
          </Yazi>
        )}
      </Kap>
      <Kap className="flex-1 gap-2 items-start">
        <Kap className="w-full pr-8">
          <Yazi fb>{item.baslik?.adi}</Yazi>
          <AcilirMenuListe
            className="absolute right-eksi-2 top-eksi-2 wh-10 rounded-full flex-center active:bg-button-selected"
            hitSlop={4}
            accessTitle={secenekler}
            disabled={siliniyor}
            liste={[
              { title: m.duzenle, onPress: link('videolar/ekle', { id }) },
              { title: m.sil, onPress: sor, kirmizi: true },
            ]}
          >
            <IkonMtNoktalarDikey fontSize={20} silik />
          </AcilirMenuListe>
        </Kap>
        {bilinenMi(durum) && <Label turu={renkler[durum]}>{m.durumlar[durum]}</Label>}
        {!!nu(konu?.id) && (
          <Yazi fm silik fontSize={14}>
            {m.konu}: {konu?.adi}
          </Yazi>
        )}
        {!!nu(islemid) && (
          <Buton size="small" variant="cizgi" onPress={link('gonderi/[id]', { id: islemid })}>
            {m.gonderiye_git}
          </Buton>
        )}
        <Metin parse={item.aciklamaParse} fontSize={14} />
      </Kap>
    </Kap>
  );
}

/** A member's own video, with what can be done to it. */
export const VideoYonetItem = memo(VideoYonetItemHam);
