/*
 * Puts an icon that opens a menu beside a text field. The content of the menu works on that field
 * through inputIslemRef, and gets setHiddenVisible from the menu as its onPressButton.
 */
import { InputAltButonV2 } from '../../../forms/InputAltButonV2';
import type { InputIslemRef } from '../../../forms/inputProps';
import { useEkMetin } from '../../../lang/useEkMetin';
import { IkonMtEkle } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';

/**
 * One disabled flag reaches the menu, its content and the shade of the icon, so the three can't
 * disagree.
 */
type Props = { inputIslemRef: InputIslemRef; disabled: boolean };

/** Names a reader, a book or an author in the text of a field. */
export function EtiketMenusu({ inputIslemRef, disabled }: Props) {
  const ek = useEkMetin();
  return (
    <AcilirMenu
      disabled={disabled}
      accessTitle={ek('etiketEkle')}
      icerik={({ setHiddenVisible }) => (
        <InputAltButonV2
          inScroll
          inputIslemRef={inputIslemRef}
          disabled={disabled}
          onPressButton={setHiddenVisible}
        />
      )}
    >
      <Kap className="wh-10 flex-center">
        <IkonMtEkle fontSize={28} silik={!disabled} silikV2={disabled} />
      </Kap>
    </AcilirMenu>
  );
}
