/*
 * Turns each name in `sayiListesi` into an entry that opens the `y/sayilar` page with that name as
 * its `sayi` parameter.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { DrawerItemMenu } from '../../../ui/drawer/DrawerItemMenu';
import { IkonMtIstatistiklerInce } from '../../../ui/icon/ikonlar';
import { devMi } from './devMi';
import type { YonetimMenuProps } from './yonetimMenusu';

/** Reports in numbers. */
export const MenuSayilar = memo(({ menu, closeDrawer, mini }: YonetimMenuProps) => {
  const link = useLinkDynamic();
  // Without a first name there would be nothing to unfold, so the submenu is left out.
  if (!devMi(menu) || !menu.sayiListesi?.[0]) return null;
  return (
    <DrawerItemMenu
      title="Sayılar"
      ikon={IkonMtIstatistiklerInce}
      mini={mini}
      altItemler={[
        ...doluOgeler(menu.sayiListesi).map((sayi) => ({
          title: sayi,
          onPress: link('y/sayilar', { sayi }),
          closeDrawer,
        })),
      ]}
    />
  );
});
