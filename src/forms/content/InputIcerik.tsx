/*
 * Splits its props between a labelled frame and the choice inside it; the chosen records and the
 * telling of their ids stay with the inner field.
 */
import { memo } from 'react';
import { InputKap, type InputKapProps } from '../InputKap';
import { InputIcerikField, type InputIcerikFieldProps } from './InputIcerikField';

type Props = InputIcerikFieldProps &
  Pick<InputKapProps, 'baslik' | 'required' | 'bilgi' | 'bilgiTuru' | 'labelYani'> & {
    baseClassName?: string;
    baseStyle?: InputKapProps['style'];
  };

/**
 * `disabled` is not taken out by name, so it stays in `alan` and reaches both the frame and the
 * field.
 */
function InputIcerikHam({
  baslik,
  required,
  bilgi,
  bilgiTuru,
  labelYani,
  baseClassName,
  baseStyle,
  ...alan
}: Props) {
  return (
    <InputKap
      baslik={baslik}
      required={required}
      bilgi={bilgi}
      bilgiTuru={bilgiTuru}
      labelYani={labelYani}
      disabled={alan.disabled}
      className={baseClassName}
      style={baseStyle}
    >
      <InputIcerikField {...alan} />
    </InputKap>
  );
}

/** A labelled choice of several readers, books, topics … */
export const InputIcerik = memo(InputIcerikHam);
