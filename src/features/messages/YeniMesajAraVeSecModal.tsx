import type { ReactNode, RefObject } from 'react';
import type { Okur } from '../../api/kayit/okur';
import { Kap } from '../../ui/Kap';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';

type Props = {
  /** The new message starts with it. */
  yeniMesajInitial?: string;
  ekParams?: Record<string, unknown>;
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  className?: string;
  onSecildi?: (okur: Partial<Okur>) => void;
  /** The trigger. */
  children?: ReactNode;
};

/** Will ask for a reader and open a new message to them. */
export const YeniMesajAraVeSecModal = ({ className = '', children }: Props) => (
  <Kap className={className}>{children}</Kap>
);
