/*
 * Draws a controlled search box: the text and its setter belong to the parent, so a keystroke goes
 * up through `setQ` and comes back as `q`. Inside a menu the back button is left out and the
 * padding changes to match. The right end of the box holds one control at a time, a clear button
 * while there is text and otherwise the barcode scanner, if the parent wants one.
 */
import type { RefObject } from 'react';
import { focusHooksInput } from '../../base/odak';
import { useCeviri } from '../../lang/useCeviri';
import { useAcilirMenuIsIc } from '../../links/page/AcilirMenuIcContext';
import { useLinkGeriGit } from '../../links/useLinkGeriGit';
import type { Kitap } from '../../records/kitap';
import { Dugme } from '../../ui/Dugme';
import { IkonBarcode, IkonGeri, IkonMtAraBos, IkonMtCarpiYuvarlakBos } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { HeaderButon } from '../../ui/page/HeaderButon';
import { AlanKutusu } from '../AlanKutusu';
import { BarcodeModal } from '../BarcodeModal';
import { InputField } from '../InputField';

type Props = {
  q: string;
  setQ: (q: string) => void;
  placeholder: string;
  /**
   * Shared with the parent, which focuses the same field through it when a row changes the text.
   */
  inputRef: RefObject<unknown>;
  /**
   * Matters only while `q` is empty, because the clear button takes the scanner's place as soon as
   * there is text.
   */
  barkodVarMi: boolean;
  onFocus: () => void;
  onSubmit: () => void;
  /** Takes the book that was scanned; without it the scanner opens what it finds. */
  onKitap?: (kitap: Partial<Kitap>, turu: 'kitap') => void;
};

/** The search box of the quick search; on a screen of its own it leads back as well. */
export function AramaCubugu(p: Props) {
  const { q, setQ, placeholder, inputRef } = p;
  const { isMenuIci } = useAcilirMenuIsIc();
  const { geri, temizle } = useCeviri('ortak');
  const geriGit = useLinkGeriGit();
  const odakla = () => focusHooksInput(inputRef);
  return (
    <Kap className={`w-full flex-row items-center pb-2 pr-4 bg-ana ${isMenuIci ? 'pl-4' : 'pt-2'}`}>
      {!isMenuIci && (
        <HeaderButon
          IkonComponent={IkonGeri}
          ikonFontSize={20}
          onPress={() => geriGit()}
          accessTitle={geri}
        />
      )}
      <AlanKutusu
        className="flex-1 h-9 flex-row items-center gap-2 bg-gri rounded-2 ph-3"
        odakla={odakla}
      >
        <IkonMtAraBos fontSize={20} silik />
        <Kap className="flex-1">
          <InputField
            value={q}
            onChangeText={setQ}
            placeholder={placeholder}
            accessTitle={placeholder}
            inputRef={inputRef}
            onFocus={p.onFocus}
            onSubmitEditing={p.onSubmit}
            returnKeyType="search"
            autoCapitalize="none"
          />
        </Kap>
        {q ? (
          <Dugme
            hitSlop={12}
            accessTitle={temizle}
            onPress={() => {
              setQ('');
              // This button disappears once the text is empty, so the focus is sent back to the
              // field and typing can go on.
              odakla();
            }}
          >
            <IkonMtCarpiYuvarlakBos fontSize={16} silik />
          </Dugme>
        ) : (
          p.barkodVarMi && (
            <BarcodeModal onSecildi={p.onKitap} hitSlop={9}>
              <IkonBarcode fontSize={22} />
            </BarcodeModal>
          )
        )}
      </AlanKutusu>
    </Kap>
  );
}
