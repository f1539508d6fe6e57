/*
 * Draws one story of a horizontal strip as its picture, with a reading bar below it when
 * `yatayOkumaCubugu` gives a number other than 0, and makes both the trigger of a sheet. The sheet
 * holds the story's `HikayeItem`, which gets `setHiddenVisible` so that it can close the sheet
 * from inside.
 */
import { memo } from 'react';
import { nu } from '../../../base/nu';
import { HikayeResim } from '../../../media/HikayeResim';
import type { Hikaye } from '../../../records/hikaye';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { HikayeItem } from '../HikayeItem';
import { HikayeItemOkumaCubugu } from './HikayeItemOkumaCubugu';

/**
 * Shared by the picture and the bar, so that the two stay equally wide.
 */
const EN = 120;

function HikayeYatayItemHam({ item }: { item: Partial<Hikaye> }) {
  return (
    <AcilirMenu
      className="mr-4"
      accessTitle={item.baslik}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll>
          <HikayeItem item={item} uxTuru="yatayItem" setHiddenVisble={setHiddenVisible} />
        </AcilirMenuScroll>
      )}
    >
      <Kap className="gap-2">
        <HikayeResim item={item} width={EN} />
        {!!nu(item.yatayOkumaCubugu) && <HikayeItemOkumaCubugu item={item} width={EN} />}
      </Kap>
    </AcilirMenu>
  );
}

/** A story in a strip: a press tells more of it. */
export const HikayeYatayItem = memo(HikayeYatayItemHam);
