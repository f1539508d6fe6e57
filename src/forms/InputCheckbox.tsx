/*
 * Puts InputCheckboxField into InputKap; baslik goes to the checkbox and the frame gets no
 * onPress, so the text stands beside the box and the press belongs to it.
 */
import { memo } from 'react';
import { InputCheckboxField, type InputCheckboxFieldProps } from './InputCheckboxField';
import { InputKap, type InputKapProps } from './InputKap';

type Props = InputCheckboxFieldProps & Pick<InputKapProps, 'bilgi' | 'bilgiTuru' | 'className'>;

const InputCheckboxHam = ({ bilgi, bilgiTuru, className, ...kutu }: Props) => (
  <InputKap bilgi={bilgi} bilgiTuru={bilgiTuru} className={className}>
    <InputCheckboxField {...kutu} />
  </InputKap>
);

/** A box to tick in the frame of a field. */
export const InputCheckbox = memo(InputCheckboxHam);
