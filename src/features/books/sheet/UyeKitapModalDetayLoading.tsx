/*
 * Draws grey placeholders in the order of the loaded sections: heading, status, page and date
 * lines, three cells, note, review, three buttons and shelves. The outer box has the same classes
 * as the one in UyeKitapModalDetay, so a change of spacing there belongs here too.
 */
import { ButonYukleniyor } from '../../../ui/button/ButonYukleniyor';
import { IkonYukleniyor } from '../../../ui/icon/IkonYukleniyor';
import { Kap } from '../../../ui/Kap';
import { YaziYukleniyor } from '../../../ui/page/YaziYukleniyor';

/**
 * Used twice, for the cells and for the row of buttons, where the last one is twice as wide as the
 * others. The lists never change, so their numbers can serve as keys.
 */
const uclu = [0, 1, 2];
/**
 * The number of shelves is not known yet; six rows stand in for them.
 */
const raflar = [0, 1, 2, 3, 4, 5];

/** Stands for what the member keeps about an edition until it has come. */
export const UyeKitapModalDetayLoading = () => (
  <Kap className="w-full ph-4 pt-4 gap-3">
    <YaziYukleniyor fontSize={18} className="w-60" />
    <ButonYukleniyor className="w-full" />
    <YaziYukleniyor className="w-30" />
    <YaziYukleniyor className="w-40" />
    <Kap className="flex-row">
      {uclu.map((sira) => (
        <Kap key={sira} className="flex-1 items-center gap-1">
          <ButonYukleniyor size="small" ikon />
          <YaziYukleniyor fontSize={14} className="w-20" />
        </Kap>
      ))}
    </Kap>
    <ButonYukleniyor className="w-full" />
    <ButonYukleniyor className="w-full" />
    <Kap className="flex-row gap-2">
      {uclu.map((sira) => (
        <ButonYukleniyor key={sira} className={sira === 2 ? 'flex-2' : 'flex-1'} />
      ))}
    </Kap>
    {raflar.map((sira) => (
      <Kap key={sira} className="flex-row items-center border-t border-cizgi-thin pv-2">
        <Kap className="flex-1">
          <YaziYukleniyor className="w-40" />
          <YaziYukleniyor fontSize={12} className="w-20" />
        </Kap>
        <IkonYukleniyor fontSize={22} />
      </Kap>
    ))}
  </Kap>
);
