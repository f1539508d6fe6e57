/*
 * Offers a fixed set of audiences as a select with the keys '1' to '5', and hands the chosen key
 * to the owner through `onChangeText`.
 */
import { memo } from 'react';
import { useEkMetin } from '../../lang/useEkMetin';
import type { Sayi } from '../../records/degerler';
import { InputSelectV2 } from './InputSelectV2';

type Props = {
  value?: Sayi | null;
  onChangeText?: (anahtar: string) => void;
  disabled?: boolean;
  baslik?: string;
  placeholder?: string;
};

/**
 * A `value` that is missing, empty or 0 shows as '1', without the owner hearing of it. A
 * `placeholder` of null gives way to the standard question, and '' to the title.
 */
function InputGizlilikHam({ value, onChangeText, disabled, baslik, placeholder }: Props) {
  const ek = useEkMetin();
  const etiket = baslik ?? ek('gizlilik');
  return (
    <InputSelectV2
      value={value || '1'}
      onChangeText={onChangeText}
      disabled={disabled}
      baslik={etiket}
      placeholder={(placeholder ?? ek('gizlilikSorusu')) || etiket}
      values={[
        { value: '1', label: ek('gizlilikHerkes') },
        { value: '2', label: ek('gizlilikKayitlilar') },
        { value: '3', label: ek('gizlilikTakipEttiklerim') },
        { value: '4', label: ek('gizlilikKarsilikli') },
        { value: '5', label: ek('gizlilikBen') },
      ]}
    />
  );
}

/** Asks who may see something. */
export const InputGizlilik = memo(InputGizlilikHam);
