/*
 * Wraps the form for changing a comment in a sheet that its owner opens through islemRef, and
 * hands the form the function that hides it again.
 */
import type { RefObject } from 'react';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Yorum } from '../../../records/yorum';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { YorumDuzenleModalIcerik } from './YorumDuzenleModalIcerik';

/**
 * The comment is undefined until one has been picked for editing, and the sheet then has no
 * content. YorumDuzenleyici sets it before it opens the sheet.
 */
type Props = { yorum?: Yorum; islemRef: RefObject<AcilirMenuIslemleri | null> };

/** The sheet in which members change what they wrote. Only its own buttons close it. */
export function YorumDuzenleModal({ yorum, islemRef }: Props) {
  const ek = useEkMetin();
  return (
    <AcilirMenu
      islemRef={islemRef}
      baslik={ek('yorumuDuzenle')}
      nativeIsHasInput
      noCloseOnPressBackground
      nativeNoCloseOnSwipe
      nativeNoCloseKeyboardOnOpen
      icerik={({ setHiddenVisible }) =>
        yorum && <YorumDuzenleModalIcerik yorum={yorum} setHiddenVisible={setHiddenVisible} />
      }
    />
  );
}
