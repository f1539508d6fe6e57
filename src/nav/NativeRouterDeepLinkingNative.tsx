/*
 * Listens for incoming addresses while mounted and draws nothing. Each address is split into path
 * and query, then checked against the exclusion rules. An excluded path goes to the browser, and
 * any other is parsed into a page and opened through link. Listening waits until the root
 * navigator is ready.
 */
import { memo, useEffect } from 'react';
import { useLogV2 } from '../app/useLogV2';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { gelenLink } from '../device/gelenLink';
import { tarayici } from '../device/tarayici';
import { adresiParcala } from './adresiParcala';
import { kokNavigasyonRef } from './kokNavigasyon';
import { haricTutulanPathKuraliniBul } from './linkHaricKurallari';
import { linkHaricVarsayilanHost } from './linkHaricVarsayilanHost';
import { parseDeepLink } from './parseDeepLink';
import { useLinkDynamic } from './useLinkDynamic';

/** Opens the page of every address that the phone hands to the app. */
function NativeRouterDeepLinkingNativeHam() {
  const link = useLinkDynamic();
  const { log, hata } = useLogV2('RouterLinking');

  const ac = useNonReactiveCallback(async (adres: string) => {
    log('Received URL:', adres);
    const parcalar = adresiParcala(adres, linkHaricVarsayilanHost);
    log('Parsed URL:', parcalar);
    const { yol, sorgu, webAdresi } = parcalar;

    // The rules come before the parse, so an excluded path goes to the browser even if
    // parseDeepLink knows a page for it.
    const kural = haricTutulanPathKuraliniBul(yol, 'native');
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
      // Reached after a failed browser call too, so an excluded path never falls through to the
      // app's own pages.
      return;
    }
    if (!yol) return hata("URL'de path bulunamadı");
    const hedef = parseDeepLink(yol, sorgu);
    if (!hedef) return hata('Deep link parse edilemedi:', yol);
    log('Deep link parse edildi:', hedef);
    // Calling onPress here navigates at once, without a press. If it throws, the error is logged
    // and the listener lives on.
    try {
      link(hedef.sayfa, hedef.params).onPress();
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
    // Before 'ready' there is no listener yet and birak is undefined, so only the wait is
    // cancelled. Afterwards birak ends the listening as well.
    return () => {
      vazgec();
      birak?.();
    };
  }, [ac]);
  return null;
}
export const NativeRouterDeepLinkingNative = memo(NativeRouterDeepLinkingNativeHam);
