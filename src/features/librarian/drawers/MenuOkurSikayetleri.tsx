/*
 * Shows the entry for reports of readers, with the urgent ones as its count.
 */
import { memo } from 'react';
import { useLinkYonetim } from '../../../links/useLinkYonetim';
import { DrawerItem } from '../../../ui/drawer/DrawerItem';
import { IkonMtBayrakBos } from '../../../ui/icon/ikonlar';
import type { YonetimMenuProps } from './yonetimMenusu';

/** Reports of readers. */
export const MenuOkurSikayetleri = memo(({ menu, closeDrawer, mini }: YonetimMenuProps) => {
  const yonetim = useLinkYonetim();
  // The right is checked after the link hook, so the hook runs on each render even when a reload
  // grants or withdraws the right.
  if (!menu.yetkiOkurSikayetleriCozumleme) return null;
  return (
    <DrawerItem
      title="Okur Şikayetleri"
      ikon={IkonMtBayrakBos}
      mini={mini}
      sayi={menu.acilOkurSikayetleri}
      closeDrawer={closeDrawer}
      onPress={yonetim('okur-sikayetleri')}
    />
  );
});
