/*
 * Draws a price field: a lira sign beside a numeric input, in a frame that carries the title and
 * the focus state. Frame and input work on one shared ref, so pressing the frame puts the cursor
 * into the input.
 */
import { memo, useRef, useState } from 'react';
import { focusHooksInput } from '../../base/odak';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import { InputField } from '../InputField';
import { InputKap, type InputKapProps } from '../InputKap';
import type { InputFieldProps } from '../inputProps';

type Props = Pick<InputKapProps, 'baslik' | 'required' | 'bilgi' | 'bilgiTuru' | 'className'> &
  Omit<InputFieldProps, 'inputRef' | 'islemRef' | 'className' | 'sayi' | 'cokluSatir'> & {
    inputFieldRef?: InputFieldProps['inputRef'];
  };

function InputFiyatHam({
  baslik,
  required,
  bilgi,
  bilgiTuru,
  className,
  inputFieldRef,
  ...alan
}: Props) {
  const kendiRefi = useRef<unknown>(null);
  // A form passes its own ref so that it can move the cursor here, for instance after a failed
  // check; used without one, the field falls back on a ref of its own.
  const ref = inputFieldRef ?? kendiRefi;
  const [focused, setFocused] = useState(false);
  return (
    <InputKap
      baslik={baslik}
      required={required}
      bilgi={bilgi}
      bilgiTuru={bilgiTuru}
      className={className}
      disabled={alan.disabled}
      focused={focused}
      childrenBaseClassName="flex-row items-center gap-2"
      onPress={() => focusHooksInput(ref)}
    >
      <Yazi silik>₺</Yazi>
      <Kap className="flex-1">
        <InputField
          accessTitle={baslik}
          {...alan}
          sayi
          inputRef={ref}
          onFocus={() => {
            // This handler comes after the spread props and so replaces the caller's onFocus,
            // which has to be called by hand; the same goes for onBlur.
            setFocused(true);
            alan.onFocus?.();
          }}
          onBlur={() => {
            setFocused(false);
            alan.onBlur?.();
          }}
        />
      </Kap>
    </InputKap>
  );
}

/** A price in lira, told as it was typed. */
export const InputFiyat = memo(InputFiyatHam);
