/*
 * Shows one topic with its head, section tabs, filters and a list whose contents follow the
 * address. The address parameters become the list's request, and the list's answer also carries
 * the topic record, which then fills the head, the top bar and the menus. Until that answer comes,
 * the page uses the record handed over by the previous screen, or an empty one that knows only its
 * address name. Scrolling down moves the topic's name and buttons into the top bar.
 */
import { useMemo, useRef, useState } from 'react';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import {
  konularDefaultBolum,
  konularDefaultSiralama,
} from '../../../links/routes/routerDefaultParams';
import { useLinkKonu } from '../../../links/useLinkKonu';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { Konu } from '../../../records/konu';
import { Kap } from '../../../ui/Kap';
import { Menu } from '../../../ui/page/Menu';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useIcerikHeader } from '../../../ui/page/useIcerikHeader';
import { KonuBolumAciklama } from './KonuBolumAciklama';
import { KonuDugmeleri } from './KonuDugmeleri';
import { KonuProfilFiltreler } from './KonuProfilFiltreler';
import { KonuProfilMenu } from './KonuProfilMenu';
import { KonuProfilUst } from './KonuProfilUst';
import { gonderiTuruMu, konuBolumleri } from './konuBolumleri';

/**
 * The comparison is strict: at an offset of 50 the bar is still empty, at 51 it shows the title.
 */
const BASLIK_GORUNUR = 50;
const HER_KARE = 16;

type Params = Partial<Record<'seo_adi' | 'bolum' | 's' | 'q' | 'uye', string | null>>;

/** A topic: what is written under it, and the books and readers that belong to it. */
export function KonuSayfasi() {
  const m = useCeviri('bolumler');
  const { konu: konuYazisi } = useCeviri('konular');
  const params = useGetParamsV2<Params>('konu/[seo_adi]');
  const seo_adi = params.seo_adi ?? '';
  // An empty string falls back to the default here as well, not just a missing value.
  const bolum = params.bolum || konularDefaultBolum;
  const s = params.s || konularDefaultSiralama;
  // A removed parameter is null.
  const q = params.q ?? '';
  const uye = params.uye ?? '';
  const verilen = useGetRouterCache<{ item: Konu }>('konu/[seo_adi]')?.item;
  // An empty id marks a topic that isn't known yet; the checks on konu.id below rely on it.
  const ilkKonu: Konu = verilen?.id ? verilen : { id: '', adi: '', seo_adi };
  const [konu = ilkKonu, setKonu] = useGuncelKayit('konu', ilkKonu);
  // The first answer clears this and nothing here sets it again, so later changes of section don't
  // bring the placeholders back.
  const [loading, setLoading] = useState(true);
  const [gelmediMi, setGelmediMi] = useState(false);
  const [kaydiMi, setKaydiMi] = useState(false);
  const listRef = useRef<unknown>(null);
  const konuLinki = useLinkKonu();
  const renderItem = useListeRenderItem('konu');
  // The object keeps its identity until one of the five values changes, so a scroll or a loading
  // change doesn't look like a new request.
  const apiPropsRef = useMemo(
    () => ({ current: { seo_adi, bolum, s, q, uye } }),
    [seo_adi, bolum, s, q, uye],
  );
  // All kinds of posts light up the first tab: for "alintilar" the menu is given "gonderiler",
  // while the filters still get "alintilar".
  const gonderiMi = gonderiTuruMu(bolum);

  // The service has said neither that the topic exists nor that it doesn't.
  const bilinmiyorMu = gelmediMi && !konu.id;
  const { render, fadeAnim, nativeContentStyle2 } = useIcerikHeader({
    header: !bilinmiyorMu && <KonuProfilUst konu={konu} loading={loading} />,
    menu: (
      <Menu
        menu={konuBolumleri.map((seo) => ({ seo, baslik: m[seo] }))}
        seo={gonderiMi ? 'gonderiler' : bolum}
        itemOnPress={(seo) => konuLinki({ item: konu, bolum: seo })}
      />
    ),
    listRef,
    paramsBolum: bolum,
    defaultBolum: konularDefaultBolum,
  });
  const basligi = konu.resim
    ? { resimAdresi: konu.resim, resimTuru: 'yazar' }
    : { resimAdresi: konu.adi, resimTuru: 'yazi' };
  // The title waits for loading to end, even if the page has already been scrolled.
  const ustteMi = kaydiMi && !loading;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        {...(ustteMi && basligi)}
        baslik={ustteMi ? konu.adi || konuYazisi : ''}
        sagButon={
          !loading && (
            <Kap className="flex-row items-center mr-2">
              {kaydiMi && !!konu.id && <KonuDugmeleri konu={konu} />}
              <KonuProfilMenu konu={konu} />
            </Kap>
          )
        }
      />
      <Liste
        url="konu"
        apiPropsRef={apiPropsRef}
        onApiSonuclandi={({ sonuclar }: { sonuclar: ListeCevabi & { konu?: Konu | null } }) => {
          // An answer without a topic leaves the earlier record in place.
          if (sonuclar.konu) setKonu(sonuclar.konu);
          // An error that has its own text counts as an answer from the service. With an error, no
          // text and an empty id, bilinmiyorMu becomes true and the head is dropped, so it doesn't
          // claim that the topic wasn't found.
          setGelmediMi(!!sonuclar.hata && !sonuclar.hataMetni);
          setLoading(false);
        }}
        renderItem={renderItem}
        listRef={listRef}
        nativeListe="animatedFlashlist"
        animatedVal={fadeAnim}
        nativeContentStyle2={nativeContentStyle2}
        scrollEventThrottle={HER_KARE}
        onScroll={(y) => setKaydiMi(y > BASLIK_GORUNUR)}
        header={
          <>
            {render}
            {gonderiMi || bolum === 'videolar' ? (
              <KonuProfilFiltreler bolum={bolum} konu={konu} />
            ) : (
              <KonuBolumAciklama bolum={bolum} />
            )}
          </>
        }
      />
    </Kap>
  );
}
