/*
 * Builds the submenu of performance reports from the names the service sends, followed by one
 * fixed analysis page. Each link is made from the parameters of the performance page, so moving
 * between related reports can keep the choices already made there.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { useParamsV2 } from '../../../links/page/useParamsV2';
import type { YolParams } from '../../../links/routes/YolParams';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { DrawerItemMenu } from '../../../ui/drawer/DrawerItemMenu';
import { IkonMtIstatistiklerInce } from '../../../ui/icon/ikonlar';
import { devMi } from './devMi';
import type { YonetimMenuProps } from './yonetimMenusu';

/** A report of the same family keeps what was chosen, but not its period. */
export function performansParametreleri(ad: string, params: YolParams): YolParams {
  // Two names are of one family when the first half of the new name also starts the current one.
  // For "abcdef" the half is 3, so a current "abcxyz" matches on "abc" and "abdxyz" does not. An
  // odd length rounds down: 7 also gives 3.
  const yari = Math.floor(ad.length / 2);
  const { zamanDegeri: _zamanDegeri, ...secilenler } = params;
  // Names of one or two letters never match, as a half of one letter or none would tell too
  // little. Without a current report there is no family either.
  const ayniAileMi =
    ad.length > 2 &&
    !!params.performans &&
    String(params.performans).slice(0, yari) === ad.slice(0, yari);
  // Outside the family nothing chosen is carried over; the new report starts with its name and an
  // empty `kategoriSeo`.
  return ayniAileMi ? { ...secilenler, performans: ad } : { kategoriSeo: '', performans: ad };
}

/** Reports of how fast the service is. */
export const MenuPerformans = memo(({ menu, closeDrawer, mini }: YonetimMenuProps) => {
  const link = useLinkDynamic();
  const [params] = useParamsV2<YolParams>('y/performans');
  // An empty or missing list hides the whole submenu, including the fixed page at its end.
  if (!devMi(menu) || !menu.performansListesi?.[0]) return null;
  return (
    <DrawerItemMenu
      title="Performans"
      ikon={IkonMtIstatistiklerInce}
      mini={mini}
      altItemler={[
        ...doluOgeler(menu.performansListesi).map((ad) => ({
          title: ad,
          onPress: link('y/performans', performansParametreleri(ad, params)),
          closeDrawer,
        })),
        {
          title: 'Kademeler Performans Analiz',
          onPress: link('y/kademeler/performansAnaliz'),
          closeDrawer,
        },
      ]}
    />
  );
});
