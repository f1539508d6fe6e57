/*
 * Joins InputKap, which draws label, border, help and counter, to InputField, which holds the
 * text. This component keeps just what the frame must know about the field: whether it has focus
 * and how long its text is. Both are updated in handlers that wrap the owner's own, so the owner
 * still hears each event. One ref is shared, so that a press on the frame can focus the field.
 */
import { memo, type ReactNode, type RefObject, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { focusHooksInput } from '../base/odak';
import { InputField } from './InputField';
import { InputKap } from './InputKap';
import type { InputFieldProps, InputIslemRef } from './inputProps';
import { useGosterilenDeger } from './useGosterilenDeger';

type Props = Omit<InputFieldProps, 'islemRef' | 'inputRef' | 'noWidthFull'> & {
  baslik?: string;
  labelYani?: ReactNode;
  required?: boolean;
  /** The counter's limit; it never stops typing. */
  maxUzunluk?: number;
  bilgi?: string;
  bilgiTuru?: 'bilgi' | 'hata';
  baseClassName?: string;
  childrenBaseClassName?: string;
  baseStyle?: StyleProp<ViewStyle>;
  baslikNoTekSatir?: boolean;
  noBorder?: boolean;
  inputFieldRef?: RefObject<unknown>;
  inputFieldIslemRef?: InputIslemRef;
};

function InputHam({
  baslik,
  labelYani,
  required,
  maxUzunluk,
  bilgi,
  bilgiTuru,
  baseClassName,
  childrenBaseClassName,
  baseStyle,
  baslikNoTekSatir,
  noBorder,
  inputFieldRef,
  inputFieldIslemRef,
  ...alan
}: Props) {
  const kendiRefi = useRef<unknown>(null);
  // An owner that passes inputFieldRef can reach the native field itself; otherwise a private ref
  // serves the frame's press.
  const ref = inputFieldRef ?? kendiRefi;
  const [focused, setFocused] = useState(false);
  // Looks at initialValue before value, the same order in which InputField picks its first text,
  // so the counter starts in step with what is shown.
  const [uzunluk, setUzunluk] = useGosterilenDeger((alan.initialValue ?? alan.value ?? '').length);
  return (
    <InputKap
      baslik={baslik}
      labelYani={labelYani}
      required={required}
      disabled={alan.disabled}
      focused={focused}
      bilgi={bilgi}
      bilgiTuru={bilgiTuru}
      maxUzunluk={maxUzunluk}
      valueUzunluk={uzunluk}
      onPress={() => focusHooksInput(ref)}
      noTekSatir={baslikNoTekSatir}
      noBorder={noBorder}
      className={baseClassName}
      childrenBaseClassName={childrenBaseClassName}
      style={baseStyle}
    >
      <InputField
        accessTitle={baslik}
        {...alan}
        inputRef={ref}
        islemRef={inputFieldIslemRef}
        onChangeText={(yazi) => {
          // Text set through inputFieldIslemRef passes here too, since InputField reports it like
          // typing; the counter therefore follows inserted tags.
          setUzunluk(yazi.length);
          alan.onChangeText?.(yazi);
        }}
        onFocus={() => {
          setFocused(true);
          alan.onFocus?.();
        }}
        onBlur={() => {
          setFocused(false);
          alan.onBlur?.();
        }}
      />
    </InputKap>
  );
}

/** The labelled text field of forms, sheets and settings. */
export const Input = memo(InputHam);
export { Input as Input_Eski };
