/*
 * Sets the topic picker into a labelled frame whose press opens the topic sheet. The frame's own
 * props are taken out and the rest go to the field; `disabled` stays among these and is read for
 * both.
 */
import { memo, useRef } from 'react';
import { focusHooksInputInMenu } from '../../base/odak';
import { useCeviri } from '../../lang/useCeviri';
import { InputKap, type InputKapProps } from '../InputKap';
import { InputKonuField, type InputKonuFieldProps } from './InputKonuField';

type Props = InputKonuFieldProps &
  Pick<InputKapProps, 'required' | 'bilgi' | 'bilgiTuru' | 'labelYani'> & {
    baseClassName?: string;
  };

function InputKonuHam({
  required,
  bilgi,
  bilgiTuru,
  labelYani,
  baseClassName,
  islemRef,
  ...alan
}: Props) {
  const { konu } = useCeviri('ortak');
  const kendiRefi = useRef(null);
  // The field puts `focus` and `itemSec` on this ref, so a caller's ref serves the frame's press
  // as well.
  const ref = islemRef ?? kendiRefi;
  return (
    <InputKap
      baslik={konu}
      required={required}
      bilgi={bilgi}
      bilgiTuru={bilgiTuru}
      labelYani={labelYani}
      disabled={alan.disabled}
      className={baseClassName}
      onPress={() => focusHooksInputInMenu(ref)}
    >
      <InputKonuField {...alan} islemRef={ref} />
    </InputKap>
  );
}

/** The topic picker in a labelled frame. */
export const InputKonu = memo(InputKonuHam);
