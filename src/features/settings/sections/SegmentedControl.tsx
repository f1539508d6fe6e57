/*
 * Draws a row of three joined buttons and reports the number of the pressed one. It keeps no
 * state: the caller holds `value` and passes the new one back.
 */
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/**
 * Number and label key of each button, from left to right. A `value` other than -1, 0 or 1
 * highlights none.
 */
const parcalar = [
  [-1, 'dahaAz'],
  [0, 'varsayilan'],
  [1, 'dahaFazla'],
] as const;

type Props = {
  value: number;
  onChange: (deger: number) => void;
  /**
   * Derived from `parcalar`, so a button added there makes its label required here.
   */
  labels: Record<(typeof parcalar)[number][1], string>;
  disabled?: boolean;
};

/** Less, as usual, or more. */
export const SegmentedControl = ({ value, onChange, labels, disabled = false }: Props) => (
  <Kap
    className={`flex-row border border-cizgi rounded-2 overflow-hidden${disabled ? ' opacity-50' : ''}`}
  >
    {parcalar.map(([deger, ad], sira) => (
      <Dugme
        key={ad}
        className={`ph-3 min-h-9 flex-center${sira ? ' border-l border-cizgi' : ''} ${deger === value ? 'bg-gri-v2' : 'hover:bg-button-hover active:bg-button-selected'}`}
        disabled={disabled}
        hitSlop={4}
        accessTitle={labels[ad]}
        onPress={() => onChange(deger)}
      >
        <Yazi fontSize={13} fm={deger === value}>
          {labels[ad]}
        </Yazi>
      </Dugme>
    ))}
  </Kap>
);
