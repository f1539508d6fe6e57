/*
 * Draws one statistic as a sentence with an optional icon, the value in bold between enUst and
 * alt. Rows slide in one after another by their index, and each icon pops in 100 ms after its row
 * starts.
 */
import { memo } from 'react';
import type { Sayi } from '../../../records/degerler';
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { KapAnimasyon } from '../../../ui/KapAnimasyon';
import { Yazi } from '../../../ui/Yazi';

type Props = {
  /** The number, with its unit if it has one. */
  ust?: Sayi;
  /**
   * The words after the number.
   */
  alt: string;
  /**
   * The words before the number; without them the sentence starts with the number.
   */
  enUst?: string;
  Ikon?: IkonTuru;
  /**
   * The icon is drawn 4 larger than this, so the default of 24 gives 28, while the height it is
   * set for stays 24.
   */
  ikonFontSize?: number;
  /**
   * Each row has a line above it; the last one also needs the line below that closes the list.
   */
  isSon?: boolean;
  /** Its turn to come in. */
  index?: number;
};

function RaporSayiSatirHam({
  ust = 0,
  alt,
  enUst,
  Ikon,
  ikonFontSize = 24,
  isSon,
  index = 0,
}: Props) {
  // Index 7 starts after 560 ms, and its icon after 660 ms.
  const delayMs = index * 80;
  return (
    <KapAnimasyon
      className="w-full ph-6"
      girisAnimasyon="slideInDown"
      delayMs={delayMs}
      sure="0.5sn"
    >
      <Kap
        className={`flex-row items-center gap-4 pv-4 border-t border-silik-gece ${isSon ? 'border-b' : ''}`}
      >
        {Ikon && (
          <KapAnimasyon
            className="w-7 items-center"
            girisAnimasyon="zoomIn"
            delayMs={delayMs + 100}
            sure="0.3sn"
          >
            <Ikon fontSize={ikonFontSize + 4} fontSizeForHeight={24} />
          </KapAnimasyon>
        )}
        <Yazi fontSize={20} className="font-lato shrink-1">
          {enUst ? `${enUst} ` : ''}
          <Yazi noTextClass className="font-lato-bold letter-wide">
            {String(ust)}
          </Yazi>
          {` ${alt}`}
        </Yazi>
      </Kap>
    </KapAnimasyon>
  );
}

/** "42 books read", with its picture. */
export const RaporSayiSatir = memo(RaporSayiSatirHam);
