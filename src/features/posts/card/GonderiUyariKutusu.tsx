/*
 * Draws the box of a content warning and its single button. It keeps no state: the caller holds
 * acik and changes it in degistir. Once acik is true, both texts go and the button's label turns
 * from the record's own to the common gizle.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/**
 * The type of uyari has no null in it, so a caller tests for a warning first.
 */
type Props = { uyari: NonNullable<Gonderi['uyari']>; acik: boolean; degistir: () => void };

/** Stands before what a reader may not want to see; above it once it is shown. */
export function GonderiUyariKutusu({ uyari: { baslik, bilgi, dugme }, acik, degistir }: Props) {
  const { gizle } = useCeviri('ortak');
  return (
    <Kap className="ph-4 pv-2">
      <Kap className="bg-gri rounded-2 p-4 pb-2 gap-2">
        {!acik && (
          <>
            <Yazi fb silik fontSize={15}>
              {baslik}
            </Yazi>
            <Yazi silik fontSize={14}>
              {bilgi}
            </Yazi>
          </>
        )}
        <Buton variant="text" size="small" className="self-end" onPress={degistir}>
          {acik ? gizle : dugme}
        </Buton>
      </Kap>
    </Kap>
  );
}
