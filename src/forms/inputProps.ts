import type { RefObject } from 'react';
import type { TextInputProps } from 'react-native';

export type InputIslemleri = {
  focus: () => void;
  blur: () => void;
  getValue: () => string;
  getSelection: () => { start: number; end: number };
  /** As if typed over the whole text; the caret goes where it is told, if it is. */
  setValue: (yazi: string, imlec?: number) => void;
};

/** Reads and changes a field from outside; its owner may keep members of their own on it. */
export type InputIslemRef = RefObject<Partial<InputIslemleri> | null>;

export type InputFieldProps = Pick<
  TextInputProps,
  'onSubmitEditing' | 'onKeyPress' | 'returnKeyType' | 'autoCapitalize'
> & {
  value?: string;
  initialValue?: string;
  onChangeText?: (yazi: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  fontSize?: number;
  cokluSatir?: boolean;
  sayi?: boolean;
  tipSifre?: boolean;
  disabled?: boolean;
  placeholder?: string;
  autoFocus?: boolean;
  autoFocusNative?: boolean;
  noWidthFull?: boolean;
  className?: string;
  islemRef?: InputIslemRef;
  inputRef?: RefObject<unknown>;
  nativeScrollEnabled?: boolean;
  accessTitle?: string;
  webOnyKeyDown?: unknown;
  webOnKeyDown?: unknown;
  webNoAutoComplete?: boolean;
};
