/*
 * Draws one link as a small line of picture or icon and a single text, which opens the link when
 * pressed.
 */
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { okurBlgiItemFntSize, okurBlgiItemIkonFntSize } from '../profile/header/okurBilgiOlculeri';
import type { Baglanti } from './baglanti';
import { useBaglantiParse } from './useBaglantiParse';
import { useLinkBaglanti } from './useLinkBaglanti';

/** A link in a profile's header. */
export function BaglantilarProfilItem({ item }: { item: Baglanti }) {
  const link = useLinkBaglanti();
  const baglantiParse = useBaglantiParse();
  // The icon colour is set because there is no coloured disc behind it here. Of the two texts
  // bilgi wins and baslik stands in when it is empty: a link titled "Blog" with the value
  // "ayse.example" reads "ayse.example".
  const { solRender, baslik, bilgi, isResim } = baglantiParse({
    item,
    ikonFontSize: okurBlgiItemIkonFntSize,
    ikonFontSizeForHeight: okurBlgiItemFntSize,
    ikonColor: 'silik',
    isSmall: true,
  });
  return (
    <Dugme
      className="flex-row items-center gap-1 max-w-full active:opacity-50__i"
      hitSlop={{ top: 12, bottom: 12 }}
      onPress={link({ item })}
    >
      {isResim ? (
        <Kap className="h-4 rounded overflow-hidden justify-center">{solRender}</Kap>
      ) : (
        solRender
      )}
      <Yazi fb silik tekSatir fontSize={okurBlgiItemFntSize} className="shrink-1">
        {bilgi || baslik}
      </Yazi>
    </Dugme>
  );
}
