/*
 * Lists rows inside a Widget, or shows hataMesaji when there are none; a missing liste counts as
 * empty. Each row is made by blokSatiri from turu and sits in its own HataSiniri, which is also
 * given the row's record.
 */
import { emptyArray } from '../base/emptyArray';
import { HataSiniri } from '../ui/HataSiniri';
import { type IcerikWidgetProps, WidgetMesaji } from './IcerikWidgetYatay';
import { blokSatiri } from './icerikWidgetKarti';
import { Widget } from './Widget';

type Props = Omit<IcerikWidgetProps, 'baslikMini'> & { uxYer?: string };

/** Rows under a title. */
export function IcerikWidget({
  liste = [],
  turu,
  hataMesaji,
  isOnEkran = false,
  isSmall,
  uxYer,
  ...widget
}: Props) {
  return (
    <Widget {...widget} hLevel={isSmall ? 3 : 2}>
      {emptyArray(liste) ? (
        <WidgetMesaji>{hataMesaji}</WidgetMesaji>
      ) : (
        liste.map((oge, sira) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a block stay in their places
          <HataSiniri key={sira} kayit={oge}>
            {blokSatiri(turu, { oge, sira, isOnEkran, uxYer })}
          </HataSiniri>
        ))
      )}
    </Widget>
  );
}
