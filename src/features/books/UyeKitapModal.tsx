/*
 * Wraps its children in a menu whose content is built from the book's id alone. The caller may
 * open it through menuRef; on closing, the id is handed to kitapMenusuKapandi.
 */
import type { ReactNode, RefObject } from 'react';
import type { Kitap } from '../../records/kitap';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';
import { kitapMenusuKapandi } from './sheet/kitapIslemi';
import { UyeKitapModalIcerik } from './sheet/UyeKitapModalIcerik';

type Props = {
  /**
   * Partial because only the id is read; without one the menu has no content.
   */
  kitap: Partial<Kitap>;
  children?: ReactNode;
  onOpen?: () => void;
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  className?: string;
};

/** Opens what the member keeps about a book, without a button of its own. */
export const UyeKitapModal = ({ kitap: { id }, children, onOpen, menuRef, className }: Props) => (
  <AcilirMenu
    className={className}
    islemRef={menuRef}
    onOpen={onOpen}
    onClose={() => void kitapMenusuKapandi(id)}
    nativeIsNoDynamic
    icerik={({ setHiddenVisible }) =>
      id ? <UyeKitapModalIcerik kitapId={id} setHiddenVisible={setHiddenVisible} /> : null
    }
  >
    {children}
  </AcilirMenu>
);
