import type { ReactNode } from 'react';

type Props = { children?: ReactNode; onOpen?: () => void; className?: string };

/** Will open the sheet for a new post. Until then it offers no button. */
export const PaylasMenu = (_props: Props) => null;
