/*
 * Shows the quote on its slide in four parts that come in one after another: the quote mark at
 * once, the text after 150 ms, the author and book after 300 ms and the likes after 450 ms.
 * RaporBase supplies the frame and mounts these parts when the slide is first active, which is
 * what starts the animations.
 */
import { memo } from 'react';
import { metni } from '../../../../base/metni';
import { useCeviri } from '../../../../lang/useCeviri';
import { useMevcutTema } from '../../../../style/temaContext';
import { IkonMtBegenDolu, IkonV3AlintiDolu } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { KapAnimasyon } from '../../../../ui/KapAnimasyon';
import { YazarResmi } from '../../../../ui/picture/YazarResmi';
import { Metin } from '../../../../ui/text/Metin';
import { Yazi } from '../../../../ui/Yazi';
import { RaporBase } from '../RaporBase';
import { raporRengi } from '../raporRenkler';
import type { SlaytProps } from './SlaytProps';

function HedefAlintiHam({ veri, aktifMi }: SlaytProps) {
  const { raporBaslik } = useCeviri('okumaHedefleri');
  const { xOkurBegendi } = useCeviri('ortak');
  const renk = raporRengi('dort', useMevcutTema());
  // A missing or null quote becomes an empty object, so all four fields are undefined and the
  // check below ends the render.
  const { yazar, kitap, sozParse, begeniSayisi } = veri.alinti ?? {};
  // Has to stay below the hooks, which must run in the same order on every render. Past it, both
  // names are known to be there for the picture's text and the caption.
  if (!yazar?.adi || !kitap?.adi) return null;
  return (
    <RaporBase
      veri={veri}
      baslik={raporBaslik.enBegenilenAlinti(metni(veri.seneRw?.sene))}
      backgroundColor={renk}
      aktifMi={aktifMi}
    >
      <Kap className="ph-6 gap-6 items-center">
        <KapAnimasyon className="items-center" girisAnimasyon="zoomIn" sure="0.3sn">
          <IkonV3AlintiDolu fontSize={40} silik />
        </KapAnimasyon>
        <KapAnimasyon className="w-full" girisAnimasyon="fadeIn" delayMs={150} sure="0.5sn">
          <Metin
            parse={sozParse}
            variant="force-no-kisaltma"
            disabledShowMore
            disableLink
            textCenter
            fontSize={20}
            className="font-lato"
          />
        </KapAnimasyon>
        <KapAnimasyon
          className="w-full items-center gap-2"
          girisAnimasyon="fadeInUp"
          delayMs={300}
          sure="0.5sn"
        >
          <YazarResmi r={yazar.resim} w={60} alt={metni(yazar.adi)} />
          <Yazi tekSatir className="font-lato-bold opacity-65">
            {`${metni(yazar.adi)}, ${metni(kitap.adi)}`}
          </Yazi>
        </KapAnimasyon>
        <KapAnimasyon
          className="flex-row items-center gap-2"
          girisAnimasyon="zoomIn"
          delayMs={450}
          sure="0.3sn"
        >
          <IkonMtBegenDolu fontSize={30} color="kirmizi" />
          <Yazi className="font-lato-bold opacity-65">{xOkurBegendi(begeniSayisi ?? 0)}</Yazi>
        </KapAnimasyon>
      </Kap>
    </RaporBase>
  );
}

/** The quote of the member's that others liked most. */
export const HedefAlinti = memo(HedefAlintiHam);
