import type { ReactNode } from 'react';
import type { Kitap } from '../../api/kayit/kitap';

type Props = { kitap: Kitap; neOkusam?: boolean; children?: ReactNode };

/** Will show the member's reading status and open the member's sheet of the book. */
export const KitapButon = (_props: Props) => null;
