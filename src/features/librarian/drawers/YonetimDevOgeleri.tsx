/*
 * Puts together the lower part of the administration menu from entries with three different
 * conditions. Some follow `devMi`, which holds for the developer right or a beta build; the
 * general settings need the developer right itself; `MenuSpam` and `YonetimMenuDev` check for
 * themselves. All of them read the menu object that `DrawerYonetim` loaded, and nothing is fetched
 * here.
 */
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkYonetim } from '../../../links/useLinkYonetim';
import { DrawerItem } from '../../../ui/drawer/DrawerItem';
import { DrawerItemMenu } from '../../../ui/drawer/DrawerItemMenu';
import {
  IkonMtAyarlarBos,
  IkonMtGonderBos,
  IkonMtMeslekBos,
  IkonMtSorunBildirBos,
  IkonSag,
} from '../../../ui/icon/ikonlar';
import { devMi } from './devMi';
import { MenuSpam } from './MenuSpam';
import { YonetimMenuDev } from './YonetimMenuDev';
import type { YonetimMenuProps } from './yonetimMenusu';

/** The lower half of the administration menu: for the app's makers. */
export function YonetimDevOgeleri(p: YonetimMenuProps) {
  // `p` is kept whole so that it can be spread into the two submenus that need `menu` as well.
  const { menu, closeDrawer, mini } = p;
  const yonetim = useLinkYonetim();
  const link = useLinkDynamic();
  // Computed once and used for two blocks, which are apart only because the entries between them
  // follow other conditions. In a beta build without `yetkiDev` both blocks show, while "Genel
  // Ayarlar" and the "Dev" submenu stay hidden.
  const dev = devMi(menu);
  // For the plain entries; items inside a submenu receive `closeDrawer` one by one instead, and
  // the submenu itself takes only `mini`.
  const ortak = { closeDrawer, mini };
  return (
    <>
      {dev && (
        <>
          <DrawerItemMenu
            title="Debug Loglar"
            ikon={IkonMtSorunBildirBos}
            mini={mini}
            altItemler={[
              { title: 'Debuglar', onPress: yonetim('dev/debug/debler'), closeDrawer },
              { title: 'Debug Loglar', onPress: yonetim('dev/debug/loglar'), closeDrawer },
              { title: 'Cron Loglar', onPress: yonetim('dev/debug/cron-loglar'), closeDrawer },
            ]}
          />
          <DrawerItem
            {...ortak}
            title="Etkileşimler"
            ikon={IkonSag}
            sayi={Math.trunc(Number(menu.bekleyenEtkilesimler) || 0)}
            onPress={yonetim('etkilesimler')}
          />
          <DrawerItem
            {...ortak}
            title="Toplu Son Idler"
            ikon={IkonSag}
            onPress={yonetim('genel/topluSonIdler')}
          />
        </>
      )}
      <MenuSpam {...p} />
      <YonetimMenuDev {...p} />
      {!!menu.yetkiDev && (
        <DrawerItem
          {...ortak}
          title="Genel Ayarlar"
          ikon={IkonMtAyarlarBos}
          onPress={link('y/genel/ayarlar')}
        />
      )}
      {dev && (
        <>
          <DrawerItemMenu
            title="Hukuki Cevaplar"
            ikon={IkonMtMeslekBos}
            mini={mini}
            altItemler={[
              { title: 'Konuşmalar', onPress: link('y/uyeler/mesajlar/konusmalar'), closeDrawer },
              { title: 'Geçmiş Araştır', onPress: link('y/uyeler/gecmisArastir'), closeDrawer },
              { title: 'Üye Portları', onPress: link('y/uyeler/uyePortlar'), closeDrawer },
            ]}
          />
          <DrawerItemMenu
            title="Bildirimler"
            ikon={IkonMtGonderBos}
            mini={mini}
            altItemler={[
              {
                title: 'Push Token Listesi',
                onPress: link('y/bildirimler/push/tokenler'),
                closeDrawer,
              },
              {
                title: 'Push Token Hataları',
                onPress: link('y/bildirimler/push/token-hatalari'),
                closeDrawer,
              },
            ]}
          />
        </>
      )}
    </>
  );
}
