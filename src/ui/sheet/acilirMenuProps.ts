import type { ReactNode, RefObject } from 'react';

export type AcilirMenuIcerigi = (menu: { setHiddenVisible: () => void }) => ReactNode;

export type AcilirMenuIslemleri = {
  setVisible: () => void;
  setHiddenVisible: (neden?: string) => void;
  toggle: (neden?: string) => void;
  getIsOpen: () => boolean;
};

export type AcilirMenuProps = {
  /** The trigger; without it the sheet opens only through `islemRef`. */
  children?: ReactNode;
  /** Builds the content, only while the sheet is open. */
  icerik: AcilirMenuIcerigi;
  islemRef?: RefObject<AcilirMenuIslemleri | null>;
  className?: string;
  onOpen?: () => void;
  onClose?: () => void;
  /** The sheet begins to slide away, or rises again. */
  onKapaniyor?: (kapaniyor: boolean) => void;
  accessTitle?: string;
  seciliSekme?: boolean;
  /** A larger touch area than the trigger, in points. */
  hitSlop?: number;
  baslik?: string;
  disabled?: boolean;
  baskinBg?: boolean;
  renkTuru?: string;
  nativeIsHasInput?: boolean;
  nativeIsNoDynamic?: boolean;
  nativeNoCloseKeyboardOnOpen?: boolean;
  noCloseOnPressBackground?: boolean;
  nativeNoCloseOnSwipe?: boolean;
  nativeOnLongPress?: () => void;
  uxTuru?: string;
  _devKontrol?: number | string;
};
