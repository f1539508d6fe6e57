import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { AltTabAdi } from '../routes/nativeAltTablar';
import { nativeRouterList } from '../routes/nativeRouterList';
import { ekranlar, sabitEkranlar } from './ekranlar';

/** The stack of one tab. Every page stands in every tab, under the tab's name and its own. */
export function routerEkranlarStatic(sekme: AltTabAdi, ilkSayfa: string) {
  const Yigin = createNativeStackNavigator();
  const sayfalar = Object.entries(nativeRouterList).flatMap(([sayfa, rota]) => {
    const ekran = ekranlar[sayfa];
    const yigindaMi = rota?.turu === 'stack' || rota?.turu === 'liste-tab-ana';
    return yigindaMi && ekran ? [[sayfa, ekran] as const] : [];
  });
  const kayitlar = [...Object.entries(sabitEkranlar), ...sayfalar].map(([ad, ekran]) => (
    <Yigin.Screen key={ad} name={sekme + ad} getComponent={ekran} />
  ));
  return { Yigin, ilkEkran: sekme + ilkSayfa, kayitlar };
}

const yiginAyarlari = {
  headerShown: false,
  gestureEnabled: true,
  fullScreenGestureEnabled: false,
} as const;

export function SekmeYigini({ yapi }: { yapi: ReturnType<typeof routerEkranlarStatic> }) {
  const { Yigin, ilkEkran, kayitlar } = yapi;
  return (
    <Yigin.Navigator initialRouteName={ilkEkran} screenOptions={yiginAyarlari}>
      {kayitlar}
    </Yigin.Navigator>
  );
}
