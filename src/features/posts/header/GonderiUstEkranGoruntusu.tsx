/*
 * Draws the author's picture, name, badges and user name with nothing to press: the texts are
 * plain `Yazi`, and the picture gets no handler. There is no time and no menu either.
 */
import { memo } from 'react';
import { kadiYazisi } from '../../../base/kadiYazisi';
import type { Gonderi } from '../../../records/gonderi';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiStyle } from '../gonderiStyleBul';
import { GonderiUstResim } from './GonderiUstResim';

type Props = { styles: GonderiStyle; veri: Gonderi };

function GonderiUstEkranGoruntusuHam({ styles, veri: { uye } }: Props) {
  // The row is padded on both sides, as no control stands at its right end. With the
  // `ekranGoruntusu` sizes the classes come to `ph-4 mb-4`.
  const { fontSize, profilResim, yanBosluk, ogelerDikeyBosluk } = styles;
  return (
    <Kap className={`flex-row items-center gap-3 ph-${yanBosluk} mb-${ogelerDikeyBosluk}`}>
      <GonderiUstResim uye={uye} w={profilResim} noAccess />
      <Kap className="flex-1">
        <Kap className="flex-row items-center">
          <Yazi fb tekSatir fontSize={fontSize.uyeAdi} className="shrink-1" accessTitle={uye?.adi}>
            {uye?.adi}
          </Yazi>
          <OkurOnayIkons okur={uye} fontSize={fontSize.uyeAdi} />
        </Kap>
        <Yazi silik fontSize={fontSize.uyeKadi}>
          {kadiYazisi(uye?.kadi)}
        </Yazi>
      </Kap>
    </Kap>
  );
}

/** The header of a post in a picture. */
export const GonderiUstEkranGoruntusu = memo(GonderiUstEkranGoruntusuHam);
