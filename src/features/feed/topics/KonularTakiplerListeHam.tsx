/*
 * Shows the topics tab with followed topics for members and topics to discover for visitors. The
 * buttons for discovering and creating are plain buttons whose press handlers come from link
 * hooks. Members see them alone at the right of the bar; visitors see them next to the feed's
 * usual buttons, without the notifications one.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLink } from '../../../links/useLink';
import { useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonMtEkle } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AkisUstMenuButonlar } from '../../../ui/page/AkisUstMenuButonlar';
import { UstMenu } from '../../../ui/page/UstMenu';
import { TakiplerListe } from '../../readers/TakiplerListe';
import { KonularKesfet } from './KonularKesfet';

function Dugmeler() {
  const { kesfet } = useCeviri('ortak');
  const { baslik } = useCeviri('konular').olustur;
  // Both links are made at the top of the component because hooks must run in the same order on
  // each render; the buttons just receive the handlers.
  const kesfetLinki = useLink('konular/kesfet');
  const olusturLinki = useLink('konular/olustur');
  return (
    <Kap className="flex-row items-center gap-2">
      <Buton size="small" variant="gri" onPress={kesfetLinki}>
        {kesfet}
      </Buton>
      <ButonIkon
        size="small"
        variant="gri"
        Ikon={IkonMtEkle}
        ikonFontSize={18}
        accessTitle={baslik}
        onPress={olusturLinki}
      />
    </Kap>
  );
}

/** The topics tab: what the member follows; for visitors, topics to discover. */
export function KonularTakiplerListeHam() {
  const { konulariniz, konular } = useCeviri('ortak');
  // The visitor flag is turned round once here, and the title, the buttons and the list all branch
  // on the result.
  const uyeMi = !useZiyaretciMi();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        geriYok
        baslik={uyeMi ? konulariniz : konular}
        sagButon={
          uyeMi ? (
            <Kap className="pr-4">
              <Dugmeler />
            </Kap>
          ) : (
            <AkisUstMenuButonlar noBildirim ek={<Dugmeler />} />
          )
        }
      />
      {uyeMi ? <TakiplerListe forceKanalKonu /> : <KonularKesfet />}
    </Kap>
  );
}
