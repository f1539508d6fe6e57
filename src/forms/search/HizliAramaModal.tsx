import type { ReactNode, RefObject } from 'react';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';
import { HizliAramaIcerik, type HizliAramaIcerikProps } from './HizliAramaIcerik';

type Props = HizliAramaIcerikProps & {
  onSecildi: NonNullable<HizliAramaIcerikProps['onSecildi']>;
  /** The trigger. */
  children?: ReactNode;
  className?: string;
  accessTitle?: string;
  disabled?: boolean;
  ustMenuBaslik?: string;
  /** The sheet stays open after a pick. */
  noHiddenOnSecildi?: boolean;
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  onClose?: () => void;
};

/** A trigger and the sheet in which a reader searches for a book, a reader, a topic … and picks it. */
export const HizliAramaModal = ({
  children,
  className,
  accessTitle,
  disabled,
  ustMenuBaslik,
  noHiddenOnSecildi,
  menuRef,
  onClose,
  ...arama
}: Props) => (
  <AcilirMenu
    className={className}
    accessTitle={accessTitle}
    disabled={disabled}
    baslik={ustMenuBaslik}
    islemRef={menuRef}
    onClose={onClose}
    nativeIsHasInput
    nativeNoCloseKeyboardOnOpen
    icerik={({ setHiddenVisible }) => (
      <HizliAramaIcerik
        {...arama}
        onSecildi={(icerik, turu) => {
          arama.onSecildi(icerik, turu);
          if (!noHiddenOnSecildi) setHiddenVisible();
        }}
      />
    )}
  >
    {children}
  </AcilirMenu>
);
