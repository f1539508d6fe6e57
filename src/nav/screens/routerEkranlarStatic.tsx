/*
 * Makes the page stack of a tab and draws it. routerEkranlarStatic creates a navigator with its
 * screens, and SekmeYigini renders that result. Each call creates a new navigator, so the caller
 * has to keep the result between renders.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import type { AltTabAdi } from '../../base/nativeAltTablar';
import { ekranSayfasi } from '../../links/page/kokNavigasyon';
import { nativeRouterList, type SayfaAdi } from '../../links/routes/nativeRouterList';
import { sabitEkranAdlari } from '../../links/routes/sabitEkranAdlari';
import { EkleAltindaContext } from '../../lists/EkleAltindaContext';
import { ekranSiniri } from '../../ui/tabs/ekranSiniri';
import { ekleVarMi } from '../tabs/AltTab';
import { ekranBul } from './ekranlar';

/** The stack of one tab. Every page stands in every tab, under the tab's name and its own. */
export function routerEkranlarStatic(sekme: AltTabAdi, ilkSayfa: SayfaAdi) {
  const Yigin = createNativeStackNavigator();
  // Only these two kinds of route become screens of the stack; the others are left out.
  const sayfalar = Object.entries(nativeRouterList).flatMap(([sayfa, rota]) =>
    rota?.turu === 'stack' || rota?.turu === 'liste-tab-ana' ? [sayfa] : [],
  );
  // The tab's name in front keeps a page's names apart between tabs: 'kitap/[idSeo]' becomes
  // 'AkisUstkitap/[idSeo]' in the feed's stack.
  const kayitlar = [...sabitEkranAdlari, ...sayfalar].map((ad) => (
    <Yigin.Screen key={ad} name={sekme + ad} getComponent={ekranBul(ad)} />
  ));
  return { Yigin, ilkEkran: sekme + ilkSayfa, kayitlar };
}

const yiginAyarlari = {
  headerShown: false,
  gestureEnabled: true,
  fullScreenGestureEnabled: false,
} as const;

/**
 * Wraps each page, so that its content can learn from the context whether the button for a new
 * post floats over it.
 */
const sayfaDuzeni = ({ route, children }: { route: { name: string }; children: ReactNode }) => (
  <EkleAltindaContext value={ekleVarMi(ekranSayfasi(route))}>
    {ekranSiniri({ children })}
  </EkleAltindaContext>
);

export function SekmeYigini({ yapi }: { yapi: ReturnType<typeof routerEkranlarStatic> }) {
  const { Yigin, ilkEkran, kayitlar } = yapi;
  return (
    <Yigin.Navigator
      initialRouteName={ilkEkran}
      screenOptions={yiginAyarlari}
      screenLayout={sayfaDuzeni}
    >
      {kayitlar}
    </Yigin.Navigator>
  );
}
