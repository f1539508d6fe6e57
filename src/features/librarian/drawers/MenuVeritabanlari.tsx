/*
 * Builds a submenu of three fixed pages that show the state of the queue, the cache and the
 * monitor.
 */
import { memo } from 'react';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { DrawerItemMenu } from '../../../ui/drawer/DrawerItemMenu';
import { IkonMtIstatistiklerInce } from '../../../ui/icon/ikonlar';
import { devMi } from './devMi';
import type { YonetimMenuProps } from './yonetimMenusu';

/** The state of the databases. */
export const MenuVeritabanlari = memo(({ menu, closeDrawer, mini }: YonetimMenuProps) => {
  const link = useLinkDynamic();
  // The pages do not come from `performansListesi`, but its first name is still required, so this
  // submenu appears and disappears together with `MenuPerformans`.
  if (!devMi(menu) || !menu.performansListesi?.[0]) return null;
  return (
    <DrawerItemMenu
      title="Veritabanları"
      ikon={IkonMtIstatistiklerInce}
      mini={mini}
      altItemler={[
        { title: 'Memkuyruk Debug', onPress: link('y/veritabanlari/memkuyruk/debug'), closeDrawer },
        { title: 'Memcache Stats', onPress: link('y/veritabanlari/memcache/stats'), closeDrawer },
        {
          title: 'Zodavezer Monitor',
          onPress: link('y/veritabanlari/zodavezer/debug'),
          closeDrawer,
        },
      ]}
    />
  );
});
