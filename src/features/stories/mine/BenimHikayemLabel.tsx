/*
 * Draws two small labels in a row, one from hikayemDurumu and one from HikayeItemDevamLabel.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { HikayemItem } from '../../../records/hikaye';
import { Kap } from '../../../ui/Kap';
import { Label } from '../../../ui/page/Label';
import { HikayeItemDevamLabel } from '../cards/HikayeItemDevamLabel';
import { hikayemDurumu } from './hikayemDurumu';

/** Whether readers find the story, and whether it is finished. */
export function BenimHikayemLabel({ item }: { item: Partial<HikayemItem> }) {
  const { benimHikayemLabel } = useCeviri('bolumler');
  // turu sets the look of the label, and metin is the key of its text, so each metin that
  // hikayemDurumu can return needs an entry in benimHikayemLabel.
  const { turu, metin } = hikayemDurumu(item);
  return (
    <Kap className="flex-row flex-wrap gap-2">
      <Label turu={turu} size="small">
        {benimHikayemLabel[metin]}
      </Label>
      <HikayeItemDevamLabel item={item} size="small" />
    </Kap>
  );
}
