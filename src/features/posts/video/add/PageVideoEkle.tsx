import { useEffect, useState } from 'react';
import type { Konu } from '../../../../api/kayit/konu';
import { useIslemIzni } from '../../../../api/useIslemIzni';
import { nu } from '../../../../base/nu';
import { useFormOzuTaslagi } from '../../../../forms/fields/useFormOzuTaslagi';
import { useCeviri } from '../../../../lang/useCeviri';
import { useGetNavParam } from '../../../../nav/page/useGetNavParam';
import { useGetRouterCache } from '../../../../nav/page/useGetRouterCache';
import { Kap } from '../../../../ui/Kap';
import { SayfaMesaj } from '../../../../ui/page/SayfaMesaj';
import { SayfaYukleniyor } from '../../../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { useVideoBilgi } from './useVideoBilgi';
import { VideoEkleForm, type VideoMetinleri } from './VideoEkleForm';

type Devredilen = { konu?: Konu; baslik?: string; aciklama?: string };

/** Adds a video, or edits what is written about one. */
export function PageVideoEkle() {
  const { videoEkle, videoyuGuncelle } = useCeviri('videolar').ekleForm;
  const param = useGetNavParam()<string | number | undefined>('id');
  const id = nu(param) ? param : undefined;
  const devredilen = useGetRouterCache<Devredilen>('videolar/ekle');
  const izin = useIslemIzni({ islem: 'videoYukleme', isOnMountKontrol: true });
  const { yukleniyor, hataMesaji, video, yenidenDene } = useVideoBilgi(id);
  const taslak = useFormOzuTaslagi(`video${id ?? ''}`, ['baslik', 'aciklama']);
  const [yazilan, setYazilan] = useState<Partial<VideoMetinleri>>();
  useEffect(
    () => void taslak.initialValuesAsync().then((eski) => setYazilan(eski ?? {})),
    [taslak],
  );
  const sayfaBasligi = id ? videoyuGuncelle : videoEkle;

  if (hataMesaji !== undefined) {
    return (
      <Kap className="flex-1 bg-ana">
        <SayfaMesaj menuBaslik={sayfaBasligi} mesajBilgi={hataMesaji} mesajOnPress={yenidenDene} />
      </Kap>
    );
  }
  if (yukleniyor || !yazilan) {
    return (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={sayfaBasligi} />
        <SayfaYukleniyor />
      </Kap>
    );
  }
  return (
    <VideoEkleForm
      id={id}
      sayfaBasligi={sayfaBasligi}
      engel={izin.isSorun && !id ? izin : undefined}
      video={video?.video?.video}
      konu={video ? video.konu : devredilen?.konu}
      ilk={{
        baslik: (video ? video.baslik?.adi : devredilen?.baslik) ?? '',
        aciklama: (video ? video.aciklama : devredilen?.aciklama) ?? '',
      }}
      yazilan={yazilan}
      taslak={taslak}
    />
  );
}
