/*
 * Draws a bar with the read share growing from the left and the share of new chapters from the
 * right, and one line of text below. Both shares and both counts come from okumaPaylari.
 */
import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Hikaye } from '../../../records/hikaye';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { okumaPaylari } from './okumaPaylari';

type Props = {
  item: Pick<Hikaye, 'sayiBolum' | 'kalanBolumSayisi' | 'yeniBolumSayisi'>;
  width: number;
};

/**
 * Keeps a share between `enAz` and 100 percent: 130 becomes 100%, and 0 with a minimum of 0.1
 * becomes 0.1%.
 */
const genislik = (yuzde: number, enAz: number) => ({
  width: `${Math.min(100, Math.max(enAz, yuzde))}%`,
});

function HikayeItemOkumaCubuguHam({ item, width }: Props) {
  const { yeniBolum, hikayeOkumaCubugu } = useCeviri('ortak');
  // New chapters go first in the text: with `yeni` 2 and `kalan` 5 the line tells of 2.
  const { kalan, yeni, okunan, yeniler } = okumaPaylari(item);
  return (
    <Kap className="gap-1" style2={{ width }}>
      <Kap className="w-full h-3 rounded-full bg-gri overflow-hidden">
        <Kap
          className="absolute left top h-full bg-text-silik-v3"
          style2={genislik(okunan, 0.01)}
        />
        {yeni > 0 && (
          <Kap className="absolute right top h-full bg-yesil" style2={genislik(yeniler, 0.1)} />
        )}
      </Kap>
      {yeni > 0 ? (
        <Yazi fb fontSize={13} color="yesil" className="text-right">
          {`${yeni} ${yeniBolum.toLowerCase()}`}
        </Yazi>
      ) : (
        <Yazi silik fontSize={13} className="text-right">
          {kalan > 0 ? `${kalan} ${hikayeOkumaCubugu.bolumKaldi}` : hikayeOkumaCubugu.hepsiniOkudun}
        </Yazi>
      )}
    </Kap>
  );
}

/** How much of a story the member has read. */
export const HikayeItemOkumaCubugu = memo(HikayeItemOkumaCubuguHam);
