import { memo } from 'react';
import { Recaptcha } from './captcha/Recaptcha';
import { InputKap, type InputKapProps } from './InputKap';

type Props = Pick<InputKapProps, 'required' | 'bilgi' | 'bilgiTuru'> & {
  onChangeText: (jeton: string) => void;
  disabled?: boolean;
  loading?: boolean;
  baseClassName?: string;
};

const InputRecaptchaHam = ({ onChangeText, disabled, loading, baseClassName, ...kap }: Props) => (
  <InputKap {...kap} baslik="" className={baseClassName}>
    <Recaptcha onChangeText={onChangeText} disabled={disabled || loading} loading={loading} />
  </InputKap>
);

/** The field of a form that the service asks for when it takes its reader for a robot. */
export const InputRecaptcha = memo(InputRecaptchaHam);
export { InputRecaptcha as InputRecaptcha_eski };
