/*
 * Builds the bottom-tab shell from one table of tabs and their first pages. Each entry becomes a
 * tab screen that builds its own stack on first render and hands it to SekmeYigini. The navigator
 * lays the drawer around the tabs, guards the tab bar with an error boundary of its own, and
 * reports tab changes through a state listener.
 */
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import { consoleError } from '../../base/log/consoleError';
import type { AltTabAdi } from '../../base/nativeAltTablar';
import { changeNativeAltTabFocusedTab } from '../../links/page/nativeAltTabFocusedTab';
import type { SayfaAdi } from '../../links/routes/nativeRouterList';
import { HataSiniri } from '../../ui/HataSiniri';
import { icEkranSiniri } from '../../ui/tabs/ekranSiniri';
import { tabGeriDavranisi } from '../../ui/tabs/navigatorAyarlari';
import { NativeAkisDrawer } from '../drawer/NativeAkisDrawer';
import { AltTab } from '../tabs/AltTab';
import { AltTabHatasi } from '../tabs/AltTabHatasi';
import { routerEkranlarStatic, SekmeYigini } from './routerEkranlarStatic';

const Sekmeler = createBottomTabNavigator();

/**
 * The order counts: the state listener reads this table by the navigator's index, so index 1 gives
 * 'KonuUst'. The screens come from the same table and stay in step with it.
 */
const sekmeler: [sekme: AltTabAdi, ilkSayfa: SayfaAdi][] = [
  ['AkisUst', 'akis'],
  ['KonuUst', 'konular'],
  ['KitaplarUst', 'kitapligim'],
  ['HikayelerUs2t', 'hikayeler'],
  ['MesajlarAnaUst', 'mesajlar'],
  ['HesapUst', 'hesap'],
];

const kayitlar = sekmeler.map(([sekme, ilkSayfa]) => {
  // A tab's pages are registered when it first opens.
  let yapi: ReturnType<typeof routerEkranlarStatic> | undefined;
  return (
    <Sekmeler.Screen key={sekme} name={sekme}>
      {() => {
        // Built once and kept in the closure. A new navigator on each render would be a new
        // component type, and React would drop the tab's open pages.
        yapi ??= routerEkranlarStatic(sekme, ilkSayfa);
        return <SekmeYigini yapi={yapi} />;
      }}
    </Sekmeler.Screen>
  );
});

const ayarlar = { headerShown: false };
const altTab = (props: BottomTabBarProps) => (
  <HataSiniri Yerine={AltTabHatasi}>
    <AltTab {...props} />
  </HataSiniri>
);
const cekmeceli = ({ children }: { children: ReactNode }) => (
  <NativeAkisDrawer>{children}</NativeAkisDrawer>
);

const dinleyiciler = {
  state: (olay: { data?: { state?: { index?: number } } }) => {
    const sira = olay.data?.state?.index;
    // A missing index becomes -1, which finds no entry; that is logged and 'AkisUst' is reported
    // instead.
    const sekme = sekmeler[sira ?? -1]?.[0];
    if (!sekme) consoleError('Tab.Navigator', 'state', sira, olay);
    changeNativeAltTabFocusedTab(sekme ?? 'AkisUst');
  },
};

/** The tabbed app: six tabs with a stack of pages each, the side drawer around them. */
export function RouterAna() {
  return (
    <Sekmeler.Navigator
      initialRouteName="AkisUst"
      backBehavior={tabGeriDavranisi}
      detachInactiveScreens
      screenOptions={ayarlar}
      screenListeners={dinleyiciler}
      tabBar={altTab}
      layout={cekmeceli}
      screenLayout={icEkranSiniri}
    >
      {kayitlar}
    </Sekmeler.Navigator>
  );
}
