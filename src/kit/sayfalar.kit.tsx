/*
 * Shows page-level views on one screen: a list with a header and menu, a scroll view that can be
 * refreshed, a layer that opens and closes, and two message pages. The samples that hold state are
 * components of their own, so a change redraws that sample and not its neighbours. Sayfalar only
 * arranges them and keeps no state.
 */
import { useRef, useState } from 'react';
import { Liste } from '../lists/Liste';
import { useListeRenderItem } from '../lists/useListeRenderItem';
import { BodyDiv } from '../ui/BodyDiv';
import { Buton } from '../ui/button/Buton';
import { CrossContentBase } from '../ui/CrossContentBase';
import { IkonMtCarpi } from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';
import { AkisUstMenuButonlar } from '../ui/page/AkisUstMenuButonlar';
import { HeaderButon } from '../ui/page/HeaderButon';
import { IcerikHataSayfasi } from '../ui/page/IcerikHataSayfasi';
import { Menu, type MenuOgesi } from '../ui/page/Menu';
import { SayfaMesaj } from '../ui/page/SayfaMesaj';
import { useIcerikHeader } from '../ui/page/useIcerikHeader';
import { Scroll } from '../ui/Scroll';
import { AcilirMenuItem } from '../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../ui/sheet/AcilirMenuView';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Whole pages';

/**
 * Gives the three page samples the same fixed height, so that they can stand under one another.
 */
const sayfa = { height: 360 };
const islev = () => {};
const bolumler: MenuOgesi[] = [
  {
    seo: '',
    baslik: 'Genel',
    // The menu argument is spread before title and onPress, so the values written here win if it
    // carries the same names.
    acilirIcerik: (menu) => (
      <AcilirMenuView contentClassName="ph-4 pb-10">
        <AcilirMenuItem {...menu} title="En yeniler" onPress={islev} />
      </AcilirMenuView>
    ),
  },
  { seo: 'okurlar', baslik: 'Okurlar' },
  { seo: 'benzer', baslik: 'Benzer kitaplar' },
  { seo: 'baskilar', baslik: 'Baskılar', nokta: true },
];

/**
 * The hook joins header and list: it receives the header, the menu and the list's ref, and gives
 * back what Liste draws on top and the value it animates. Both must get the same listRef. The
 * first value of bolum, defaultBolum and the seo of the first section have to agree, or the page
 * would start on a section that the menu doesn't list as its default.
 */
function IcerikSayfasi() {
  const [bolum, setBolum] = useState('');
  const listRef = useRef(null);
  const { render, fadeAnim } = useIcerikHeader({
    header: (
      <Kap className="bg-gri p-10 items-center">
        <Yazi fb>Kuyucaklı Yusuf</Yazi>
      </Kap>
    ),
    menu: <Menu menu={bolumler} seo={bolum} itemOnPress={(seo) => () => setBolum(seo)} />,
    listRef,
    paramsBolum: bolum,
    defaultBolum: '',
  });
  return (
    <Liste
      url="v2/okurlar/genel-bakis"
      renderItem={useListeRenderItem()}
      listRef={listRef}
      animatedVal={fadeAnim}
      header={render}
    />
  );
}

function Yenilenir() {
  const [yenileniyor, setYenileniyor] = useState(false);
  const [sayi, setSayi] = useState(0);
  // Raises the flag at once and lowers it a second later together with the new count: after the
  // first pull the text goes from "Refreshed 0 times" to "Refreshed 1 times".
  const yenile = () => {
    setYenileniyor(true);
    setTimeout(() => {
      setYenileniyor(false);
      setSayi(sayi + 1);
    }, 1000);
  };
  return (
    <Scroll nativeOnYenile={yenile} nativeYenileniyor={yenileniyor} className="h-20 bg-gri">
      <Yazi className="p-4">{`Refreshed ${sayi} times`}</Yazi>
    </Scroll>
  );
}

/**
 * The layer is mounted only while acik is true, so closing it discards any state below it. The
 * button inside and the Android back button both go through kapat.
 */
function Katman() {
  const [acik, setAcik] = useState(false);
  const kapat = () => setAcik(false);
  return (
    <>
      <Buton variant="cizgi" onPress={() => setAcik(true)}>
        Layer
      </Buton>
      {acik && (
        <BodyDiv androidOnPressBackButton={kapat}>
          <CrossContentBase contentClassName="pt-safe p-4">
            <Buton onPress={kapat}>Close layer</Buton>
          </CrossContentBase>
        </BodyDiv>
      )}
    </>
  );
}

export default function Sayfalar() {
  return (
    <>
      <Kap style2={sayfa}>
        <IcerikSayfasi />
      </Kap>
      <Yenilenir />
      <Kap className="flex-row items-center justify-between">
        <HeaderButon loading onPress={islev} />
        <HeaderButon pasif IkonComponent={IkonMtCarpi} onPress={islev} />
        <AkisUstMenuButonlar />
        <Katman />
      </Kap>
      <Kap style2={sayfa}>
        <SayfaMesaj
          menuBaslik="Okurlar"
          mesajBilgi="Bağlantınızı kontrol ediniz."
          mesajOnPress={islev}
        />
      </Kap>
      <Kap style2={sayfa}>
        <IcerikHataSayfasi>Bu kitap kaldırılmış.</IcerikHataSayfasi>
      </Kap>
    </>
  );
}
