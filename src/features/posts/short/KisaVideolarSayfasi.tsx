/*
 * Shows short videos in a list that stops at each page, with the video from the opening link as a
 * header above the first row. Two stores, made once for the page, take the list's events: one
 * knows which pages may hold a player, the other whether the header video is in view. The videos
 * subscribe to them, so scrolling doesn't have to render this page again. When the header goes,
 * the list's position is corrected.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { Liste } from '../../../lists/Liste';
import type { ListeIslemleri, ListeRenderItem } from '../../../lists/listeTurleri';
import type { Gonderi } from '../../../records/gonderi';
import { useMesajHata } from '../../../state/message/useMesaj';
import { MevcutTemaContext, useMevcutTema } from '../../../style/temaContext';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { AcilanVideo } from './AcilanVideo';
import { acilanGorunurluguYap } from './acilanGorunurluguYap';
import { KisaVideo } from './KisaVideo';
import { useDikeyYukseklik } from './useDikeyYukseklik';
import { yakinSayfalarYap } from './yakinSayfalar';

const SAYFA = 'video/[id]';
/**
 * Milliseconds between scroll events, about one frame at 60 frames a second, so that the header
 * video learns early that it has left the screen.
 */
const HER_KARE = 16;

type GeriDonusumluListe = {
  getAbsoluteLastScrollOffset?: () => number;
  scrollToIndex?: (yer: { index: number; animated: boolean }) => Promise<void>;
  recomputeViewableItems?: () => void;
};

/** The video that the opening link handed over; some links know only its picture. */
function useAcilanGonderi() {
  const gonderi = useGetRouterCache<{ gonderi: Gonderi }>(SAYFA)?.gonderi;
  // A post without its kind or its writer can't fill a page at once, so it counts as not handed
  // over and the list starts without a header.
  return gonderi?.turu === 'videolar' && gonderi.uye ? gonderi : undefined;
}

/** Short videos, one screen each. */
export function KisaVideolarSayfasi() {
  const { id = '' } = useGetParamsV2<{ id: string }>(SAYFA);
  const { yenidenDene, birHataOlustu } = useCeviri('ortak');
  const mesajHata = useMesajHata();
  // Read outside the dark theme that wraps the list, and given back to each video, so that only
  // the list's own messages are forced to dark.
  const tema = useMevcutTema();
  // The box, the page step of the list and the divisor of the scroll offset all use this one
  // height. If they differed, the stops would drift away from the pages.
  const height = useDikeyYukseklik();
  const acilan = useAcilanGonderi();
  const acilanId = acilan?.id;
  // Nothing sets this back to false: after a refresh the header video stays away for as long as
  // the page is mounted.
  const [yenilendi, setYenilendi] = useState(false);
  const [sayfalar] = useState(yakinSayfalarYap);
  // At a height of 800, an offset of 600 gives 0.75 and the header video still counts as seen if
  // no row does; 640 gives 0.8 and it no longer does.
  const [acilanGorunurlugu] = useState(acilanGorunurluguYap);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  const listRef = useRef<GeriDonusumluListe>(null);
  // Without its header the list goes on counting from there, and no video plays until it is scrolled.
  const yeriniBul = async () => {
    const liste = listRef.current;
    // An offset of 0 or more needs no correction. With -800 it goes on, and also without a list or
    // without the method, because Number(undefined) is NaN and the comparison fails.
    if (Number(liste?.getAbsoluteLastScrollOffset?.()) >= 0) return;
    await liste?.scrollToIndex?.({ index: 0, animated: false });
    // Comes after the awaited scroll, so that what is visible is worked out for the new place.
    liste?.recomputeViewableItems?.();
  };
  // Shaped like a ref but made anew for each id, so the list gets a new object with the right id
  // in the same render.
  const apiPropsRef = useMemo(() => ({ current: { id } }), [id]);

  // It stands on top already.
  const acilanMi = useCallback(
    (satirId: unknown) => !!acilanId && String(acilanId) === String(satirId),
    [acilanId],
  );
  const renderItem = useCallback<ListeRenderItem>(
    ({ item, index, turu, isOnEkran, isOnEkranaYakin }) => {
      const gonderi = item as Gonderi;
      // The row's kind and the post's kind are two different fields, and both must fit.
      if (turu !== 'gonderi' || gonderi.turu !== 'videolar') return null;
      if (acilanMi(gonderi.id)) return null;
      return (
        <MevcutTemaContext value={tema}>
          <KisaVideo
            gonderi={gonderi}
            sira={index}
            sayfalar={sayfalar}
            isOnEkran={isOnEkran}
            isOnEkranaYakin={isOnEkranaYakin}
          />
        </MevcutTemaContext>
      );
    },
    [acilanMi, tema, sayfalar],
  );

  return (
    <Kap className="flex-1 bg-siyah-gunduz">
      {/* A list stops at every multiple of its own height. */}
      <Kap className="w-full" style2={{ height }}>
        {/* What the list itself says stands on black. */}
        <MevcutTemaContext value="gece">
          <Liste
            url="v2/videolar/kisalar"
            apiPropsRef={apiPropsRef}
            listRef={listRef}
            listIslemRef={listIslemRef}
            renderItem={renderItem}
            sayfaYuksekligi={height}
            nativeNoReklam
            nativeCubukGizle
            nativeYenileniyorOffsetTop={10}
            scrollEventThrottle={HER_KARE}
            onScroll={(y) => acilanGorunurlugu.kaydi(y / height)}
            onVisibledItemChange={(satir) => {
              // Stands before the return below, because the store of near pages counts each row,
              // also the one that draws nothing.
              sayfalar.isle(satir);
              // The row of the opened video is empty. Counted as a visible row, it would tell the
              // header video that another one has taken its place, and that would stop it.
              if (acilanMi(satir.item.id)) return;
              acilanGorunurlugu.satirDegisti(satir.index, satir.isVisible);
            }}
            onYenile={() => setYenilendi(true)}
            onYuklendi={yeriniBul}
            onApiBasarisiz={({ sonuclar, sayfa }) => {
              // With rows on the screen the empty view isn't there to show an error, so a failed
              // first page gets a message. Without rows the empty view shows the error and a retry
              // button.
              const satirVarMi = !!listIslemRef.current?.getData?.().length;
              if (sayfa === 1 && satirVarMi) mesajHata(sonuclar.hataMesaji || birHataOlustu);
            }}
            header={
              acilan && !yenilendi ? (
                <MevcutTemaContext value={tema}>
                  <AcilanVideo
                    ilkGonderi={acilan}
                    acilanGorunurlugu={acilanGorunurlugu}
                    sayfalar={sayfalar}
                    onGitti={yeriniBul}
                  />
                </MevcutTemaContext>
              ) : null
            }
            bosRender={({ loading, hataMetni }) => (
              <Kap className="w-full" style2={{ height }}>
                {loading ? (
                  <Yukleniyor beyaz />
                ) : (
                  <MesajYaz
                    siyah
                    baslik={hataMetni}
                    butonBaslik={yenidenDene}
                    butonOnPress={() => listIslemRef.current?.listeSifirla?.([], 'yenidenDene')}
                  />
                )}
              </Kap>
            )}
          />
        </MevcutTemaContext>
      </Kap>
    </Kap>
  );
}
