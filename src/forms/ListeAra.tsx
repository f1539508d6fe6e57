/*
 * Sets up InputArama as a search box for lists, with a fixed triggerTimeout of 500 and a
 * translated default placeholder. Being wrapped in memo, it is not drawn again for a parent's
 * drawing that passes the same props.
 */
import { memo, type RefObject } from 'react';
import { useCeviri } from '../lang/useCeviri';
import { InputArama } from './InputArama';

type Props = {
  value?: string;
  onValueChange?: (yazi: string) => void;
  placeholder?: string;
  barcode?: boolean;
  inputRef?: RefObject<unknown>;
  className?: string;
};

function ListeAraHam({
  value = '',
  onValueChange,
  placeholder,
  barcode = false,
  inputRef,
  className,
}: Props) {
  const { ara } = useCeviri('ortak');
  return (
    <InputArama
      value={value}
      onChangeText={onValueChange}
      placeholder={placeholder ?? ara}
      triggerTimeout={500}
      barkod={barcode}
      inputRef={inputRef}
      className={className}
    />
  );
}

/** The search box above a list. */
export const ListeAra = memo(ListeAraHam);
/**
 * A second name for the same component, not a copy.
 */
export { ListeAra as ListeAra_Eski };
