/*
 * Shows the topics tab in two forms: members get the list of what they follow, visitors get topics
 * to discover. The same pair of buttons, one for discovering and one for creating, appears in
 * both, but for visitors it is handed to the feed's usual bar buttons as an extra.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { ButonIkonLink, ButonLink } from '../../../ui/button/linkButonlari';
import { IkonMtEkle } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AkisUstMenuButonlar } from '../../../ui/page/AkisUstMenuButonlar';
import { UstMenu } from '../../../ui/page/UstMenu';
import { TakiplerListe } from '../../readers/follows/TakiplerListe';
import { KonularKesfet } from './KonularKesfet';

/**
 * The create button is only an icon, so its name for screen readers comes from the create page's
 * title.
 */
function Butonlar() {
  const { kesfet } = useCeviri('ortak');
  const { olustur } = useCeviri('konular');
  return (
    <Kap className="flex-row items-center gap-2">
      <ButonLink variant="gri" sayfa="konular/kesfet">
        {kesfet}
      </ButonLink>
      <ButonIkonLink
        variant="gri"
        sayfa="konular/olustur"
        Ikon={IkonMtEkle}
        ikonFontSize={18}
        accessTitle={olustur.baslik}
      />
    </Kap>
  );
}

/** The topics tab: what the member follows, or what a visitor may discover. */
export function KonularTakiplerListe() {
  const { konulariniz, konular } = useCeviri('ortak');
  // This one flag picks the title, the bar's buttons and the list, which keeps the three in step.
  const ziyaretciMi = useZiyaretciMi();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        geriYok
        baslik={ziyaretciMi ? konular : konulariniz}
        sagButon={
          ziyaretciMi ? (
            <AkisUstMenuButonlar noBildirim ek={<Butonlar />} />
          ) : (
            <Kap className="pr-4">
              <Butonlar />
            </Kap>
          )
        }
      />
      {ziyaretciMi ? <KonularKesfet /> : <TakiplerListe forceKanalKonu />}
    </Kap>
  );
}
