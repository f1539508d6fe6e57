import { type RefObject, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { nu } from '../../../base/nu';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { okurDefaultBolum } from '../../../links/routes/routerDefaultParams';
import type { ListIslemRef } from '../../../lists/listeTurleri';
import { uiKapakOlcusu } from '../../../style/uiKapakOlcusu';
import { useGenislik, useYukseklikHam } from '../../../style/useWindowSizes';
import { Kap } from '../../../ui/Kap';
import { useIcerikScrollHeader } from '../../../ui/page/useIcerikScrollHeader';
import { OkurUst } from './header/OkurUst';
import { ProfilUstCubuk } from './header/ProfilUstCubuk';
import { OkurMenu } from './OkurMenu';
import type { ProfilOkuru } from './profilOkuru';

type Istek = {
  okur: ProfilOkuru;
  loading: boolean;
  /** The service has sent the whole record. */
  tamMi: boolean;
  /** Blocked either way, or closed. */
  engelDurumu: boolean;
  isHesapSekmesi: boolean;
  ustMenuSolYok: boolean;
  listRef: RefObject<unknown>;
  listIslemRef: ListIslemRef;
};

const UZAK = 100_000;
const OLCULMEDI = 10;

/** A profile's header: its body scrolls away under the top bar, where the section tabs stay. */
export function useOkurProfilHeader({ listRef, listIslemRef, ...profil }: Istek) {
  const { okur, loading, isHesapSekmesi } = profil;
  const { bolum } = useGetParamsV2<{ bolum?: string | null }>('[id]');
  const genislik = useGenislik();
  const listeBoyu = useYukseklikHam();
  const [animasyon] = useState(() => ({ current: new Animated.Value(0) }));
  const [govde, setGovde] = useState(OLCULMEDI);
  const [cubuk, setCubuk] = useState(OLCULMEDI);
  const govdeRef = useRef(OLCULMEDI);
  const cubukRef = useRef(OLCULMEDI);
  useIcerikScrollHeader({
    heightRef: govdeRef,
    eksi: cubukRef,
    listRef,
    paramsBolum: bolum || okurDefaultBolum,
    defaultBolum: okurDefaultBolum,
  });

  const izle = (girdi: number[], cikti: number[]) =>
    animasyon.current.interpolate({
      inputRange: girdi,
      outputRange: cikti,
      extrapolate: 'clamp',
    });
  const tutunma = Math.max(govde - cubuk, 1);
  // A section with few rows has the room to begin under its tabs too.
  const nativeContentStyle2 =
    bolum && nu(okur.isGorunur) ? { minHeight: tutunma + listeBoyu } : undefined;
  const blok = izle([0, tutunma, tutunma + UZAK], [0, 0, UZAK]);
  const belirme = izle([0, Math.max(cubuk / 2, 1)], [0, 1]);
  const kararma = izle([0, Math.max(genislik * uiKapakOlcusu - cubuk, 1)], [0, 1]);
  // Pulled down, the list leaves the cover at the top of the screen.
  const kapak = izle([-5000, 0], [-5000, 0]);

  const render = (
    // What follows in the list's header passes under the tabs.
    <Kap className="w-full z-index-1">
      <Kap nativeAnimatedView style2={{ zIndex: 1, transform: [{ translateY: blok }] }}>
        <Kap
          onResize={({ height }) => {
            govdeRef.current = height;
            setGovde(height);
          }}
        >
          <OkurUst
            {...profil}
            nativeKapakStyle={{ transform: [{ translateY: kapak }] }}
            onKonuChanged={() => listIslemRef.current?.yenile?.()}
          />
        </Kap>
        <OkurMenu okur={okur} isLoading={loading} />
      </Kap>
    </Kap>
  );
  // Over the list, not in it: its buttons stay in place whatever scrolls.
  const ustCubuk = (
    <Kap className="absolute left top w-full z-index-1">
      <ProfilUstCubuk
        okur={okur}
        isHesapSekmesi={isHesapSekmesi}
        ustMenuSolYok={profil.ustMenuSolYok}
        listIslemRef={listIslemRef}
        belirme={belirme}
        kararma={kararma}
        onResize={({ height }) => {
          cubukRef.current = height;
          setCubuk(height);
        }}
      />
    </Kap>
  );
  return { render, ustCubuk, fadeAnim: animasyon, nativeContentStyle2 };
}
