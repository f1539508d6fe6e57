/*
 * Draws a tick box from its props alone, with no state and no press handler.
 */
import { IkonMtTamam } from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';

type Props = {
  active?: boolean;
  small?: boolean;
  large?: boolean;
  disabled?: boolean;
  variant?: 'siyah' | 'mavi';
};

/**
 * Active wins over the rest: a ticked box is green whatever its variant, and disabled takes the
 * place of the variant's border colour only while unticked.
 */
function kutu({ active, disabled, variant = 'siyah' }: Props) {
  if (active) return 'bg-yesil';
  return `border-2 ${disabled ? 'border-silik' : `border-${variant}`}`;
}

/** A tick box that only shows a state: the row around it takes the press. */
export function Check(props: Props) {
  const { active, small, large, disabled } = props;
  // If both sizes are set, large wins; with neither, the box is wh-5.
  const boyut = (large && 'wh-6') || (small && 'wh-4') || 'wh-5';
  return (
    <Kap
      className={`${boyut} rounded overflow-hidden flex-center ${disabled ? 'cursor-disabled opacity-20 ' : ''}${kutu(props)}`}
    >
      {active && <IkonMtTamam fontSize={18} fontSizeForHeight={16} color="beyaz-gunduz" />}
    </Kap>
  );
}
