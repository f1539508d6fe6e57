/*
 * Draws a report slide that ranks authors, with a picture, a name and, where the record has one, a
 * line of information in each row. The rows keep the order of the record's list once empty entries
 * are gone, and the index is both key and `sira`, so an author's place depends on that order
 * alone. The year in the title comes from the same record as the list.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../../base/doluOgeler';
import { metni } from '../../../../base/metni';
import { useCeviri } from '../../../../lang/useCeviri';
import { useMevcutTema } from '../../../../style/temaContext';
import { Kap } from '../../../../ui/Kap';
import { YazarResmi } from '../../../../ui/picture/YazarResmi';
import { Yazi } from '../../../../ui/Yazi';
import { RaporBase } from '../RaporBase';
import { RaporSirasi } from '../RaporSirasi';
import { raporRengi } from '../raporRenkler';
import type { SlaytProps } from './SlaytProps';

function HedefYazarlarHam({ veri, aktifMi }: SlaytProps) {
  const { raporBaslik } = useCeviri('okumaHedefleri');
  // The colour is looked up by a fixed name together with the theme, so the slide keeps its own
  // colour while the theme decides the shade.
  const renk = raporRengi('bes', useMevcutTema());
  return (
    <RaporBase
      veri={veri}
      baslik={raporBaslik.yazarlarSene(metni(veri.seneRw?.sene))}
      backgroundColor={renk}
      aktifMi={aktifMi}
    >
      <Kap className="ph-4 gap-4">
        {doluOgeler(veri.yazarlarSene).map(({ resim, adi, bilgi }, i) => (
          <RaporSirasi
            // biome-ignore lint/suspicious/noArrayIndexKey: an author's rank is its key, the list never changes
            key={i}
            sira={i}
            resim={<YazarResmi r={resim} w={60} alt={metni(adi)} />}
          >
            <Yazi fontSize={17} className="font-lato-bold">
              {metni(adi)}
            </Yazi>
            {!!bilgi && (
              <Yazi fontSize={14} className="font-lato opacity-65">
                {bilgi}
              </Yazi>
            )}
          </RaporSirasi>
        ))}
      </Kap>
    </RaporBase>
  );
}

/** Whom the member read most. */
export const HedefYazarlar = memo(HedefYazarlarHam);
