/*
 * Shows librarians a welcome text and a button that opens the guide at an outside address. The
 * address and the moderator to thank come from the app's settings, and the moderator's name links
 * to a profile. Opening the guide also calls the marker that useNokta supplies for this page's
 * entry in noktalar.
 */
import { useNokta } from '../../../api/useNokta';
import { ayarlar } from '../../../base/config/ayarlar';
import { useLinkDisDirekt } from '../../../links/useLinkDisDirekt';
import { useLinkOkur } from '../../../links/useLinkOkur';
import { noktalar } from '../../../state/noktalar';
import { Dugme } from '../../../ui/Dugme';
import { IkonDisLink } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Scroll } from '../../../ui/Scroll';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';

/**
 * Read once when the module loads, so a later change to these settings would not reach the page.
 * The address is both the button's target and its visible label.
 */
const { kutuphaneRehberiUrl, rehberModeratoru } = ayarlar;

/** Leads librarians to their guide, which lies outside the app. */
export function KciRehberi() {
  const dis = useLinkDisDirekt();
  const okur = useLinkOkur();
  // Only the second item is needed here. It is called from the callback given to the guide's link,
  // so drawing the page does not call it. It may be undefined, hence the optional call.
  const [, goruldu] = useNokta(noktalar.kciRehberi);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik="Kütüphanecilik Rehberi" />
      <Scroll className="flex-1">
        <Kap className="p-4 gap-4 pb-safe">
          <Yazi>Merhaba değerli kütüphanecilerimiz.</Yazi>
          <Yazi>
            Şu ana kadarki değerli emekleriniz için çok teşekkür ederiz. Kütüphanecilik sistemimizde
            arayüzümün daha kolay ve anlaşılır olması için sürekli olarak çalışmalarımız devam
            ediyor.
          </Yazi>
          <Yazi>
            Bu rehber moderatörümüz{' '}
            <YaziLink active onPress={okur({ okur: rehberModeratoru })}>
              @{rehberModeratoru.kadi}
            </YaziLink>{' '}
            tarafından gönüllü olarak hazırlanmış olup, pek yakında rehberimiz Lirevo'ya
            taşınacaktır.
          </Yazi>
          <Yazi>
            Bu rehberde kitap ekleme, yazar ekleme ile ilgili detaylar ve yıllardır topluluğumuzla
            beraber aldığımız ortak kararlar bulunmaktadır. Lütfen herhangi bir işlem yapmadan önce
            rehberimizi gözden geçiriniz.
          </Yazi>
          <Kap className="flex-row">
            <Dugme
              className="flex-row items-center gap-3 ph-4 pv-3 border border-cizgi rounded-4 shrink-1 hover:bg-button-hover active:bg-button-selected"
              onPress={dis(kutuphaneRehberiUrl, () => goruldu?.())}
            >
              <IkonDisLink fontSize={30} />
              <Kap className="shrink-1">
                <Yazi fb>Rehberi Aç</Yazi>
                <Yazi tekSatir fontSize={12} color="mavi">
                  {kutuphaneRehberiUrl}
                </Yazi>
              </Kap>
            </Dugme>
          </Kap>
        </Kap>
      </Scroll>
    </Kap>
  );
}
