/*
 * Stacks the texts that lie over the lower part of a video: its writer, its title, the line about
 * its origin or topic and, for some posts, the counts. It takes the topic link from its hook here
 * and passes it down. The title and the line each decide for themselves whether they have anything
 * to show.
 */
import { memo } from 'react';
import { nu } from '../../../base/nu';
import { useLinkKonu } from '../../../links/useLinkKonu';
import type { Gonderi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { GonderiDetaySayilar } from '../footer/GonderiDetaySayilar';
import type { GonderiStyle } from '../gonderiStyleBul';
import { GonderiUst } from '../header/GonderiUst';
import { DikeyGonderiBaslik } from './DikeyGonderiBaslik';
import { DikeyGonderiUstYazi } from './DikeyGonderiUstYazi';

type Props = { gonderi: Gonderi; styles: GonderiStyle; uxYer: string };

function DikeyGonderiYazilariHam({ gonderi, styles, uxYer }: Props) {
  const linkKonu = useLinkKonu();
  // One list with an entry is enough for the row of counts. If both are missing or empty, the row
  // is left out, however many likes the post has.
  const { begenenTanidiklar, tanidikTakipciler } = gonderi;
  // On a phone the buttons stand in the same corner.
  const sag = styles.isDikeyAndBuyuk ? 'pr-4' : 'pr-16';
  // The box covers the full width but takes no presses itself (box-none), so a press between the
  // texts reaches the video below, while the texts still react.
  return (
    <Kap className={`absolute left bottom w-full pl-4 pb-4 gap-4 pointer-events-box-none ${sag}`}>
      <GonderiUst isAbsolute styles={styles} uxTuru="dikey" veri={gonderi} />
      <DikeyGonderiBaslik gonderi={gonderi} styles={styles} />
      <DikeyGonderiUstYazi gonderi={gonderi} uxYer={uxYer} linkKonu={linkKonu} />
      {(!!begenenTanidiklar?.length || !!tanidikTakipciler?.liste?.length) && (
        <GonderiDetaySayilar
          uxTuru="dikey"
          gonderiDetay={false}
          gosterimSayisi={gonderi.gosterimSayisi}
          styles={styles}
          okur={gonderi.uye}
          ekranGoruntusu={false}
          gonderiId={gonderi.id}
          begenenTanidiklar={begenenTanidiklar}
          tanidikTakipciler={tanidikTakipciler}
          paylasimSayisi={nu(gonderi.paylasimSayisi)}
          begeniSayisi={nu(gonderi.begeniSayisi)}
          alintiSayisi={nu(gonderi.alintiSayisi)}
          arti1Sayisi={nu(gonderi.arti1Sayisi)}
        />
      )}
    </Kap>
  );
}

/** Who made a video and what it is about, over its lower part. */
export const DikeyGonderiYazilari = memo(DikeyGonderiYazilariHam);
