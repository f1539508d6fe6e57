/*
 * Shows up to three short rankings together on one slide: languages, countries and genres. The
 * slide first picks the lists that have something in them, then hands each to a group that draws a
 * heading and its first few entries. The position of a group among those left sets when it fades
 * in, and its rows follow from that moment. The same name finds both the list in the record and
 * the heading in the translations.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../../base/doluOgeler';
import { emptyArray } from '../../../../base/emptyArray';
import { metni } from '../../../../base/metni';
import { useCeviri } from '../../../../lang/useCeviri';
import type { RaporTuru } from '../../../../records/okumaRaporu';
import { useMevcutTema } from '../../../../style/temaContext';
import { Kap } from '../../../../ui/Kap';
import { KapAnimasyon } from '../../../../ui/KapAnimasyon';
import { yaziKisalt } from '../../../../ui/text/yaziKisalt';
import { Yazi } from '../../../../ui/Yazi';
import { RaporBase } from '../RaporBase';
import { raporRengi } from '../raporRenkler';
import type { SlaytProps } from './SlaytProps';

/**
 * The cut is made after empty entries are dropped, so a blank one does not use up a place, and the
 * numbers run from 1 to 5 without a gap.
 */
const EN_COK = 5;

type GrupProps = { baslik: string; liste?: RaporTuru[] | null; sira: number };

/**
 * Rows wait for their group and then for each other: the third row of the second group starts at 1
 * * 100 + 2 * 60 = 220 ms.
 */
const Grup = ({ baslik, liste, sira }: GrupProps) => (
  <KapAnimasyon
    className="w-yuzde-48 ph-3 pb-4 gap-3"
    girisAnimasyon="fadeIn"
    delayMs={sira * 100}
    sure="0.5sn"
  >
    <Kap className="pb-1 border-b border-silik-gece">
      <Yazi fontSize={17} className="font-lato-bold">
        {baslik}
      </Yazi>
    </Kap>
    {doluOgeler(liste)
      .slice(0, EN_COK)
      .map((tur, i) => (
        <KapAnimasyon
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
          key={i}
          className="flex-row gap-1_5"
          girisAnimasyon="slideInLeft"
          delayMs={sira * 100 + i * 60}
          sure="0.3sn"
        >
          <Yazi fontSize={15} className="font-lato-bold">{`${i + 1}.`}</Yazi>
          <Kap className="flex-1">
            <Yazi fontSize={15} className="font-lato-bold">
              {yaziKisalt(metni(tur.baslik), 24)}
            </Yazi>
            <Yazi fontSize={13} className="font-lato opacity-65">
              {metni(tur.bilgi)}
            </Yazi>
          </Kap>
        </KapAnimasyon>
      ))}
  </KapAnimasyon>
);

function HedefTurlerHam({ veri, aktifMi }: SlaytProps) {
  const m = useCeviri('okumaHedefleri');
  const renk = raporRengi('sekiz', useMevcutTema());
  // The order written here is the order on the slide. Filtering before the groups are drawn avoids
  // a heading with nothing under it, and closes the gap in the delays: without languages,
  // countries get `sira` 0 and start at once. A name added here needs a list in the record and a
  // text in the translations.
  const gruplar = (['dillerSene', 'ulkelerSene', 'turlerSene'] as const).filter(
    (ad) => !emptyArray(veri[ad]),
  );
  return (
    <RaporBase
      veri={veri}
      baslik={m.raporBaslik.turlerSene(metni(veri.seneRw?.sene))}
      backgroundColor={renk}
      aktifMi={aktifMi}
    >
      <Kap className="flex-row flex-wrap justify-center gap-2">
        {gruplar.map((ad, sira) => (
          <Grup key={ad} baslik={m[ad]} liste={veri[ad]} sira={sira} />
        ))}
      </Kap>
    </RaporBase>
  );
}

/** Languages, countries and genres of what the member read. */
export const HedefTurler = memo(HedefTurlerHam);
