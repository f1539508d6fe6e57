/*
 * Draws the heading of the recent searches with an optional clear button; the handler it is given
 * does the asking and the emptying, and leaving it out is what hides the button.
 */
import { useCeviri } from '../../lang/useCeviri';
import { Buton } from '../../ui/button/Buton';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

/** Above the recent searches; `onTemizle` only when there are some. */
export function SonAramalarBaslik({ onTemizle }: { onTemizle?: () => void }) {
  const { sonAramalar, temizle } = useCeviri('ortak');
  return (
    <Kap className="flex-row items-center ph-4 h-11 bg-ana">
      <Yazi fb fontSize={18} className="flex-1">
        {sonAramalar}
      </Yazi>
      {onTemizle && (
        <Buton variant="text" size="small" onPress={onTemizle}>
          {temizle}
        </Buton>
      )}
    </Kap>
  );
}
