/*
 * Offers two ways to pass on a profile's address: the share dialog through `DisaridaPaylas`, or a
 * copy of the text. Both entries use the one `link` made from `okur`. `isBen` changes only what
 * opens the sheet: a button with text on the member's own profile, an icon on somebody else's.
 */
import { useCeviri } from '../../../../lang/useCeviri';
import { okur_site_link } from '../../../../links/routes/okur_site_link';
import { Buton } from '../../../../ui/button/Buton';
import { ButonIkon } from '../../../../ui/button/ButonIkon';
import { DisaridaPaylas } from '../../../../ui/button/DisaridaPaylas';
import { IkonMtKopyalaBos } from '../../../../ui/icon/ikonlar';
import { IkonDisaridaPaylas } from '../../../../ui/icon/platformIkonlari';
import { AcilirMenu } from '../../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../../ui/sheet/AcilirMenuView';
import { useYaziKopyala } from '../../../../ui/useYaziKopyala';
import type { ProfilOkuru } from '../profilOkuru';

/** Shares a profile's address. */
export function OkurProfilPaylasButon({ okur, isBen }: { okur: ProfilOkuru; isBen: boolean }) {
  const { paylas, disaridaPaylas, baglantiyiKopyala } = useCeviri('okurlar');
  const kopyala = useYaziKopyala();
  // Built once for both entries, so what is shared and what is copied cannot differ.
  const link = okur_site_link({ okur });
  // The icon has no text of its own, so `accessTitle` names it for screen readers. The share entry
  // leaves closing to `DisaridaPaylas` through `onOpen`, while the copy entry takes
  // `setHiddenVisible` itself.
  return (
    <AcilirMenu
      accessTitle={paylas}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView>
          <DisaridaPaylas link={link} onOpen={setHiddenVisible}>
            <AcilirMenuItem title={disaridaPaylas} IkonR={IkonDisaridaPaylas} />
          </DisaridaPaylas>
          <AcilirMenuItem
            title={baglantiyiKopyala}
            IkonR={IkonMtKopyalaBos}
            setHiddenVisible={setHiddenVisible}
            onPress={() => kopyala(link)}
          />
        </AcilirMenuView>
      )}
    >
      {isBen ? (
        <Buton active>{paylas}</Buton>
      ) : (
        <ButonIkon active Ikon={IkonDisaridaPaylas} ikonFontSize={18} />
      )}
    </AcilirMenu>
  );
}
