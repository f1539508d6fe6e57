/*
 * Prepares the page on which a video is added or its text edited, and chooses between error,
 * waiting and form. The id from the route decides the mode: with an id the stored video is read
 * first, without one the form may start from values handed over by the previous page. The form
 * appears once reading has ended and the draft store is there.
 */
import { useIslemIzni } from '../../../../api/useIslemIzni';
import { nu } from '../../../../base/nu';
import { konuAlanlari } from '../../../../forms/topic/taslakKonusu';
import { useTaslak } from '../../../../forms/useTaslak';
import { useCeviri } from '../../../../lang/useCeviri';
import { useGetNavParam } from '../../../../links/page/useGetNavParam';
import { useGetRouterCache } from '../../../../links/page/useGetRouterCache';
import type { Sayi } from '../../../../records/degerler';
import type { Konu } from '../../../../records/konu';
import { Kap } from '../../../../ui/Kap';
import { SayfaMesaj } from '../../../../ui/page/SayfaMesaj';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { UyeBekleniyor } from '../../../../ui/page/UyeBekleniyor';
import { useVideoBilgi } from './useVideoBilgi';
import type { VideoMetinleri } from './useVideoGonder';
import { VideoEkleForm } from './VideoEkleForm';

/**
 * What another page may pass along for a new video; each field can be missing and then starts
 * empty.
 */
type Devredilen = { konu?: Konu; baslik?: string; aciklama?: string };

function VideoEkle({ id }: { id?: Sayi }) {
  const { videoEkle, videoyuGuncelle } = useCeviri('videolar').ekleForm;
  const devredilen = useGetRouterCache<Devredilen>('videolar/ekle');
  const izin = useIslemIzni({ islem: 'videoYukleme', isOnMountKontrol: true });
  const { yukleniyor, hataMesaji, video, soruldu, yenidenDene } = useVideoBilgi(id);
  // Each video has a draft of its own: id 12 uses the key `video12`, a new video plain `video`.
  const taslak = useTaslak<VideoMetinleri>(`video${id ?? ''}`, !id);
  const sayfaBasligi = id ? videoyuGuncelle : videoEkle;

  // The comparison is with `undefined` because an empty message is an error too; a truthiness test
  // would let it fall through to the form.
  if (hataMesaji !== undefined) {
    return (
      <Kap className="flex-1 bg-ana">
        <SayfaMesaj menuBaslik={sayfaBasligi} mesajBilgi={hataMesaji} mesajOnPress={yenidenDene} />
      </Kap>
    );
  }
  // The form subscribes to the draft as soon as it mounts, so it must not be drawn before `taslak`
  // exists.
  if (yukleniyor || !taslak) {
    return (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={sayfaBasligi} />
        <UyeBekleniyor />
      </Kap>
    );
  }
  return (
    <VideoEkleForm
      id={id}
      sayfaBasligi={sayfaBasligi}
      engel={izin.isSorun && !id ? izin : undefined}
      video={video?.video?.video}
      soruldu={soruldu}
      ilk={{
        ...konuAlanlari(video ? video.konu : devredilen?.konu),
        baslik: (video ? video.baslik?.adi : devredilen?.baslik) ?? '',
        aciklama: (video ? video.aciklama : devredilen?.aciklama) ?? '',
      }}
      taslak={taslak}
    />
  );
}

/** Adds a video, or edits what is written about one. */
export function PageVideoEkle() {
  const param = useGetNavParam()<string | number | undefined>('id');
  // A missing id, or one that `nu` turns into 0, means adding a new video.
  const id = nu(param) ? param : undefined;
  // The key remounts the page when the id changes, so reading state and form fields of one video
  // do not carry over to another.
  return <VideoEkle key={id ?? ''} id={id} />;
}
