/*
 * Shows the entry for reports of posts, with the urgent ones as its count and the other waiting
 * ones as text.
 */
import { memo } from 'react';
import { useLinkYonetim } from '../../../links/useLinkYonetim';
import { DrawerItem } from '../../../ui/drawer/DrawerItem';
import { IkonMtBayrakBos } from '../../../ui/icon/ikonlar';
import { bekleyenYazisi } from './bekleyenYazisi';
import type { YonetimMenuProps } from './yonetimMenusu';

/** Reports of posts. */
export const MenuSikayetler = memo(({ menu, closeDrawer, mini }: YonetimMenuProps) => {
  const yonetim = useLinkYonetim();
  if (!menu.yetkiSikayet) return null;
  // `sikayetler` may be null or absent; the empty object then leaves all four counts undefined,
  // and `bekleyenYazisi` drops them. With 3, 0 and 2 the text is "3 şikayet, 2 itiraz".
  const { bekleyenSikayet, bekleyenSikayetIsaretli, bekleyenItiraz, bekleyenSikayetAcil } =
    menu.sikayetler ?? {};
  return (
    <DrawerItem
      title="Şikayetler"
      ikon={IkonMtBayrakBos}
      mini={mini}
      sayi={bekleyenSikayetAcil}
      bilgi={bekleyenYazisi(
        [bekleyenSikayet, 'şikayet'],
        [bekleyenSikayetIsaretli, 'işaretli'],
        [bekleyenItiraz, 'itiraz'],
      )}
      closeDrawer={closeDrawer}
      onPress={yonetim('sikayetler')}
    />
  );
});
