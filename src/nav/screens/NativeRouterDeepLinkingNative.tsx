import { memo, useEffect } from 'react';
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { useLogV2 } from '../../base/log/useLogV2';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { gelenLink } from '../../device/sharing/gelenLink';
import { tarayici } from '../../device/sharing/tarayici';
import { kokNavigasyonRef } from '../../links/page/kokNavigasyon';
import { adresiParcala, type GelenAdres } from '../../links/routes/adresiParcala';
import { haricTutulanPathKuraliniBul } from '../../links/routes/linkHaricKurallari';
import { linkHaricVarsayilanHost } from '../../links/routes/linkHaricVarsayilanHost';
import { parseDeepLink } from '../../links/routes/parseDeepLink';
import { siteKuraliniBul } from '../../links/routes/siteKuraliniBul';
import { useLinkFromApi } from '../../links/useLinkFromApi';
import { useSetDrawer } from '../../ui/drawer/DrawerProvider';
import { useModalKapatHepsi } from '../../ui/sheet/useModalKapatHepsi';

/** Screens expect text, and the navigators keep a few names for themselves. */
const ekranSorgusu = (sorgu: GelenAdres['sorgu']) =>
  Object.fromEntries(
    Object.entries(sorgu)
      .filter(([ad]) => !ad.startsWith('_') && ad !== 'modal')
      .map(([ad, deger]) => [ad, [deger].flat().at(-1)]),
  );

/** Opens the page of every address that the phone hands to the app. */
function NativeRouterDeepLinkingNativeHam() {
  const link = useLinkFromApi();
  const setDrawer = useSetDrawer();
  const menuleriKapat = useModalKapatHepsi();
  const { log, hata } = useLogV2('RouterLinking');

  const ac = useNonReactiveCallback(async (adres: string) => {
    log('Received URL:', adres);
    const parcalar = adresiParcala(adres, linkHaricVarsayilanHost);
    log('Parsed URL:', parcalar);
    const { yol, sorgu, webAdresi } = parcalar;

    const kural =
      haricTutulanPathKuraliniBul(yol, 'native') ??
      (platformBilgileri.androidP ? siteKuraliniBul(adres) : undefined);
    if (kural) {
      const hedefUrl = webAdresi();
      log("Haric tutulan path icin web'e aktariliyor:", {
        path: yol,
        kural: kural.anahtar,
        hedefUrl,
      });
      try {
        await tarayici.tarayicidaAc(hedefUrl);
        log('Haric tutulan path tarayicida acildi:', hedefUrl);
      } catch (e) {
        hata('Haric tutulan path acilirken hata:', e);
      }
      return;
    }
    if (!yol) return hata("URL'de path bulunamadı");
    const hedef = parseDeepLink(yol, ekranSorgusu(sorgu));
    if (!hedef) return hata('Deep link parse edilemedi:', yol);
    log('Deep link parse edildi:', hedef);
    // The page must not open under a menu.
    setDrawer(false);
    menuleriKapat();
    try {
      link({ ...hedef, options: { paramlarTam: true } }).onPress();
      log('Navigation başarılı:', hedef.sayfa);
    } catch (e) {
      hata('Navigation hatası:', e);
    }
  });

  useEffect(() => {
    if (kokNavigasyonRef.isReady()) return gelenLink.dinle(ac);
    // The address that started the app is here before the navigator can open a page.
    let birak: (() => void) | undefined;
    const vazgec = kokNavigasyonRef.addListener('ready', () => {
      birak = gelenLink.dinle(ac);
    });
    return () => {
      vazgec();
      birak?.();
    };
  }, [ac]);
  return null;
}
export const NativeRouterDeepLinkingNative = memo(NativeRouterDeepLinkingNativeHam);
