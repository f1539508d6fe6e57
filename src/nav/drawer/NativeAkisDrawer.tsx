import { type ReactNode, startTransition, useCallback, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Drawer } from 'react-native-drawer-layout';
import type { PanGesture } from 'react-native-gesture-handler';
import { geriTusu } from '../../device/screen/geriTusu';
import { useCeviri } from '../../lang/useCeviri';
import { useDurum } from '../../state/useDurum';
import { useUyeBilgileri, useUyeDurum } from '../../state/useUyeBilgileri';
import { useGetStyle } from '../../style/useGetStyle';
import { useGenislik } from '../../style/useWindowSizes';
import { CiftDokunusEngeli } from '../../ui/CiftDokunusEngeli';
import { useDrawerIsOpen, useSetDrawer } from '../../ui/drawer/DrawerProvider';
import { HataSiniri } from '../../ui/HataSiniri';
import { Kap } from '../../ui/Kap';
import { HataMesaji } from '../../ui/page/HataMesaji';
import { Scroll } from '../../ui/Scroll';
import { acikMenuSayisi } from '../../ui/sheet/acikMenuler';
import { useDrawerSwipeDisabled } from '../../ui/tabs/DrawerSwipeProvider';
import { DrawerBaslik } from './DrawerBaslik';
import { DrawerFooter } from './DrawerFooter';
import { DrawerIc } from './DrawerIc';
import { DrawerOkurKutusu } from './DrawerOkurKutusu';

const tamYer = { flex: 1 };
const KENAR = 32;
const EN_AZ_YOL = 24;
const EN_AZ_HIZ = 250;
const ICERIK_GECIKMESI = 1500;

function OkurKutusu({ kapat }: { kapat: () => void }) {
  const uye = useUyeBilgileri();
  return useUyeDurum() ? <DrawerOkurKutusu uyeBilgileri={uye} setHiddenVisible={kapat} /> : null;
}

const Icerik = ({ kapat }: { kapat: () => void }) => (
  <Kap className="flex-1 pt-safe">
    <HataSiniri Yerine={HataMesaji}>
      <OkurKutusu kapat={kapat} />
      <DrawerBaslik mini={false} />
      <Scroll className="flex-1" contentClassName="pb-safe gap-1 ph-4">
        <DrawerIc closeDrawer={kapat} />
      </Scroll>
      <DrawerFooter closeDrawer={kapat} />
    </HataSiniri>
  </Kap>
);

/** The side drawer around the tabs. */
export function NativeAkisDrawer({ children }: { children: ReactNode }) {
  const m = useCeviri('ortak');
  const acik = useDrawerIsOpen();
  const setDrawer = useSetDrawer();
  const kaydirmaKapali = useDrawerSwipeDisabled();
  const genislik = useGenislik();
  const akisMi = useDurum(
    ({ genelCevap }) => !genelCevap.nativeMevcutSayfa || genelCevap.nativeMevcutSayfa === 'akis',
  );
  const takiplerMi = useDurum(({ genelCevap }) => genelCevap.nativeMevcutSayfa === 'takipler');
  const kaydirilir = (akisMi || takiplerMi) && !kaydirmaKapali;
  const { style } = useGetStyle({ classlar: 'bg-ana' });
  const kapat = useCallback(() => setDrawer(false), [setDrawer]);

  // The first screen comes first; the menu is there before a finger can pull it out.
  const [hazirMi, setHazirMi] = useState(false);
  // Once shown it stays: a sheet that it opens outlives the drawer's closing. In one state with the other, React would
  // take it back while the transition is still being drawn.
  const [acildiMi, setAcildiMi] = useState(false);
  if (acik && !acildiMi) setAcildiMi(true);
  useEffect(() => {
    const goster = () => startTransition(() => setHazirMi(true));
    const zamanlayici = setTimeout(goster, ICERIK_GECIKMESI);
    return () => clearTimeout(zamanlayici);
  }, []);

  // A sheet opened from the drawer closes first.
  useEffect(() => {
    if (!acik) return;
    return geriTusu.dinle(() => {
      if (acikMenuSayisi() > 0) return false;
      kapat();
      return true;
    });
  }, [acik, kapat]);

  const hareketAyarla = useCallback(
    (hareket: PanGesture) => {
      if (!kaydirilir) return hareket.failOffsetX([0, 0]).failOffsetY([0, 0]);
      if (acik) return hareket.activeOffsetX([-1, 1]);
      return hareket.failOffsetX(-1).activeOffsetX(5);
    },
    [kaydirilir, acik],
  );
  return (
    <View style={tamYer}>
      <Drawer
        open={acik}
        onOpen={() => setDrawer(true)}
        onClose={kapat}
        drawerType="slide"
        swipeEnabled={kaydirilir}
        swipeEdgeWidth={akisMi ? genislik : KENAR}
        swipeMinDistance={EN_AZ_YOL}
        swipeMinVelocity={EN_AZ_HIZ}
        configureGestureHandler={hareketAyarla as never}
        overlayAccessibilityLabel={m.kapat}
        drawerStyle={style as StyleProp<ViewStyle>}
        renderDrawerContent={() => (
          // The library hides the closed drawer from screen readers on phones alone.
          <View aria-hidden={!acik} style={tamYer}>
            {(acildiMi || hazirMi) && <Icerik kapat={kapat} />}
          </View>
        )}
      >
        {children}
      </Drawer>
      <CiftDokunusEngeli key={`${acik}`} />
    </View>
  );
}
