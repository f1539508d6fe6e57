import type { ReactNode, RefObject } from 'react';
import type { Okur } from '../../api/kayit/okur';
import { Kap } from '../../ui/Kap';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';

type Props = {
  okur?: Partial<Okur>;
  /** The new message starts with it. */
  yeniMesajInitial?: string;
  onClose?: () => void;
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  accessTitle?: string;
  /** The trigger. */
  children?: ReactNode;
};

/** Will open a new message to a reader, or the conversation with them. */
export const YeniMesajModal = ({ children }: Props) => <Kap>{children}</Kap>;
