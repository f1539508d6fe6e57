/*
 * Shows a count as text, followed by a title when one is given. It renders nothing when the number
 * is falsy.
 */
import { memo } from 'react';
import type { Sayi } from '../../../api/kayit/degerler';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { RenkAdi } from '../../../ui/icon/ikonProps';
import { Yazi } from '../../../ui/Yazi';

type Props = {
  sayi?: Sayi;
  sayiTitle?: string;
  color?: RenkAdi;
  altButonSayiSize: number;
  className?: string;
};

function ButonSayiHam({
  sayi,
  sayiTitle,
  color,
  altButonSayiSize,
  className = 'ml-1 mr-0_5',
}: Props) {
  const { numberToWords } = useCeviri('ortak');
  if (!nu(sayi)) return null;
  // The count is made a plain string once, so that it can stand alone or go before the title as a
  // single text.
  const yazi = String(numberToWords(nu(sayi)));
  return (
    <Yazi fm tekSatir fontSize={altButonSayiSize} color={color} className={className}>
      {sayiTitle ? `${yazi} ${sayiTitle}` : yazi}
    </Yazi>
  );
}

/** The count beside an icon. */
export const ButonSayi = memo(ButonSayiHam);
