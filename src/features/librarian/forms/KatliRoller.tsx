import { InputKap } from '../../../forms/InputKap';
import { useCeviri } from '../../../lang/useCeviri';
import { Dugme } from '../../../ui/Dugme';
import { Yazi } from '../../../ui/Yazi';

/** The roles that the form has folded away; a press shows them all. */
export function KatliRoller({ yazi, onPress }: { yazi: string; onPress: () => void }) {
  const { diger } = useCeviri('kutuphanecilik');
  return (
    <InputKap baslik={diger} className="mb-4" noBosluk>
      <Dugme className="ph-4 pv-3 justify-center active:bg-button-selected" onPress={onPress}>
        <Yazi fm silik>
          {yazi}
        </Yazi>
      </Dugme>
    </InputKap>
  );
}
