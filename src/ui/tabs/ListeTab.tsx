/*
 * Draws a row of top tabs with a screen for each enabled one. Route params decide which tab opens
 * first and what each screen receives. The sticky-header hook feeds both the tab bar and, through
 * context, the lists inside the screens. The index of the tab in front lives in a ref: the state
 * listener writes it, and the drawer lock and the tab-press handler read it. Sheets are mounted
 * beside the navigator and reached through a map of refs keyed by tab.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, memo, type ReactNode, useCallback, useRef, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { ilkTabParami } from '../../links/page/icTab';
import { ekranSayfasi } from '../../links/page/kokNavigasyon';
import { ListeTabNativeTabParamKey } from '../../links/page/useListeTabGetItem';
import { useNavRoute } from '../../links/page/useNavRoute';
import { rotaBul } from '../../links/routes/rotaBul';
import type { YolParams } from '../../links/routes/YolParams';
import { useGetStyle } from '../../style/useGetStyle';
import { useGenislik } from '../../style/useWindowSizes';
import type { IkonTuru, RenkAdi } from '../icon/ikonProps';
import { UstMenu } from '../page/UstMenu';
import { AcilirMenu } from '../sheet/AcilirMenu';
import type { AcilirMenuIcerigi, AcilirMenuIslemleri } from '../sheet/acilirMenuProps';
import { CekmeceHareketi } from './CekmeceHareketi';
import { useSetDrawerSwipeDisabled } from './DrawerSwipeProvider';
import { icEkranSiniri } from './ekranSiniri';
import { NativeStickyContext } from './NativeStickyContext';
import { tabGeriDavranisi } from './navigatorAyarlari';
import { TabBarLabel } from './TabBarLabel';
import { TabBarNative } from './TabBarNative';
import { useNativeListeStickyHeader } from './useNativeListeStickyHeader';

export type ListeTabItem = {
  /** The tab's key: its name in links and the current page while it is in front. */
  seo: string;
  baslik: string;
  Tab: ComponentType;
  Ikon?: IkonTuru;
  ikonFontSize?: number;
  nokta?: boolean;
  /** A sheet that opens when the tab in front is pressed again. */
  acilirIcerik?: AcilirMenuIcerigi;
  acilirIkonRenk?: RenkAdi;
  /**
   * Such a tab gets no screen, and so no place in the row or in the navigator's indexes.
   */
  disable?: boolean;
  /**
   * Overrides the list's own `nativeLazy` for this tab; left undefined, the list's setting holds.
   */
  nativeLazy?: boolean;
};

type Props = {
  tabs: ListeTabItem[];
  /**
   * Used when the route asks for no tab, or for one that is not in `tabs`.
   */
  nativeDefaultTab?: string;
  /** The tab row scrolls; otherwise the tabs share its width. */
  nativeScrollEnabled?: boolean;
  nativeLazy?: boolean;
  ustMenu?: ReactNode;
  baslik?: string;
  /**
   * Wins over `ustMenu` and `baslik`: no top bar is drawn, whatever they hold.
   */
  noUstMenu?: boolean;
  nativeIlkLabelClassName?: string;
  nativeDisabledUstAnimasyon?: boolean;
};

const Sekmeler = createMaterialTopTabNavigator();
const EN_GENIS_CIZGI = 80;

/**
 * With 'auto' each tab is as wide as its label, which suits a scrolling row; without a width the
 * tabs take equal shares.
 */
const sekmeStili = (paddingHorizontal: number, width?: 'auto'): ViewStyle => ({
  width,
  backgroundColor: 'transparent',
  paddingHorizontal,
  paddingVertical: 12,
  minHeight: 44,
});
const kayanSekme = sekmeStili(12, 'auto');
const esitSekme = sekmeStili(5);
const golgesiz: ViewStyle = { elevation: 0, shadowOpacity: 0 };

/**
 * When tabs share the width, the line under them is 40 narrower than a tab, at most 80, and
 * centred by its margin. With a width of 400 and 2 tabs each has 200, so the line is min(160, 80)
 * = 80 and its margin (200 - 80) / 2 = 60. In a scrolling row both are left out, since tabs differ
 * in width there.
 */
function useSatirStilleri(kayanMi: boolean, sayi: number) {
  const genislik = useGenislik() / sayi;
  const satir = useGetStyle({ classlar: 'border-cizgi-thin bg-ana border-b' }).style as ViewStyle;
  const cizgi = useGetStyle({ classlar: 'bg-siyah h-0_5 rounded-2' }).style as ViewStyle;
  const width = Math.min(genislik - 40, EN_GENIS_CIZGI);
  return {
    tabBarStyle: StyleSheet.flatten([satir, golgesiz]),
    tabBarIndicatorStyle: StyleSheet.flatten([
      cizgi,
      !kayanMi && { width, marginLeft: (genislik - width) / 2 },
    ]),
  };
}

/** Where tabs have addresses of their own, what an address names beyond its path is for its tab alone. */
function ortakParamlar(ekran: string, params: YolParams) {
  // On a page of the kind tested below, only params whose names stand in brackets in the page's
  // name pass: if it contains `[ad]`, `ad` stays and `sira` is dropped. On other pages all params
  // pass.
  const sayfa = ekranSayfasi({ name: ekran });
  if (rotaBul(sayfa)?.turu !== 'liste-tab-ana') return params;
  return Object.fromEntries(Object.entries(params).filter(([ad]) => sayfa.includes(`[${ad}]`)));
}

function ListeTabHam({
  tabs,
  nativeDefaultTab,
  nativeScrollEnabled = true,
  nativeLazy = true,
  ustMenu,
  baslik,
  noUstMenu = false,
  nativeIlkLabelClassName,
  nativeDisabledUstAnimasyon = false,
}: Props) {
  const rota = useNavRoute();
  const sticky = useNativeListeStickyHeader();
  const satirStilleri = useSatirStilleri(nativeScrollEnabled, tabs.length);
  // The requested tab is taken out here so that it is not handed on to the screens with the other
  // params.
  const { [ilkTabParami]: istenenTab, ...ustParams } = rota.params ?? {};
  // Chosen once, at mount: later changes of the route's params do not alter it. The route's wish
  // comes before the default, and a name that no tab bears is skipped.
  const [ilkTab] = useState(
    () =>
      [istenenTab, nativeDefaultTab].find((seo) => tabs.some((tab) => tab.seo === seo)) as
        | string
        | undefined,
  );
  const digerParams = ortakParamlar(rota.name, ustParams);
  // The navigator counts only the tabs that have a screen.
  const ekranlilar = tabs.filter(({ disable }) => !disable);
  // `findIndex` gives -1 when no tab was chosen, which becomes 0, the first tab with a screen.
  // With tabs a, b (disabled) and c, choosing c gives 1, not 2.
  const ilkSira = Math.max(
    0,
    ekranlilar.findIndex(({ seo }) => seo === ilkTab),
  );
  // Held in state so that one map lasts as long as the component. It is filled in place, which
  // causes no render.
  const [menuler] = useState(() => new Map<string, { current: AcilirMenuIslemleri | null }>());
  // The number of tabs varies, so refs cannot come from a hook for each. They are made on first
  // demand, and later renders get the same object, which the press handler finds by the same key.
  const menuRefi = (seo: string) => {
    const eski = menuler.get(seo);
    if (eski) return eski;
    const yeni = { current: null };
    menuler.set(seo, yeni);
    return yeni;
  };

  // Beside the first tab a swipe to the right pages back instead of opening the drawer.
  const sira = useRef(ilkSira);
  const setCekmeceKapali = useSetDrawerSwipeDisabled();
  // The flag is shared beyond this screen, so it is set on focus from the tab in front and
  // released on blur or unmount. Without the release, the drawer would stay locked on screens that
  // never set the flag.
  useFocusEffect(
    useCallback(() => {
      setCekmeceKapali(sira.current !== 0);
      return () => setCekmeceKapali(false);
    }, [setCekmeceKapali]),
  );
  // Writes the ref first, as a later focus reads it again. An event without an index counts as the
  // first tab. Nothing drawn here depends on the index, so a ref saves a render.
  const tabDegisti = useNonReactiveCallback((olay: { data?: { state?: { index?: number } } }) => {
    sira.current = olay.data?.state?.index ?? 0;
    setCekmeceKapali(sira.current !== 0);
  });
  // A press is reported before the navigator moves, so `sira` still names the tab that was in
  // front. The target is a route key, the tab's name followed by a dash and an id. With `a` in
  // front, `a-x1` opens its sheet, while `b-x2` matches nothing and merely switches tabs.
  const tabBasildi = useNonReactiveCallback((olay: { target?: string }) => {
    const acik = ekranlilar[sira.current];
    if (acik?.acilirIcerik && olay.target?.startsWith(`${acik.seo}-`)) {
      menuler.get(acik.seo)?.current?.setVisible();
    }
  });

  const ust = noUstMenu ? null : (ustMenu ?? <UstMenu baslik={baslik} />);
  const tabBar = (nativeProps: MaterialTopTabBarProps) => (
    <TabBarNative
      nativeProps={nativeProps}
      ustMenu={ust}
      listeStickyHeader={sticky}
      disabled={nativeDisabledUstAnimasyon}
    />
  );
  // The initial tab's screen receives all of the route's remaining params, the others only the
  // shared ones. Each also gets its own `seo`, spread last so that a param of the same name cannot
  // replace it. The sticky context encloses the navigator because the lists that need its scroll
  // properties live inside the screens.
  return (
    <NativeStickyContext value={sticky.scrollProps}>
      <CekmeceHareketi>
        <Sekmeler.Navigator
          initialRouteName={ilkTab}
          backBehavior={tabGeriDavranisi}
          tabBar={tabBar}
          screenLayout={icEkranSiniri}
          screenListeners={{ state: tabDegisti as never, tabPress: tabBasildi as never }}
          screenOptions={{
            lazy: nativeLazy,
            tabBarScrollEnabled: nativeScrollEnabled,
            tabBarBounces: false,
            tabBarPressOpacity: 0.5,
            tabBarItemStyle: nativeScrollEnabled ? kayanSekme : esitSekme,
            ...satirStilleri,
          }}
        >
          {tabs.map(
            (tab, i) =>
              !tab.disable && (
                <Sekmeler.Screen
                  key={tab.seo}
                  name={tab.seo}
                  component={tab.Tab}
                  initialParams={{
                    ...(tab === ekranlilar[ilkSira] ? ustParams : digerParams),
                    [ListeTabNativeTabParamKey]: tab.seo,
                  }}
                  options={{
                    ...(tab.nativeLazy !== undefined && { lazy: tab.nativeLazy }),
                    tabBarAccessibilityLabel: tab.baslik,
                    tabBarLabel: ({ focused }) => (
                      <TabBarLabel
                        IkonR={tab.Ikon}
                        nokta={tab.nokta}
                        focused={focused}
                        ikonFontSize={tab.ikonFontSize}
                        className={i === 0 ? nativeIlkLabelClassName : undefined}
                        baslik={tab.baslik}
                        hasDropdown={!!tab.acilirIcerik}
                        acilirIkonRenk={tab.acilirIkonRenk}
                      />
                    ),
                  }}
                />
              ),
          )}
        </Sekmeler.Navigator>
      </CekmeceHareketi>
      {tabs.map(
        ({ seo, acilirIcerik }) =>
          acilirIcerik && <AcilirMenu key={seo} islemRef={menuRefi(seo)} icerik={acilirIcerik} />,
      )}
    </NativeStickyContext>
  );
}

/** Lists side by side: a top bar, a row of tabs, one screen for each. */
export const ListeTab = memo(ListeTabHam);
export { ListeTab as ListeTab_Eski };
