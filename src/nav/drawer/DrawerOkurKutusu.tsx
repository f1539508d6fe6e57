/*
 * Draws the box of the signed-in member: a row with picture and names, and below it three counters
 * that lead to the lists they count. The member comes in as a prop, while the dot on the row comes
 * from the list of accounts. A press on the row sets the shared account menu flag and hides the
 * drawer. The counters are handed the same hiding function through their links.
 */
import { memo } from 'react';
import { kadiYazisi } from '../../base/kadiYazisi';
import { useCeviri } from '../../lang/useCeviri';
import type { LinkNesnesi } from '../../links/LinkNesnesi';
import { useLinkKitaplik } from '../../links/useLinkKitaplik';
import { useLinkOkurTakipler } from '../../links/useLinkOkurTakipler';
import { useCokluHesapListe, useSetCokluHesapMenu } from '../../state/useCokluHesapListe';
import type { UyeBilgileri } from '../../state/uyeBilgileri';
import { Dugme } from '../../ui/Dugme';
import { DrawerCizgi } from '../../ui/drawer/DrawerCizgi';
import { IkonMtNoktalarYatay } from '../../ui/icon/ikonlar';
import { OkurOnayIkons } from '../../ui/icon/OkurOnayIkons';
import { Kap } from '../../ui/Kap';
import { OkurResmi } from '../../ui/picture/OkurResmi';
import { Yazi } from '../../ui/Yazi';

/**
 * memo compares these two props by identity, so a caller that passes a new setHiddenVisible on
 * each render makes the box render again each time.
 */
type Props = { uyeBilgileri: UyeBilgileri; setHiddenVisible: () => void };

/**
 * An undefined count leaves its line empty while the label still shows. Zero is a real count and
 * goes through numberToWords like any other number.
 */
function Sayac({ sayi, baslik, link }: { sayi?: number; baslik: string; link: LinkNesnesi }) {
  const { numberToWords } = useCeviri('ortak');
  return (
    <Dugme
      className="shrink-1 rounded-2 ph-2 pv-0_5 hover:bg-button-hover active:bg-button-selected"
      onPress={link}
    >
      <Yazi fm tekSatir fontSize={14}>
        {sayi === undefined ? '' : numberToWords(sayi)}
      </Yazi>
      <Yazi tekSatir silik fontSize={14}>
        {baslik}
      </Yazi>
    </Dugme>
  );
}

function HesapMenuProfilHam({ uyeBilgileri: uye, setHiddenVisible }: Props) {
  const { kitaplarProfil, takip, takipcileri } = useCeviri('ortak');
  // The dot is drawn behind !!noktaVarMi, because React Native would try to render a bare 0
  // outside a text element, which it does not allow.
  const { noktaVarMi } = useCokluHesapListe();
  const setHesapMenusu = useSetCokluHesapMenu();
  const kitaplikLinki = useLinkKitaplik();
  const takiplerLinki = useLinkOkurTakipler();
  // One object serves both link builders: kitaplikLinki takes it as its third argument, while
  // takiplerLinki gets it spread among its own fields.
  const kapat = { onPressEk: setHiddenVisible };
  return (
    <Kap className="gap-2 ph-4 w-full">
      <Dugme
        className="w-full flex-row items-center gap-3 pv-2 rounded-2 active:bg-button-selected"
        onPress={() => {
          // This only raises the flag in shared state. The account menu is not drawn in this
          // component, so hiding the drawer next does not take the menu away with it.
          setHesapMenusu(true);
          setHiddenVisible();
        }}
      >
        <OkurResmi r={uye.resim} w={44} alt={uye.adi} />
        <Kap className="flex-1">
          <Kap className="flex-row items-center">
            <Yazi fb tekSatir className="shrink-1">
              {uye.adi}
            </Yazi>
            <OkurOnayIkons okur={uye} />
          </Kap>
          <Yazi tekSatir silik fontSize={14}>
            {kadiYazisi(uye.kadi)}
          </Yazi>
        </Kap>
        <IkonMtNoktalarYatay fontSize={18} color="silik" />
        {!!noktaVarMi && <Kap className="absolute top-2 right-2 wh-1_5 rounded-full bg-kirmizi" />}
      </Dugme>
      {/* The counters' own space lies outside the column. */}
      <Kap className="flex-row gap-3 ml-eksi-2 mr-eksi-2">
        <Sayac
          sayi={uye.okuduDuz}
          baslik={kitaplarProfil}
          link={kitaplikLinki(uye, { raf: 'okuduklari' }, kapat)}
        />
        <Sayac
          sayi={uye.takipettigisayisi}
          baslik={takip}
          link={takiplerLinki({ okur: uye, turu: 'takip', ...kapat })}
        />
        <Sayac
          sayi={uye.takipcisayisi}
          baslik={takipcileri}
          link={takiplerLinki({ okur: uye, turu: 'takipcileri', ...kapat })}
        />
      </Kap>
      <DrawerCizgi mini={false} />
    </Kap>
  );
}

/** Who is signed in, at the top of the drawer. */
export const DrawerOkurKutusu = memo(HesapMenuProfilHam);
