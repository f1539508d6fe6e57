/*
 * Shows four counters of a story in one of two layouts built from the same list. The compact one
 * has icons and numbers and wraps onto further lines; the titled one puts a title above each
 * number and scrolls sideways.
 */
import { Fragment, memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Hikaye } from '../../../records/hikaye';
import { IkonMtGozBos, IkonMtYorumBos, IkonOkuyor, IkonYildizBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Scroll } from '../../../ui/Scroll';
import { Yazi } from '../../../ui/Yazi';

type Props = Pick<Hikaye, 'sayiOkunma' | 'sayiPuan' | 'sayiGosterim' | 'sayiYorum'> & {
  /** With titles, as the story's own page has them. */
  baslikli?: boolean;
};

function HikayeSayilariHam({ sayiOkunma, sayiPuan, sayiGosterim, sayiYorum, baslikli }: Props) {
  const m = useCeviri('ortak');
  // The order here is the order on screen. `ekBoyut` enlarges two icons: the eye is 16 + 2 = 18 in
  // the compact layout and 14 + 2 = 16 in the titled one. `baslik` is also the React key, so the
  // four titles have to differ in every language.
  const sayilar = [
    { baslik: m.Okunma, Ikon: IkonOkuyor, ekBoyut: 0, sayi: sayiOkunma },
    { baslik: m.puan, Ikon: IkonYildizBos, ekBoyut: 0, sayi: sayiPuan },
    { baslik: m.Gosterim, Ikon: IkonMtGozBos, ekBoyut: 2, sayi: sayiGosterim },
    { baslik: m.yorumYekil, Ikon: IkonMtYorumBos, ekBoyut: 2, sayi: sayiYorum },
  ];
  // A missing count is passed on as empty text, while `??` lets a count of 0 through as 0.
  if (!baslikli) {
    return (
      <Kap className="flex-row flex-wrap gap-3">
        {sayilar.map(({ baslik, Ikon, ekBoyut, sayi }) => (
          <Kap key={baslik} className="flex-row items-center gap-0_5">
            <Ikon silik fontSize={16 + ekBoyut} fontSizeForHeight={14} />
            <Yazi silik fontSize={14}>
              {m.numberToWords(sayi ?? '')}
            </Yazi>
          </Kap>
        ))}
      </Kap>
    );
  }
  return (
    <Scroll horizontal scrollCubukGizle contentClassName="items-center gap-3">
      {sayilar.map(({ baslik, Ikon, ekBoyut, sayi }, sira) => (
        <Fragment key={baslik}>
          {sira > 0 && <Kap className="border-l border-cizgi w-px h-6" />}
          <Kap className="items-center">
            <Kap className="flex-row items-center gap-1">
              <Ikon silik fontSize={14 + ekBoyut} fontSizeForHeight={12} />
              <Yazi silik fontSize={12}>
                {baslik}
              </Yazi>
            </Kap>
            <Yazi fb>{m.numberToWords(sayi ?? '')}</Yazi>
          </Kap>
        </Fragment>
      ))}
    </Scroll>
  );
}

/** Reads, rating, views and comments of a story. */
export const HikayeSayilari = memo(HikayeSayilariHam);
