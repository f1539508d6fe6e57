/*
 * Wraps its children in a sheet that holds the form of a new ad. The sheet's own setHiddenVisible
 * goes down to the form, which calls it after the ad has been created, and gonderiId lets the form
 * begin with a known post.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { ReklamOlusturIcerik } from './ReklamOlusturIcerik';

type Props = { children: ReactNode; gonderiId?: Sayi; onOpen?: () => void };

/** Opens the form of a new ad. */
export function ReklamOlustur({ children, gonderiId, onOpen }: Props) {
  const { reklamOlustur } = useCeviri('ortak');
  return (
    <AcilirMenu
      baslik={reklamOlustur}
      uxTuru="webModal"
      noCloseOnPressBackground
      nativeIsHasInput
      onOpen={onOpen}
      icerik={({ setHiddenVisible }) => (
        <ReklamOlusturIcerik gonderiId={gonderiId} setHiddenVisible={setHiddenVisible} />
      )}
    >
      {children}
    </AcilirMenu>
  );
}
