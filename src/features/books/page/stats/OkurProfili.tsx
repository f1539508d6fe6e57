/*
 * Draws percentage rows in two ways: genders as icons with a figure, age groups as labelled bars.
 * Both views give nothing when there is no list, skip empty entries and read the share through
 * yuzdesi, so they treat missing values alike. The text in bilgi serves as the key, and should
 * therefore be unique within a list.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { useCeviri } from '../../../../lang/useCeviri';
import type { Sayi } from '../../../../records/degerler';
import { IkonErkek, IkonKadin } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';
import { YuzdeCubugu } from './YuzdeCubugu';

/** A share in percent. */
export type YuzdeSatiri = { bilgi?: Sayi; yuzde?: Sayi };

/**
 * A missing or unreadable share becomes 0 instead of NaN, so that toFixed and the bar's width get
 * a real number.
 */
const yuzdesi = ({ yuzde }: YuzdeSatiri) => Number(yuzde) || 0;

/** The readers by gender. */
export function Cinsiyetler({ dizi }: { dizi?: YuzdeSatiri[] }) {
  const { kadin, erkek } = useCeviri('okurlar');
  if (!dizi) return null;
  return (
    <Kap className="gap-3">
      {doluOgeler(dizi).map((satir) => {
        // A share of 50 or less mutes the icon, the name and the figure. With 60 and 40 only the
        // first stands out; with 50 and 50 neither does. The figure has one decimal, so 60 reads
        // as % 60.0.
        const yuzde = yuzdesi(satir);
        // The service writes the name in Turkish.
        const kadinMi = satir.bilgi === 'Kadın';
        // The match above is exact, and any other text takes the second icon and name.
        const Ikon = kadinMi ? IkonKadin : IkonErkek;
        return (
          <Kap key={satir.bilgi} className="flex-row items-center gap-2">
            <Ikon fontSize={40} silik={yuzde <= 50} />
            <Kap>
              <Yazi fm fontSize={18} silik={yuzde <= 50}>
                {kadinMi ? kadin : erkek}
              </Yazi>
              <Yazi fm fontSize={12} silik={yuzde <= 50}>{`% ${yuzde.toFixed(1)}`}</Yazi>
            </Kap>
          </Kap>
        );
      })}
    </Kap>
  );
}

/** The readers by age. */
export const YasGruplari = ({ dizi }: { dizi?: YuzdeSatiri[] }) =>
  dizi ? (
    <Kap className="flex-1 gap-1">
      {doluOgeler(dizi).map((satir) => (
        <Kap key={satir.bilgi} className="flex-row items-center gap-2">
          <Yazi fm fontSize={10} color="silik-v2" className="w-8 text-right">
            {satir.bilgi}
          </Yazi>
          <YuzdeCubugu yuzde={yuzdesi(satir)} className="flex-1 h-2" />
        </Kap>
      ))}
    </Kap>
  ) : null;
