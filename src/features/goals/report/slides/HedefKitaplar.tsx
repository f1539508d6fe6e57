/*
 * Draws a report slide that ranks books, with a cover, a title, an author and, where there is one,
 * a further line in each row. The list comes ready from the record: nothing is sorted or fetched
 * here, so its order is the ranking that the member sees. The index gives each row both its key
 * and its `sira`, counted from 0. The component is exported through `memo`, so a parent that draws
 * again with the same `veri` and `aktifMi` does not redraw it.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../../base/doluOgeler';
import { metni } from '../../../../base/metni';
import { useCeviri } from '../../../../lang/useCeviri';
import { KitapResmi } from '../../../../media/KitapResmi';
import { useMevcutTema } from '../../../../style/temaContext';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';
import { RaporBase } from '../RaporBase';
import { RaporSirasi } from '../RaporSirasi';
import { raporRengi } from '../raporRenkler';
import type { SlaytProps } from './SlaytProps';

function HedefKitaplarHam({ veri, aktifMi }: SlaytProps) {
  const { raporBaslik } = useCeviri('okumaHedefleri');
  // The theme is read here and not passed as a prop, so the colour belongs to the current theme
  // although `memo` compares only the props.
  const renk = raporRengi('iki', useMevcutTema());
  return (
    <RaporBase
      veri={veri}
      baslik={raporBaslik.enBegendigiKitaplar(metni(veri.seneRw?.sene))}
      backgroundColor={renk}
      aktifMi={aktifMi}
    >
      <Kap className="ph-4 gap-3">
        {doluOgeler(veri.enBegendigiKitaplar).map(({ resim, adi, yazarAdi, altYazi }, i) => (
          <RaporSirasi
            // biome-ignore lint/suspicious/noArrayIndexKey: a book's rank is its key, the list never changes
            key={i}
            sira={i}
            resim={<KitapResmi r={resim} w={60} alt={metni(adi)} />}
          >
            <Yazi fontSize={18} className="font-lato-bold">
              {metni(adi)}
            </Yazi>
            <Yazi tekSatir fontSize={14} className="font-lato opacity-65">
              {metni(yazarAdi)}
            </Yazi>
            {!!altYazi && (
              <Yazi fontSize={14} className="font-lato opacity-65">
                {altYazi}
              </Yazi>
            )}
          </RaporSirasi>
        ))}
      </Kap>
    </RaporBase>
  );
}

/** The books that the member liked best. */
export const HedefKitaplar = memo(HedefKitaplarHam);
