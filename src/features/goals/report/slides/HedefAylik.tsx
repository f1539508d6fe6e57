/*
 * Draws one half of the year as wrapped month cells, each with a title, a line of information and
 * small book covers. The ilk6 flag picks the months, the title and the background together, so one
 * component serves both slides.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../../base/doluOgeler';
import { metni } from '../../../../base/metni';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { KitapResmi } from '../../../../media/KitapResmi';
import type { RaporAyi } from '../../../../records/okumaRaporu';
import { useMevcutTema } from '../../../../style/temaContext';
import { Kap } from '../../../../ui/Kap';
import { KapAnimasyon } from '../../../../ui/KapAnimasyon';
import { Yazi } from '../../../../ui/Yazi';
import { RaporBase } from '../RaporBase';
import { raporRengi } from '../raporRenkler';
import type { SlaytProps } from './SlaytProps';

/**
 * The months on a slide: places 0 to 5 go to the first half and 6 to 11 to the second. Entries
 * after the twelfth are not shown.
 */
const AY = 6;

function Ay({ ay, sira }: { ay: RaporAyi; sira: number }) {
  // The number of books beyond the covers: 3 draws a box with +3, and 0 draws none.
  const ekstra = nu(ay.ekstraSayisi);
  return (
    <KapAnimasyon
      className="w-yuzde-48 ph-3"
      girisAnimasyon="fadeInUp"
      delayMs={sira * 80}
      sure="0.5sn"
    >
      <Yazi tekSatir className="font-lato-bold">
        {metni(ay.baslik)}
      </Yazi>
      <Kap className="w-full mv-1 border-t border-silik-gece" />
      <Yazi tekSatir fontSize={12} className="font-italic opacity-65">
        {metni(ay.bilgi)}
      </Yazi>
      <Kap className="flex-row flex-wrap gap-1 mt-2 min-h-30">
        {doluOgeler(ay.liste).map(({ resim, adi }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
          <KitapResmi key={i} r={resim} w={36} alt={metni(adi)} />
        ))}
        {ekstra > 0 && (
          <Kap className="whk-9 rounded border border-silik-gece flex-center">
            <Yazi fontSize={10} className="font-lato-bold">{`+${ekstra}`}</Yazi>
          </Kap>
        )}
      </Kap>
    </KapAnimasyon>
  );
}

/**
 * The list is cut before doluOgeler goes over it, so a gap in one half doesn't pull a month over
 * from the other. The entrance delays start again from 0 on each slide.
 */
function HedefAylikHam({ veri, ilk6, aktifMi }: SlaytProps & { ilk6: boolean }) {
  const { raporBaslik } = useCeviri('okumaHedefleri');
  const renk = raporRengi(ilk6 ? 'on' : 'dokuz', useMevcutTema());
  const baslik = ilk6 ? raporBaslik.ilk6Ay : raporBaslik.ikinci6Ay;
  // Anything but an array is taken as no months, since slice is called on it below. A list shorter
  // than seven simply leaves the second half empty.
  const aylar = Array.isArray(veri.aylik) ? veri.aylik : [];
  return (
    <RaporBase
      veri={veri}
      baslik={baslik(metni(veri.seneRw?.sene))}
      backgroundColor={renk}
      aktifMi={aktifMi}
    >
      <Kap className="flex-row flex-wrap justify-center gap-2">
        {doluOgeler(ilk6 ? aylar.slice(0, AY) : aylar.slice(AY, 2 * AY)).map((ay, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a month's place is its key
          <Ay key={i} ay={ay} sira={i} />
        ))}
      </Kap>
    </RaporBase>
  );
}

/** Half a year, month by month. */
export const HedefAylik = memo(HedefAylikHam);
