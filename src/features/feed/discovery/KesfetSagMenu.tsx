/*
 * Draws up to two controls for a discovery list: a share button when there is an address, and a
 * menu that can reload the list or search the web for its title. The menu appears only in beta
 * builds or for members with the main permission.
 */
import { ayarlar } from '../../../base/config/ayarlar';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkDis } from '../../../links/useLinkDis';
import type { ListIslemRef } from '../../../lists/listeTurleri';
import { useUyeAnaYetki } from '../../../state/useUyeBilgileri';
import { DisaridaPaylas } from '../../../ui/button/DisaridaPaylas';
import { IkonDongu, IkonMtAraBos, IkonMtNoktalarYatay } from '../../../ui/icon/ikonlar';
import { IkonDisaridaPaylas } from '../../../ui/icon/platformIkonlari';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';

type Props = {
  baslik: string;
  /** Without one, the page can't be shared. */
  adres?: string;
  /**
   * The list fills this ref, so it may still be empty when the bar is drawn. It is therefore read
   * at the moment of the press, with optional calls that do nothing if the list isn't there yet.
   */
  listIslemRef: ListIslemRef;
};

/** The right end of a discovery list's top bar. */
export function KesfetSagMenu({ baslik, adres, listIslemRef }: Props) {
  const { disaridaPaylas } = useCeviri('ortak');
  const ek = useEkMetin();
  // Calling dis with an address gives back the press handler, so the address is built on each
  // render of the menu from the current title. Encoding keeps characters such as & inside the
  // query: "Bilim & Sanat" is sent as "Bilim%20%26%20Sanat".
  const dis = useLinkDis();
  const anaYetki = useUyeAnaYetki();
  return (
    <Kap className="flex-row items-center gap-2 pr-4">
      {!!adres && (
        <DisaridaPaylas
          link={adres}
          accessTitle={disaridaPaylas}
          className="wh-9 flex-center rounded-full active:bg-button-selected"
        >
          <IkonDisaridaPaylas fontSize={20} />
        </DisaridaPaylas>
      )}
      {(derlemeBilgileri.beta || anaYetki) && (
        <AcilirMenu
          accessTitle={ek('listeSecenekleri')}
          className="wh-9 flex-center rounded-full active:bg-button-selected"
          icerik={({ setHiddenVisible }) => (
            <AcilirMenuView>
              <AcilirMenuItem
                title="Yenile"
                IkonR={IkonDongu}
                ikonFontSize={14}
                setHiddenVisible={setHiddenVisible}
                onPress={() => listIslemRef.current?.yenile?.()}
              />
              <AcilirMenuItem
                title="Google'da Ara"
                IkonR={IkonMtAraBos}
                setHiddenVisible={setHiddenVisible}
                onPress={dis(`${ayarlar.webAramaUrl}?q=${encodeURIComponent(baslik)}`)}
              />
            </AcilirMenuView>
          )}
        >
          <IkonMtNoktalarYatay fontSize={24} />
        </AcilirMenu>
      )}
    </Kap>
  );
}
