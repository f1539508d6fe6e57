/*
 * Holds the navigation container and follows the moves made in it. Each change of the navigation
 * state runs sayfaDegisti, which reports the current route and writes it down as the current page.
 * The shared kokNavigasyonRef connects the container with plain functions, so the page report and
 * the back handler work without hooks.
 */
import { NavigationContainer } from '@react-navigation/native';
import { memo, useEffect } from 'react';
import { analizLog } from '../device/reports/analizLog';
import { geriTusu } from '../device/screen/geriTusu';
import { kaydet } from '../device/system/kayit';
import { useNativeReklamAyarla } from '../features/ads/useNativeReklamAyarla';
import {
  ekranSayfasi,
  ekranYolu,
  kokNavigasyonRef,
  odakEkraniBul,
} from '../links/page/kokNavigasyon';
import { mevcutSayfayiYaz } from '../links/page/mevcutSayfayiYaz';
import { convertRouterSayfa } from '../links/routes/convertRouterSayfa';
import type { YolParams } from '../links/routes/YolParams';
import { UstCubuk } from '../nav/screens/UstCubuk';
import { navGeceTema, navGunduzTema } from '../style/navTemalari';
import { useMevcutTema } from '../style/temaContext';
import { Kap } from '../ui/Kap';
import { RootNavigation } from './RootNavigation';

// The preview's page keeps its own title.
const basliksiz = { enabled: false };

/**
 * The current route feeds the analytics and the page address, while the log entry uses the route
 * from odakEkraniBul. Either can be absent, and its part is then skipped.
 */
function sayfaDegisti() {
  const rota = kokNavigasyonRef.getCurrentRoute();
  if (!rota?.name) return;
  analizLog('screen_view', { screen_name: rota.name });
  const { href } = convertRouterSayfa(rota.name, rota.params as YolParams | undefined);
  mevcutSayfayiYaz(rota.name, href);
  const ekran = odakEkraniBul()?.rota;
  if (ekran) kaydet('gezinti', 'sayfa', ekranSayfasi(ekran), ekranYolu(ekran));
}

const geri = () => {
  // Going back from the first screen would be an action that no navigator handles, so it is asked
  // first.
  if (kokNavigasyonRef.canGoBack()) kokNavigasyonRef.goBack();
};

function RouterNativeBaseHam() {
  const geceMi = useMevcutTema() === 'gece';
  useNativeReklamAyarla();
  // What yedek returns becomes the cleanup of the effect.
  useEffect(() => geriTusu.yedek(geri), []);
  return (
    <Kap className="flex-1">
      <UstCubuk />
      <NavigationContainer
        ref={kokNavigasyonRef}
        onStateChange={sayfaDegisti}
        documentTitle={basliksiz}
        theme={geceMi ? navGeceTema : navGunduzTema}
      >
        <RootNavigation />
      </NavigationContainer>
    </Kap>
  );
}
/**
 * It takes no props, so a render of the parent alone does not draw it again. A new key from
 * RouterAraBase still mounts it afresh.
 */
export const RouterNativeBase = memo(RouterNativeBaseHam);
