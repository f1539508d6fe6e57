import type { ReactNode } from 'react';

type Props = { children?: ReactNode; onKod: (kod: string) => void };

/** Will scan a book's barcode. Until then it offers no button. */
export const BarcodeModal = (_props: Props) => null;
