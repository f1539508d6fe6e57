/// <reference types="expo/types/metro-require" />
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { QueryProvider } from '../api/QueryProvider';
import { ContextProviders } from '../app/ContextProviders';
import { InitialSessionManager } from '../app/InitialSessionManager';
import { UstContextProviders } from '../app/UstContextProviders';
import { onizleme } from '../base/platform/onizleme';
import { GuvenliAlan } from '../device/screen/GuvenliAlan';
import { useNativeInitialDil } from '../lang/useNativeInitialDil';
import { kokNavigasyonRef } from '../links/page/kokNavigasyon';
import { store } from '../state/store';
import { navGeceTema, navGunduzTema } from '../style/navTemalari';
import { useNativeInitialTema } from '../style/useNativeInitialTema';
import { DikeyScroll } from '../ui/DikeyScroll';
import { Kap } from '../ui/Kap';
import { BaslikV2 } from '../ui/page/BaslikV2';

/**
 * What a sample file has to export. The type is only claimed for the loaded modules; nothing
 * checks it at run time.
 */
type KitDosyasi = { baslik: string; default: ComponentType };

// A new sheet of samples is a new file here: x.kit.tsx with a title and a view.
const dosyalar = require.context('.', false, /\.kit\.tsx$/);
// "kit" shows them all, "kit/pencereler" one.
const secilen = onizleme.sayfa?.split('/')[1] ?? '';
/**
 * Runs once, when the module loads. Plain "kit" gives an empty name, and "./" matches every file.
 * The name is a prefix: "kit/cekmece" takes both cekmece.kit.tsx and cekmecedeForm.kit.tsx. A name
 * that fits no file leaves the page empty.
 */
const yapraklar = dosyalar
  .keys()
  .filter((ad) => ad.startsWith(`./${secilen}`))
  .map((ad) => dosyalar<KitDosyasi>(ad));

/**
 * Made outside the component: a navigator created in a render would be a new component type each
 * time, and its screens would lose their state.
 */
const Yigin = createNativeStackNavigator();
const ekranAyarlari = { headerShown: false };
const dolu = { flex: 1 };

/**
 * The title is also the key, so two sample files must not share one.
 */
const Yapraklar = () => (
  <DikeyScroll ekranaUyarla={false} className="flex-1 bg-ana pt-safe">
    {yapraklar.map(({ baslik, default: Ornekler }) => (
      <Kap key={baslik} className="border-b border-cizgi pb-4">
        <BaslikV2>{baslik}</BaslikV2>
        <Kap className="ph-4 gap-3">
          <Ornekler />
        </Kap>
      </Kap>
    ))}
  </DikeyScroll>
);

/** The base views in all their shapes, on one page, for looking at them. */
export function KitSayfasi() {
  const tema = useNativeInitialTema();
  const dil = useNativeInitialDil();
  // The providers below take theme and language as ready values, so nothing is drawn until both
  // are known.
  if (!tema || !dil) return null;
  // The nesting matters. The store stands above all that reads it, and `ContextProviders` goes in
  // through the navigator's `layout`, which places it inside the navigation container, around the
  // screens.
  return (
    <GestureHandlerRootView style={dolu}>
      <GuvenliAlan>
        <Provider store={store}>
          <UstContextProviders tema={tema} dil={dil}>
            <InitialSessionManager />
            <QueryProvider currentDid={1}>
              <NavigationContainer
                ref={kokNavigasyonRef}
                theme={tema === 'gece' ? navGeceTema : navGunduzTema}
              >
                <Yigin.Navigator
                  screenOptions={ekranAyarlari}
                  layout={({ children }) => <ContextProviders>{children}</ContextProviders>}
                >
                  <Yigin.Screen name="kit" component={Yapraklar} />
                </Yigin.Navigator>
              </NavigationContainer>
            </QueryProvider>
          </UstContextProviders>
        </Provider>
      </GuvenliAlan>
    </GestureHandlerRootView>
  );
}
