/*
 * Shows a search field with its own text state and passes the text on to the owner, by default
 * after a pause. Typing, the clear button, the cancel button and a scanned code all go through
 * degisti, which updates the shown text first and then decides between an immediate call and a
 * delayed one. Focus and text together decide which buttons stand beside the field.
 */
import { memo, type RefObject, useRef, useState } from 'react';
import { blurHooksInput, focusHooksInput } from '../base/odak';
import { useCeviri } from '../lang/useCeviri';
import { Dugme } from '../ui/Dugme';
import { IkonBarcode, IkonMtAraBos, IkonMtCarpiYuvarlakBos } from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';
import { Yukleniyor } from '../ui/page/Yukleniyor';
import { Yazi } from '../ui/Yazi';
import { AlanKutusu } from './AlanKutusu';
import { BarcodeModal } from './BarcodeModal';
import { InputField } from './InputField';
import type { InputFieldProps } from './inputProps';
import { useAlanYazisi } from './useAlanYazisi';
import { useTriger } from './useTriger';

type Props = Pick<
  InputFieldProps,
  'onSubmitEditing' | 'onKeyPress' | 'disabled' | 'autoFocus' | 'placeholder' | 'webOnKeyDown'
> & {
  value?: string;
  /** Hears the text when typing pauses, and an emptied field at once. */
  onChangeText?: (yazi: string) => void;
  triggerTimeout?: number;
  noTrigger?: boolean;
  loading?: boolean;
  noVazgec?: boolean;
  onVazgec?: () => void;
  inputRef?: RefObject<unknown>;
  barkod?: boolean;
  className?: string;
};

function InputAramaHam({
  value = '',
  onChangeText,
  triggerTimeout = 400,
  noTrigger = false,
  disabled = false,
  loading,
  noVazgec,
  onVazgec,
  inputRef,
  barkod,
  className = '',
  ...alan
}: Props) {
  const { inputArama, temizle: temizleYazisi } = useCeviri('ortak');
  const kendiRefi = useRef<unknown>(null);
  const ref = inputRef ?? kendiRefi;
  const [yazi, setYazi] = useAlanYazisi(value);
  // Set on focus and reset only by vazgec, not on blur, so the cancel button stays after the caret
  // has left an empty field. With barkod, the scan button gives way to the clear button once there
  // is text and this is true.
  const [odaklandiMi, setOdaklandiMi] = useState(false);
  const [baslat, birak] = useTriger(triggerTimeout);

  // With the default 400 ms, "a" and then "ab" typed quickly reach the owner as one "ab". An empty
  // text, or any text under noTrigger, goes out at once, after birak has dropped the waiting call
  // that would otherwise bring back an older text. While disabled, the shown text changes but the
  // owner is not told.
  const degisti = (yeni: string) => {
    setYazi(yeni);
    if (noTrigger || !yeni) {
      birak();
      if (!disabled) onChangeText?.(yeni);
    } else if (!disabled) baslat(() => onChangeText?.(yeni));
  };
  // Leaves the caret in the field, ready for a new search, unlike vazgec.
  const temizle = () => {
    focusHooksInput(ref);
    degisti('');
    focusHooksInput(ref);
  };
  // The owner hears the empty text before onVazgec, so its search is already reset when the cancel
  // arrives.
  const vazgec = () => {
    setOdaklandiMi(false);
    degisti('');
    blurHooksInput(ref);
    onVazgec?.();
  };

  return (
    <Kap className={`w-full flex-row items-center gap-3 ${className}`}>
      <AlanKutusu
        className="flex-1 flex-row items-center gap-2 bg-gri rounded-2 ph-3 pv-2"
        odakla={() => focusHooksInput(ref)}
        disabled={disabled}
      >
        <IkonMtAraBos fontSize={20} silik />
        <Kap className="flex-1">
          <InputField
            {...alan}
            accessTitle={alan.placeholder}
            value={yazi}
            onChangeText={degisti}
            disabled={disabled}
            inputRef={ref}
            onFocus={() => setOdaklandiMi(true)}
          />
        </Kap>
        {loading && <Yukleniyor sade size="small" />}
        {barkod && !(yazi && odaklandiMi) ? (
          <BarcodeModal hitSlop={9} onSecildiIsbn={(kod) => kod && degisti(kod)}>
            <IkonBarcode fontSize={22} />
          </BarcodeModal>
        ) : (
          !!yazi && (
            <Dugme onPress={temizle} hitSlop={12} accessTitle={temizleYazisi}>
              <IkonMtCarpiYuvarlakBos fontSize={16} silik />
            </Dugme>
          )
        )}
      </AlanKutusu>
      {!noVazgec && (odaklandiMi || !!yazi) && (
        <Dugme onPress={vazgec} hitSlop={8}>
          <Yazi fm fontSize={14} color="mavi">
            {inputArama.vazgec}
          </Yazi>
        </Dugme>
      )}
    </Kap>
  );
}

/** A search field that waits for a pause in typing. */
export const InputArama = memo(InputAramaHam);
