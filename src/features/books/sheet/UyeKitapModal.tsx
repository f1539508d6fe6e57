import type { ReactNode, RefObject } from 'react';
import type { Kitap } from '../../../api/kayit/kitap';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';

type Props = {
  kitap: Partial<Kitap>;
  children?: ReactNode;
  onOpen?: () => void;
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  className?: string;
};

/** Will open what the member keeps about a book. */
export const UyeKitapModal = ({ children }: Props) => children;
