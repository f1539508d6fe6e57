/*
 * Draws the summary row that leads to the page of new followers: a picture or icon, a title with
 * the service's text under it, and then a count and a dot when there are any. The whole row is one
 * link, and the pictures in it have no press of their own.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLink } from '../../../links/useLink';
import { IkonMtKisiEkleBos, IkonMtKisiOkeyBos, IkonSag } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Yazi } from '../../../ui/Yazi';
import { BildirimBase } from './BildirimBase';
import { BildirimResimleri } from './BildirimResimleri';
import { type BildirimTakiplerKaydi, bildirimResimGen, bildirimYaziFontSize } from './bildirim';

/**
 * Goes from the fullest picture to the plainest: two readers overlapping, one reader, or an icon
 * on a coloured circle when the record names nobody.
 */
function Resimler({ renderTuru, uyeler }: BildirimTakiplerKaydi) {
  const okurlar = doluOgeler(uyeler);
  const [ilk] = okurlar;
  if (okurlar.length > 1) return <BildirimResimleri okurlar={okurlar} />;
  if (ilk) return <OkurResmi r={ilk.resim} w={bildirimResimGen} alt={ilk.adi} />;
  // Only 'isteklerItem' takes the icon for adding a person; any other renderTuru, or none, takes
  // the other one.
  const Ikon = renderTuru === 'isteklerItem' ? IkonMtKisiEkleBos : IkonMtKisiOkeyBos;
  return (
    <Kap className="wh-10 rounded-full bg-turuncu flex-center">
      <Ikon fontSize={20} color="beyaz-gunduz" />
    </Kap>
  );
}

/** Who began to follow the member, in one row. */
export function BildirimTakiplerItem({ veri }: { veri: BildirimTakiplerKaydi }) {
  const { yeniTakipciler } = useCeviri('ortak');
  const link = useLink('bildirimler/takipler');
  // The count shows from 1 up, so 3 draws a badge and 0 draws none. The dot depends on nokta
  // alone, so either can appear without the other.
  const sayi = nu(veri.sayi);
  return (
    <BildirimBase className="min-h-18 items-center" onPress={link}>
      <Resimler {...veri} />
      <Kap className="flex-1">
        <Yazi fb fontSize={bildirimYaziFontSize}>
          {yeniTakipciler}
        </Yazi>
        <Yazi silik tekSatir fontSize={bildirimYaziFontSize}>
          {veri.yazi}
        </Yazi>
      </Kap>
      {sayi >= 1 && (
        <Kap className="bg-mavi rounded-full ph-2 pv-0_5">
          <Yazi fb fontSize={11} color="beyaz-gunduz">
            {sayi}
          </Yazi>
        </Kap>
      )}
      {!!nu(veri.nokta) && <Kap className="wh-2 rounded-full bg-mavi" />}
      <IkonSag silik fontSize={16} />
    </BildirimBase>
  );
}
