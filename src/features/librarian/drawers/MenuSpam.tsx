/*
 * Builds a submenu of three fixed pages about groups of accounts, their members and their matches.
 */
import { memo } from 'react';
import { useLinkYonetim } from '../../../links/useLinkYonetim';
import { DrawerItemMenu } from '../../../ui/drawer/DrawerItemMenu';
import { IkonMtBayrakBos } from '../../../ui/icon/ikonlar';
import { devMi } from './devMi';
import type { YonetimMenuProps } from './yonetimMenusu';

/** Accounts that belong together. */
export const MenuSpam = memo(({ menu, closeDrawer, mini }: YonetimMenuProps) => {
  const yonetim = useLinkYonetim();
  // Needs the right to handle reports in addition to `devMi`, so `YonetimDevOgeleri` can render
  // this without checking anything first.
  if (!devMi(menu) || !menu.yetkiSikayet) return null;
  return (
    <DrawerItemMenu
      title="Spam"
      ikon={IkonMtBayrakBos}
      mini={mini}
      altItemler={[
        { title: 'Gruplar', onPress: yonetim('spam/gruplar'), closeDrawer },
        { title: 'Grup Üyelikleri', onPress: yonetim('spam/uyelikler'), closeDrawer },
        { title: 'Eşleşmeler', onPress: yonetim('spam/eslesmeler'), closeDrawer },
      ]}
    />
  );
});
