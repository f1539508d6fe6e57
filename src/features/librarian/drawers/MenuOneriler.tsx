/*
 * Builds a submenu with a fixed debug page and one page per name in `onerilerListesi`.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { DrawerItemMenu } from '../../../ui/drawer/DrawerItemMenu';
import { IkonIsilti } from '../../../ui/icon/ikonlar';
import { devMi } from './devMi';
import type { YonetimMenuProps } from './yonetimMenusu';

/** What readers are offered. */
export const MenuOneriler = memo(({ menu, closeDrawer, mini }: YonetimMenuProps) => {
  const link = useLinkDynamic();
  // Both conditions must hold: `devMi`, which a beta build also satisfies, and the right to handle
  // reports. A beta build alone does not open this submenu.
  if (!devMi(menu) || !menu.yetkiSikayet) return null;
  return (
    <DrawerItemMenu
      title="Öneriler"
      ikon={IkonIsilti}
      mini={mini}
      altItemler={[
        { title: 'Debug', onPress: link('y/oneriler/debug'), closeDrawer },
        ...doluOgeler(menu.onerilerListesi).map((oneri) => ({
          title: oneri,
          onPress: link('y/oneriler/benzerler', { oneri }),
          closeDrawer,
        })),
      ]}
    />
  );
});
