/*
 * Draws the bar at the foot of the drawer, with a night mode icon on the left and a settings row
 * in the remaining width. The icon opens a sheet that holds GeceModuIcerik, while the row follows
 * a link. Only the settings row is given closeDrawer, so opening the sheet does not ask the drawer
 * to close.
 */
import { GeceModuIcerik } from '../../features/settings/GeceModuIcerik';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkHesapAyarlari } from '../../links/useLinkHesapAyarlari';
import { addEkOnPress } from '../../ui/addEkOnPress';
import { Dugme } from '../../ui/Dugme';
import { IkonMtAyarlarBos, IkonMtGeceModuBos } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import { AcilirMenuBaslik } from '../../ui/sheet/AcilirMenuBaslik';
import { AcilirMenuView } from '../../ui/sheet/AcilirMenuView';
import { Yazi } from '../../ui/Yazi';

/** Night mode and settings, always in reach. */
export function DrawerFooter({ closeDrawer }: { closeDrawer: () => void }) {
  // geceModu is a plain text that names both the icon and the sheet, but ayarlar is a group of
  // texts, so its label is ayarlar.baslik.
  const { geceModu, ayarlar } = useCeviri('ortak');
  // addEkOnPress joins closeDrawer to this link, so that one press does both.
  const ayarlarLinki = useLinkHesapAyarlari();
  return (
    <Kap className="w-full pb-safe border-t border-cizgi">
      <Kap className="flex-row items-center">
        <AcilirMenu
          className="ph-5 pv-4 active:bg-button-selected"
          accessTitle={geceModu}
          icerik={() => (
            <AcilirMenuView>
              <AcilirMenuBaslik>{geceModu}</AcilirMenuBaslik>
              <GeceModuIcerik />
            </AcilirMenuView>
          )}
        >
          <IkonMtGeceModuBos fontSize={18} />
        </AcilirMenu>
        <Kap className="border-l border-cizgi h-4 w-px" />
        <Dugme
          className="flex-1 flex-row items-center gap-3 ph-4 pv-4 active:bg-button-selected"
          onPress={addEkOnPress(ayarlarLinki({ bolum: '' }), closeDrawer)}
        >
          <IkonMtAyarlarBos fontSize={18} />
          <Yazi tekSatir>{ayarlar.baslik}</Yazi>
        </Dugme>
      </Kap>
    </Kap>
  );
}
