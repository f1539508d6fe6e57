/*
 * Shows a rating as a row of five orange icons. `yildizlar` does the arithmetic and returns five
 * kinds in order, which are looked up here: 5 of 10 gives two full stars, a half and two empty
 * ones.
 */
import { memo } from 'react';
import type { Sayi } from '../../../records/degerler';
import { IkonYildiz, IkonYildizBos, IkonYildizYarim } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { yildizlar } from './yildizlar';

type Props = {
  puan: Sayi;
  max?: Sayi;
  fontSize: number;
  fontSizeForHeight?: number;
  className?: string;
};

/**
 * The keys are the values of `Yildiz`; a kind added there needs an icon here.
 */
const ikonlar = { tam: IkonYildiz, yarim: IkonYildizYarim, bos: IkonYildizBos };

function GonderiKitapPuanHam({
  puan,
  max,
  fontSize,
  fontSizeForHeight = fontSize,
  className = '',
}: Props) {
  return (
    <Kap className={`flex-row ${className}`}>
      {yildizlar(puan, max).map((tur, sira) => {
        // The capital letter is needed: JSX reads a lower-case name as a built-in element.
        const Ikon = ikonlar[tur];
        return (
          <Ikon
            // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place
            key={sira}
            fontSize={fontSize}
            fontSizeForHeight={fontSizeForHeight}
            color="turuncu"
          />
        );
      })}
    </Kap>
  );
}

/** A rating as five stars. */
export const GonderiKitapPuan = memo(GonderiKitapPuanHam);
