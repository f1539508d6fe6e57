/*
 * Builds the root stack: the tabbed app as its first screen and a group of modal screens that open
 * above it. The modal screens come from two sources, a fixed list of names and the modal entries
 * of the route table. Both are turned into elements once, when the module loads, and a render only
 * places them in the group. One layout wraps the whole navigator, and another wraps each modal
 * screen.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { nativeRouterList } from '../links/routes/nativeRouterList';
import { type SabitModalAdi, sabitModalAdlari } from '../links/routes/sabitEkranAdlari';
import { ekranBul } from '../nav/screens/ekranlar';
import { RouterAna } from '../nav/screens/RouterAna';
import { ekranSiniri } from '../ui/tabs/ekranSiniri';
import {
  modalNativeStackAyarlari,
  noHeaderNativeStackAyarlari,
} from '../ui/tabs/navigatorAyarlari';
import { ContextProviders } from './ContextProviders';
import { NativeAppInitials } from './NativeAppInitials';
import { UyeBilgileriYoklayici } from './UyeBilgileriYoklayici';

const Kok = createNativeStackNavigator();

/**
 * With the gesture off, a swipe cannot dismiss the screen.
 */
const kaydirmasiz: NativeStackNavigationOptions = { gestureEnabled: false };
const sabitAyarlar: { [Ad in SabitModalAdi]?: NativeStackNavigationOptions } = {
  AlintiEkle: kaydirmasiz,
  OkumaHedefiOlustur: kaydirmasiz,
};

/**
 * Through getComponent the navigator asks for the component when it draws the screen, so building
 * this list does not need the screens themselves.
 */
const sabitKayitlar = sabitModalAdlari.map((ad) => (
  <Kok.Screen
    key={ad}
    name={ad}
    getComponent={ekranBul(ad)}
    initialParams={{ modal: true }}
    options={sabitAyarlar[ad]}
  />
));

const rotaKayitlari = Object.entries(nativeRouterList).flatMap(([sayfa, rota]) => {
  // An empty list drops the route from the flatMap, so routes of another kind get no screen in
  // this stack.
  if (rota?.turu !== 'modal') return [];
  // These options win over those of the group. A route without noSwipe can be swiped away, and the
  // explicit undefined takes back a contentStyle that the group may set.
  const options: NativeStackNavigationOptions = {
    headerShown: false,
    gestureEnabled: !rota.noSwipe,
    // It covers the whole screen, on iPhones too.
    ...(rota.iosContainedModal && { presentation: 'containedModal', contentStyle: undefined }),
  };
  return (
    <Kok.Screen
      key={sayfa}
      name={sayfa}
      getComponent={ekranBul(sayfa)}
      initialParams={{ modal: 1 }}
      options={options}
    />
  );
});

/**
 * The poller and the initials stand beside the navigator's content, inside its providers, so they
 * stay mounted while screens come and go.
 */
const anaSaglayicili = ({ children }: { children: ReactNode }) => (
  <ContextProviders>
    <UyeBilgileriYoklayici />
    <NativeAppInitials />
    {children}
  </ContextProviders>
);
/**
 * The member poller is left out here, because the one in the navigator's layout already serves the
 * modal screens.
 */
const saglayicili = ({ children }: { children: ReactNode }) => (
  <ContextProviders>{ekranSiniri({ children })}</ContextProviders>
);

/** The tabbed app and everything that slides up over it. */
export function RootNavigation() {
  return (
    <Kok.Navigator layout={anaSaglayicili}>
      <Kok.Group navigationKey="normal" screenOptions={noHeaderNativeStackAyarlari}>
        <Kok.Screen name="root" component={RouterAna} />
      </Kok.Group>
      <Kok.Group
        navigationKey="modal"
        screenOptions={modalNativeStackAyarlari}
        screenLayout={saglayicili}
      >
        {sabitKayitlar}
        {rotaKayitlari}
      </Kok.Group>
    </Kok.Navigator>
  );
}
