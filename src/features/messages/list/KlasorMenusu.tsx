/*
 * Draws the button with the dots in the header of the list and the menu behind it, with inbox,
 * archive, message settings and, in beta builds, a refresh. Both folders are the same page with
 * another `arsiv` value, so changing the folder is a navigation and this component keeps no state
 * of its own for it.
 */
import { useNokta } from '../../../api/useNokta';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkSabitEkran } from '../../../links/useLinkSabitEkran';
import { noktalar } from '../../../state/noktalar';
import { IkonAyarlar, IkonDongu, IkonMtNoktalarDikey } from '../../../ui/icon/ikonlar';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import type { Klasor } from './useKlasor';

/** Leads to the other folders and the settings. */
export function KlasorMenusu({ klasor, yenile }: { klasor: Klasor; yenile: () => void }) {
  const m = useCeviri('ortak');
  const link = useLinkDynamic();
  const ayarlarLinki = useLinkSabitEkran('MesajAyarlari');
  // The same mark stands on the header button and on the settings item, so it can be seen before
  // the menu is opened and then followed to its place.
  const [nokta] = useNokta(noktalar.mesajAyarlar);
  // Whatever is not the archive counts as the inbox here. That holds because the list leaves this
  // menu out in the 'istekler' folder.
  const arsivdeMi = klasor === 'arsiv';
  // Called while drawing, it returns the handler for the press: '0' leads to the inbox, '1' to the
  // archive. The item of the present folder is disabled, so the page can't be pushed on top of
  // itself from here.
  const klasorLinki = (arsiv: string) =>
    link('mesajlar', { arsiv }, null, { nativeForcePush: true });
  return (
    <AcilirMenu
      accessTitle={m.dahaFazla}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView>
          <AcilirMenuItem
            title={m.mesajlarGelenKutusu}
            active={!arsivdeMi}
            disabled={!arsivdeMi}
            setHiddenVisible={setHiddenVisible}
            onPress={klasorLinki('0')}
          />
          <AcilirMenuItem
            title={m.arsiv}
            active={arsivdeMi}
            disabled={arsivdeMi}
            setHiddenVisible={setHiddenVisible}
            onPress={klasorLinki('1')}
          />
          <AcilirMenuItem
            title={m.ayarlar.baslik}
            IkonR={IkonAyarlar}
            nokta={nokta}
            setHiddenVisible={setHiddenVisible}
            onPress={ayarlarLinki()}
          />
          {derlemeBilgileri.beta && (
            <AcilirMenuItem
              title="Yenile"
              IkonR={IkonDongu}
              ikonFontSize={14}
              setHiddenVisible={setHiddenVisible}
              onPress={yenile}
            />
          )}
        </AcilirMenuView>
      )}
    >
      <HeaderButon IkonComponent={IkonMtNoktalarDikey} ikonFontSize={24} nokta={nokta} />
    </AcilirMenu>
  );
}
