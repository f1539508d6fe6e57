/*
 * Compares years by the books read in them, one row of text and one bar for each. The book counts
 * are first made into plain numbers, then the highest of them becomes the full length against
 * which the bars are measured. Rows come in one after another, and each bar starts 200 ms after
 * its own row. The text shows the count as the record has it, while the bar uses the number made
 * from it.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../../base/doluOgeler';
import { metni } from '../../../../base/metni';
import { nu } from '../../../../base/nu';
import { yuzdelik_hesapla } from '../../../../base/yuzdelik_hesapla';
import { useCeviri } from '../../../../lang/useCeviri';
import { useMevcutTema } from '../../../../style/temaContext';
import { Kap } from '../../../../ui/Kap';
import { KapAnimasyon } from '../../../../ui/KapAnimasyon';
import { Yazi } from '../../../../ui/Yazi';
import { RaporBase } from '../RaporBase';
import { raporRengi } from '../raporRenkler';
import { SenelerCubuk } from '../SenelerCubuk';
import type { SlaytProps } from './SlaytProps';

function HedefSenelerHam({ veri, aktifMi }: SlaytProps) {
  const m = useCeviri('okumaHedefleri');
  const { xSyf } = useCeviri('ortak');
  const renk = raporRengi('uc', useMevcutTema());
  // A count that is missing or gives no number becomes 0 here: a single NaN would make the maximum
  // NaN too, and with it the length of each bar.
  const seneler = doluOgeler(veri.seneler).map((sene) => ({
    ...sene,
    kitap: nu(sene.kitapSayisi) || 0,
  }));
  // The leading 0 matters for an empty list, where `Math.max()` alone would give -Infinity. With
  // counts of 12, 30 and 6 this is 30, so the bar of the second year is the longest.
  const enCok = Math.max(0, ...seneler.map(({ kitap }) => kitap));
  return (
    <RaporBase veri={veri} baslik={m.baslikSeneler} backgroundColor={renk} aktifMi={aktifMi}>
      <Kap className="ph-4 gap-5">
        {seneler.map(({ baslik, kitap, kitapSayisi, sayfaSayisi }, i) => (
          <KapAnimasyon
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
            key={i}
            className="w-full gap-1_5"
            girisAnimasyon="slideInLeft"
            delayMs={i * 80}
            sure="0.5sn"
          >
            <Kap className="flex-row items-baseline gap-1">
              <Yazi tekSatir fontSize={20} className="font-lato-bold">
                {metni(baslik)}
              </Yazi>
              <Yazi tekSatir fontSize={14} className="font-lato opacity-65 shrink-1">
                {`· ${metni(kitapSayisi) || 0} ${m.kitap} · ${xSyf(sayfaSayisi ?? 0)} ·`}
              </Yazi>
            </Kap>
            <SenelerCubuk
              yuzde={Math.min(100, yuzdelik_hesapla(enCok, kitap))}
              delayMs={i * 80 + 200}
            />
          </KapAnimasyon>
        ))}
      </Kap>
    </RaporBase>
  );
}

/** This year beside the earlier ones. */
export const HedefSeneler = memo(HedefSenelerHam);
