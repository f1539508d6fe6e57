/*
 * Draws the page of one story, and can start from an item left in the router cache. That item goes
 * into `useProfilItem` as a first value, so the head of the page can show while the full record
 * loads. The chapters wait for `soruldu`; until then a spinner or a message with a retry stands in
 * their place. Focus on the page calls `tazele`, while the retries and the top bar's buttons get
 * `yukle`.
 */
import { useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { useSayfaOnFocus } from '../../../links/page/useSayfaOnFocus';
import { idSeoParcala } from '../../../links/routes/idSeoParcala';
import type { Hikaye } from '../../../records/hikaye';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Scroll } from '../../../ui/Scroll';
import { HikayeItem } from '../HikayeItem';
import { HikayeProfilBolumler } from './HikayeProfilBolumler';
import { HikayeProfilHakkinda } from './HikayeProfilHakkinda';
import { HikayeProfilSagButonlar } from './HikayeProfilSagButonlar';
import { useHikayeGosterimEkle } from './useHikayeGosterimEkle';
import { useProfilItem } from './useProfilItem';

/**
 * How far the page must be scrolled before the top bar shows a title: 31 shows it, 30 does not
 * yet.
 */
const BASLIK_GORUNUR = 30;

/** A story: what it is about, who wrote it, and its chapters. */
export function HikayeProfil() {
  const { baslik } = useCeviri('bolumler').hikayeProfil;
  const { idSeo } = useGetParamsV2<{ idSeo: string }>('hikaye/[idSeo]');
  const id = idSeoParcala(idSeo);
  const verilen = useGetRouterCache<{ item: Hikaye }>('hikaye/[idSeo]')?.item;
  const profil = useProfilItem<Hikaye>('hikayeler/profil', id, verilen);
  const { item, mesgul, yukle } = profil;
  const [kaydiMi, setKaydiMi] = useState(false);
  useHikayeGosterimEkle({ id: String(id), isBolum: false });
  // Back from a chapter, its mark is fresh.
  useSayfaOnFocus(() => void profil.tazele());

  // Loading fills the whole page only when there is no item to show; with one from the cache the
  // page below is drawn even while `mesgul` is set.
  if (!item?.id) {
    return mesgul ? (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={baslik} />
        <SayfaYukleniyor />
      </Kap>
    ) : (
      <Kap className="flex-1 bg-ana">
        <SayfaMesaj menuBaslik={baslik} mesajOnPress={yukle} />
      </Kap>
    );
  }
  // The bar has no title at the top of the page, where `HikayeItem` stands. Scrolled down, it
  // takes the story's title, or the general one if that is empty.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={kaydiMi ? item.baslik || baslik : ''}
        sagButon={<HikayeProfilSagButonlar item={item} yenile={yukle} />}
      />
      <Scroll
        nativeOnYenile={yukle}
        onScroll={({ scrollTop }) => setKaydiMi(scrollTop > BASLIK_GORUNUR)}
        contentClassName="pb-20 gap-6"
      >
        <HikayeItem item={item} uxTuru="hikayeProfil" />
        <HikayeProfilHakkinda item={item} />
        {/* The card that led here knows no chapters yet. */}
        {(!!profil.soruldu && <HikayeProfilBolumler item={item} />) ||
          (mesgul ? <Yukleniyor /> : <MesajYaz butonOnPress={yukle} />)}
      </Scroll>
    </Kap>
  );
}
