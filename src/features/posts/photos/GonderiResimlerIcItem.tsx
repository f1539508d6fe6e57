/*
 * Draws one slide: the photo in a pressable box, a counter when there are several, and a menu with
 * the raw record in debug mode. The box has the full slide size even while cizilsin is false, so
 * the slides that follow keep their places before this picture is loaded.
 */
import { memo } from 'react';
import { useEkMetin } from '../../../lang/useEkMetin';
import { Dugme } from '../../../ui/Dugme';
import { JsonView } from '../../../ui/JsonView';
import { Kap } from '../../../ui/Kap';
import { Label } from '../../../ui/page/Label';
import { Resim } from '../../../ui/picture/Resim';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { useCiftPress } from '../../../ui/useCiftPress';
import { Yazi } from '../../../ui/Yazi';
import { useGonderiDebugAcik } from '../card/useGonderiDebugAcik';
import { dikMi, type SlaytResmi } from './gonderiResimDizisi';

type Props = {
  resim: SlaytResmi;
  index: number;
  resimSayisi: number;
  /**
   * Can be smaller than resim.width, since the parent narrows it to the room it has measured.
   */
  slideWidth: number;
  slideHeight: number;
  className: string;
  /** Its picture is loaded. */
  cizilsin: boolean;
  onBasildi: (sira: number) => void;
  onCiftTiklandi?: () => void;
};

function GonderiResimlerIcItemHam({
  resim,
  index,
  resimSayisi,
  slideWidth,
  slideHeight,
  className,
  cizilsin,
  onBasildi,
  onCiftTiklandi,
}: Props) {
  const ek = useEkMetin();
  const { gonderi: debug } = useGonderiDebugAcik();
  // The index handed on counts from zero while the counter counts from one: the third of five
  // slides shows 3/5 and hands on 2.
  const basildi = useCiftPress({ onTekTiklandi: () => onBasildi(index), onCiftTiklandi });
  const slayt = { width: slideWidth, height: slideHeight };
  // A square photo is not tall. Among others, a photo of 800 by 1200 is shown whole inside a slide
  // of 390 by 312; alone it fills 390 by 390 and loses its edges.
  const dik = dikMi(resim);
  return (
    <Dugme className={`${className} overflow-hidden`} style2={slayt} onPress={basildi}>
      {cizilsin && (
        <Resim
          src={resim.resim}
          alt={ek('gonderiResmi')}
          width={resim.width}
          nativeImgStyle={dik ? slayt : { width: resim.width, height: resim.height }}
          contentFit={dik && resimSayisi > 1 ? 'contain' : 'cover'}
        />
      )}
      {resimSayisi > 1 && (
        <Kap className="absolute top-2 right-2 z-index-1 rounded-3 ph-2 pv-1 bg-overflow-color-v2">
          <Yazi fm fontSize={12} color="beyaz-gunduz">
            {index + 1}/{resimSayisi}
          </Yazi>
        </Kap>
      )}
      {debug && (
        <AcilirMenu
          className="absolute top-2 left-2 z-index-1"
          icerik={() => (
            <AcilirMenuScroll>
              <JsonView json={resim} />
            </AcilirMenuScroll>
          )}
        >
          <Label>Debug</Label>
        </AcilirMenu>
      )}
    </Dugme>
  );
}

/** One photo of a post. */
export const GonderiResimlerIcItem = memo(GonderiResimlerIcItemHam);
