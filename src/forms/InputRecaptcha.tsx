import { memo } from 'react';
import { useCeviri } from '../lang/useCeviri';
import { InputCheckboxField } from './InputCheckboxField';
import { InputKap, type InputKapProps } from './InputKap';

type Props = Pick<InputKapProps, 'required' | 'bilgi' | 'bilgiTuru'> & {
  onChangeText: (kod: string) => void;
  disabled?: boolean;
  loading?: boolean;
  baseClassName?: string;
};

function InputRecaptchaHam({ onChangeText, disabled, loading, baseClassName, ...kap }: Props) {
  const { robotOlmadiginizOnaylayin } = useCeviri('ortak');
  return (
    <InputKap {...kap} className={baseClassName}>
      <InputCheckboxField
        baslik={robotOlmadiginizOnaylayin}
        disabled={disabled || loading}
        onChangeText={onChangeText}
      />
    </InputKap>
  );
}

/** Will show the widget that tells people from robots. Until then a tick is its whole token. */
export const InputRecaptcha = memo(InputRecaptchaHam);
