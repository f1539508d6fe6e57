/*
 * Draws a compact topic card, with picture, name and one line of details, that opens the topic
 * when pressed.
 */
import { memo } from 'react';
import { useLinkKonu } from '../../links/useLinkKonu';
import { useKonuBilgi } from '../../lists/useKonuBilgi';
import { KonuResim } from '../../media/KonuResim';
import type { Konu } from '../../records/konu';
import { Dugme } from '../../ui/Dugme';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

function KonuDikeyItemHam({ konu }: { konu: Konu }) {
  const konuLinki = useLinkKonu();
  // The second argument is what sets this card's details apart from those of the full-width row,
  // which calls the same hook without it.
  const bilgi = useKonuBilgi(konu, true);
  return (
    <Dugme
      className="flex-row bg-button-hover rounded-2 p-2 gap-3 mr-3 items-center active:bg-button-selected"
      onPress={konuLinki({ item: konu })}
    >
      <KonuResim konu={konu} width={40} />
      <Kap>
        <Yazi fm tekSatir className="leading-20">
          {konu.adi}
        </Yazi>
        <Yazi tekSatir silikV2 fontSize={13} className="leading-14">
          {bilgi}
        </Yazi>
      </Kap>
    </Dugme>
  );
}

/** A topic in a strip. */
export const KonuDikeyItem = memo(KonuDikeyItemHam);
