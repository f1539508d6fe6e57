/*
 * Shows a green `tamamlandi` label for a finished story and a red `devamEdiyor` label for one
 * still going on. `isFinal` is turned into a number first: 1 gives green, 0 gives red.
 */
import { memo } from 'react';
import { nu } from '../../../base/nu';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Hikaye } from '../../../records/hikaye';
import { Label, type LabelProps } from '../../../ui/page/Label';

type Props = { item: Pick<Hikaye, 'isFinal'>; size?: LabelProps['size'] };

function HikayeItemDevamLabelHam({ item, size = 'small' }: Props) {
  const ek = useEkMetin();
  return nu(item.isFinal) ? (
    <Label turu="yesil" size={size}>
      {ek('tamamlandi')}
    </Label>
  ) : (
    <Label turu="kirmizi" size={size}>
      {ek('devamEdiyor')}
    </Label>
  );
}

/** Whether more chapters are to come. */
export const HikayeItemDevamLabel = memo(HikayeItemDevamLabelHam);
