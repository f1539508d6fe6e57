import { memo } from 'react';
import { nu } from '../base/nu';
import { Dugme } from '../ui/Dugme';
import { Yazi } from '../ui/Yazi';
import { Check } from './Check';
import { useGosterilenDeger } from './useGosterilenDeger';

export type InputCheckboxFieldProps = {
  /** Ticked when it is true or a number other than 0. */
  initialValue?: unknown;
  /** Hears "1", or the empty text. */
  onChangeText?: (deger: string) => void;
  /** Changes the look only. */
  disabled?: boolean;
  baslik?: string;
};

const valueCevir = (deger: unknown) => (typeof deger === 'boolean' ? deger : !!nu(deger));

function InputCheckboxFieldHam({
  initialValue,
  onChangeText,
  disabled = false,
  baslik,
}: InputCheckboxFieldProps) {
  const [isaretli, setIsaretli] = useGosterilenDeger(valueCevir(initialValue));
  return (
    <Dugme
      className="flex-row items-center gap-3"
      accessTitle={baslik}
      onPress={() => {
        setIsaretli(!isaretli);
        onChangeText?.(isaretli ? '' : '1');
      }}
    >
      <Check active={isaretli} disabled={disabled} />
      <Yazi silik={disabled} className="shrink-1 user-select-none">
        {baslik}
      </Yazi>
    </Dugme>
  );
}

/** A box to tick, with its text beside it. */
export const InputCheckboxField = memo(InputCheckboxFieldHam);
