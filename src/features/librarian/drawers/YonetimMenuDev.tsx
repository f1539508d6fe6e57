/*
 * Builds the "Dev" submenu with the pages for colours and jobs.
 */
import { memo } from 'react';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkYonetim } from '../../../links/useLinkYonetim';
import { DrawerItemMenu } from '../../../ui/drawer/DrawerItemMenu';
import { IkonMtKod } from '../../../ui/icon/ikonlar';
import type { YonetimMenuProps } from './yonetimMenusu';

/** The makers' own pages. */
export const YonetimMenuDev = memo(({ menu, closeDrawer, mini }: YonetimMenuProps) => {
  const link = useLinkDynamic();
  const yonetim = useLinkYonetim();
  // Tests `yetkiDev` itself and not `devMi`, so a beta build does not bring up this submenu for
  // someone without the right.
  if (!menu.yetkiDev) return null;
  return (
    <DrawerItemMenu
      title="Dev"
      ikon={IkonMtKod}
      mini={mini}
      altItemler={[
        { title: 'Renkler', onPress: yonetim('dev/renkler'), closeDrawer },
        { title: 'İşler', onPress: link('y/dev/isler'), closeDrawer },
      ]}
    />
  );
});
