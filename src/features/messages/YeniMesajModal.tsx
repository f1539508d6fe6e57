import type { ReactNode, RefObject } from 'react';
import type { Okur } from '../../api/kayit/okur';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';

type Props = {
  okur: Partial<Okur>;
  /** The new message starts with it. */
  yeniMesajInitial?: string;
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  onClose?: () => void;
  /** The trigger. */
  children?: ReactNode;
};

/** Will open a new message to a reader. */
export const YeniMesajModal = ({ children }: Props) => children;
