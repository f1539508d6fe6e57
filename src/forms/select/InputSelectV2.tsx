/*
 * Puts a select into a labelled frame and keeps the shown choice itself, so that a new choice
 * shows without the owner passing it back. A press on the frame opens the field's sheet through a
 * ref that both share. The sheet's title is `modalBaslik`, else `placeholder`, else `baslik`.
 */
import { memo, useRef } from 'react';
import { focusHooksInput } from '../../base/odak';
import { InputKap, type InputKapProps } from '../InputKap';
import { useGosterilenDeger } from '../useGosterilenDeger';
import { InputSelectV2Field, type InputSelectV2FieldProps } from './InputSelectV2Field';

type Props = InputSelectV2FieldProps &
  Pick<
    InputKapProps,
    | 'required'
    | 'bilgi'
    | 'bilgiTuru'
    | 'labelYani'
    | 'noBorder'
    | 'noTekSatir'
    | 'childrenBaseClassName'
  > & {
    baseClassName?: string;
    baseStyle?: InputKapProps['style'];
  };

function InputSelectV2Ham({
  value,
  onChangeText,
  baslik,
  placeholder,
  modalBaslik,
  disabled,
  islemRef,
  values,
  baseClassName,
  baseStyle,
  ...kap
}: Props) {
  const kendiRefi = useRef<unknown>(null);
  // Without a ref from the caller the frame still needs one, or its press could not reach the
  // field.
  const ref = islemRef ?? kendiRefi;
  const [secili, setSecili] = useGosterilenDeger(value);
  return (
    <InputKap
      {...kap}
      baslik={baslik}
      disabled={disabled}
      className={baseClassName}
      style={baseStyle}
      onPress={() => focusHooksInput(ref)}
    >
      <InputSelectV2Field
        values={values}
        value={secili}
        placeholder={placeholder}
        modalBaslik={modalBaslik || placeholder}
        baslik={baslik}
        disabled={disabled}
        islemRef={ref}
        onChangeText={(anahtar) => {
          // `disabled` may turn true while the sheet is open; a choice made then is neither
          // reported nor shown.
          if (disabled) return;
          onChangeText?.(anahtar);
          setSecili(anahtar);
        }}
      />
    </InputKap>
  );
}

/** A labelled choice from a list. */
export const InputSelectV2 = memo(InputSelectV2Ham);
export { InputSelectV2 as InputSelectV2_eski };
