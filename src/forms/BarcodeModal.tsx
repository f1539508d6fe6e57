import type { ReactNode } from 'react';

type Props = {
  /** The trigger. */
  children?: ReactNode;
  className?: string;
  /** Gets the code as it was scanned. */
  onSecildiIsbn?: (kod: string) => void;
};

/** Will scan a book's barcode. Until then it offers no button. */
export const BarcodeModal = (_props: Props) => null;
