/*
 * Puts the picture, name, badges, user name and short time of a post on a single row. No part is
 * given a press handler, so presses are left to whatever surrounds the header.
 */
import { memo } from 'react';
import { emptyDate } from '../../../base/emptyDate';
import { kadiYazisi } from '../../../base/kadiYazisi';
import type { Gonderi } from '../../../records/gonderi';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiUstNokta } from './GonderiUstNokta';
import { GonderiUstResim } from './GonderiUstResim';

type Props = { styles: GonderiStyle; veri: Gonderi; uxTuru: UxTuru };

function GonderiUstMinimalHam({ styles, veri }: Props) {
  const { uye, tarihsaat } = veri;
  // Takes the small picture, 24 points against the usual 40. The `minimal` sizes give `ph-2_5
  // mb-2`.
  const { fontSize, profilResimMinimal, yanBosluk, ogelerDikeyBosluk } = styles;
  // When room is short the user name gives way first: the name's block is `shrink-0` up to its 70%
  // cap. An empty date drops the dot together with the time.
  return (
    <Kap className={`flex-row items-center gap-1_5 ph-${yanBosluk} mb-${ogelerDikeyBosluk}`}>
      <GonderiUstResim uye={uye} w={profilResimMinimal} noAccess />
      <Kap className="flex-row items-center shrink-0 max-w-yuzde-70">
        <Yazi fb tekSatir fontSize={fontSize.uyeAdi} className="shrink-1">
          {uye?.adi}
        </Yazi>
        <OkurOnayIkons okur={uye} fontSize={fontSize.uyeAdi} />
      </Kap>
      <Yazi silik tekSatir fontSize={fontSize.uyeKadi} className="shrink-1">
        {kadiYazisi(uye?.kadi)}
      </Yazi>
      {!emptyDate(tarihsaat) && (
        <>
          <GonderiUstNokta fontSize={fontSize.uyeKadi} />
          <Zaman key={tarihsaat} mini fontSize={fontSize.uyeKadi}>
            {tarihsaat}
          </Zaman>
        </>
      )}
    </Kap>
  );
}

/** The header of a compact post: the card lays its links over it. */
export const GonderiUstMinimal = memo(GonderiUstMinimalHam);
