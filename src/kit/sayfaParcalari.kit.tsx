/*
 * Shows top bars, headings, badges and loading marks one under another, with fixed sample data and
 * handlers that do nothing. The right-hand buttons are built first and handed to the first top
 * bar; the rest is written in place. No state is kept here, so whatever changes on a press comes
 * from the components themselves.
 */
import { ButonYukleniyor } from '../ui/button/ButonYukleniyor';
import { IkonYukleniyor } from '../ui/icon/IkonYukleniyor';
import { IkonMtBildirimlerBos, IkonMtNoktalarYatay } from '../ui/icon/ikonlar';
import { OkurOnayIkons } from '../ui/icon/OkurOnayIkons';
import { Kap } from '../ui/Kap';
import { Badge } from '../ui/page/Badge';
import { BaslikV2 } from '../ui/page/BaslikV2';
import { HeaderButon } from '../ui/page/HeaderButon';
import { ScrollButton } from '../ui/page/ScrollButton';
import { UstMenu } from '../ui/page/UstMenu';
import { UstMenuBaslik } from '../ui/page/UstMenuBaslik';
import { WidgetKapanir } from '../ui/page/WidgetKapanir';
import { YaziYukleniyor } from '../ui/page/YaziYukleniyor';
import { resimCek } from '../ui/picture/resimAdresleri';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Parts of a page';

/**
 * Worked out once when the module loads, not on each drawing; the second top bar takes it as its
 * picture address.
 */
const ayse = resimCek('/resimler/okurlar/1.svg');
/**
 * One shared function without effect, so a press on a sample neither navigates nor changes
 * anything here.
 */
const islev = () => {};

export default function SayfaParcalari() {
  // The two buttons receive their icon by different routes: the first as a child, which lets a
  // Badge sit beside it, the second as a component with its own size prop.
  const sag = (
    <>
      <HeaderButon onPress={islev} accessTitle="Bildirimler">
        <IkonMtBildirimlerBos fontSize={26} />
        <Badge sayi={12} />
      </HeaderButon>
      <HeaderButon IkonComponent={IkonMtNoktalarYatay} ikonFontSize={20} onPress={islev} nokta />
    </>
  );
  // The three top bars cover a title with two buttons, a picture with a second line marked active,
  // and a long title that shares its bar with a button. BaslikV2 comes twice with the same words,
  // so the difference seen is due to isSmall and bilgi.
  return (
    <>
      <UstMenu noSafe altCizgi baslik="Okurlar" sagButon={sag} />
      <UstMenu
        noSafe
        altCizgi
        baslik="Ayşe Yıldız"
        baslikMini="çevrimiçi"
        baslikMiniActive
        resimTuru="okur"
        resimAdresi={ayse}
        onPress={islev}
      />
      <UstMenu
        noSafe
        altCizgi
        solCarpi
        baslik="Saatleri Ayarlama Enstitüsü ve Başka Uzun Adlar"
        sagButon={<HeaderButon title="Bitti" onPress={islev} />}
      />
      <UstMenuBaslik baslik="Emily Carter" onay={1} premium={1} baslikAltIkon onPress={islev} />
      <BaslikV2 bilgi="Bu hafta en çok okunanlar" sagDugmeBaslik="Tümü" sagDugmeOnPress={islev}>
        Popüler kitaplar
      </BaslikV2>
      <BaslikV2 isSmall sagDugmeBaslik="Tümü" sagDugmeOnPress={islev}>
        Popüler kitaplar
      </BaslikV2>
      <WidgetKapanir baslik="Baskı bilgileri">
        <Yazi className="ph-4">İkinci baskı, 221 sayfa</Yazi>
      </WidgetKapanir>
      <Kap className="h-13">
        <ScrollButton baslik="Yeni gönderiler" onPress={islev} />
      </Kap>
      <Kap className="flex-row items-center">
        <Yazi fb>Emily Carter</Yazi>
        <OkurOnayIkons okur={{ onay: 1, premium: 1 }} multi />
      </Kap>
      <Kap className="flex-row items-center gap-2">
        <IkonYukleniyor fontSize={24} />
        <YaziYukleniyor className="w-40" />
        <ButonYukleniyor className="w-20" />
      </Kap>
    </>
  );
}
