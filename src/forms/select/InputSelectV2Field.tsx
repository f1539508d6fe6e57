/*
 * Draws the chosen label as a button and opens a sheet with the choices. The owner holds the
 * value: a choice goes out through `onChangeText`, and the field changes only when a new `value`
 * comes in. Callers can open the sheet by the `focus` that is put on their ref.
 */
import { memo, type RefObject, useEffect, useRef, useState } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useCeviri } from '../../lang/useCeviri';
import type { Sayi } from '../../records/degerler';
import { IkonSiralaAsagi } from '../../ui/icon/ikonlar';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';
import { Yazi } from '../../ui/Yazi';
import { SecenekListesi } from './SecenekListesi';
import { getLabel, type Secenek, secenekBul } from './secenek';

export type InputSelectV2FieldProps = {
  /**
   * Anything but an array draws no select at all.
   */
  values?: Secenek[] | null;
  /** The key of what is chosen. */
  value?: Sayi | null;
  /**
   * Gets the key as text, also where the choice holds a number: 5 arrives as '5'.
   */
  onChangeText?: (anahtar: string) => void;
  placeholder?: string;
  /** The sheet's title. */
  modalBaslik?: string;
  /**
   * Isn't drawn in the field itself; it names the field in `accessTitle` and titles the sheet if
   * `modalBaslik` is empty.
   */
  baslik?: string;
  disabled?: boolean;
  /** Gets `focus`, which opens the sheet. */
  islemRef?: RefObject<unknown>;
};

const ARAMASIZ = 5;

function InputSelectV2FieldHam({
  values,
  value,
  onChangeText,
  placeholder,
  modalBaslik,
  baslik,
  disabled = false,
  islemRef,
}: InputSelectV2FieldProps) {
  const { seciniz } = useCeviri('ortak');
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  // Settled at the first render: 5 choices give no search box, 6 do, and a later change of
  // `values` doesn't alter that.
  const [aramaVarMi] = useState(() => Array.isArray(values) && values.length > ARAMASIZ);

  useEffect(() => {
    if (!islemRef) return;
    islemRef.current = {
      focus: () => {
        menuRef.current?.setVisible();
        return true;
      },
    };
  }, [islemRef]);

  // Stands below the hooks because React needs the same hooks to run in each render, also when
  // `values` changes to or from an array.
  if (!Array.isArray(values)) {
    return derlemeBilgileri.beta ? <Yazi fb>Array'da hata var.</Yazi> : null;
  }
  // An empty value with a placeholder skips the search, so the placeholder wins over a choice
  // whose key is ''. Without a placeholder that choice is found and its label shown.
  const secili = getLabel(value || !placeholder ? secenekBul(values, value) : '');
  const ad = baslik || placeholder;
  return (
    <AcilirMenu
      className="flex-row items-center justify-between gap-2"
      baslik={modalBaslik || baslik}
      accessTitle={ad && `${ad}: ${secili || seciniz}`}
      islemRef={menuRef}
      disabled={disabled}
      nativeIsHasInput
      icerik={({ setHiddenVisible }) => (
        <SecenekListesi
          values={values}
          value={value}
          aramaVarMi={aramaVarMi}
          onSecildi={(anahtar) => onChangeText?.(anahtar)}
          setHiddenVisible={setHiddenVisible}
        />
      )}
    >
      <Yazi tekSatir className="shrink-1" silikV2={disabled} silik={!disabled && !secili}>
        {secili || placeholder || seciniz}
      </Yazi>
      <IkonSiralaAsagi silik={disabled} />
    </AcilirMenu>
  );
}

/** Shows what is chosen and opens the sheet to choose. */
export const InputSelectV2Field = memo(InputSelectV2FieldHam);
