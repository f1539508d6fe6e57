import type { Sayi } from '../../../api/kayit/degerler';
import type { MesajlarIslemRef } from '../core/mesajlarSoketi';

/** The thread of one conversation. */
export const Mesajlar = (_props: { konusmaId: Sayi; mesajlarIslemRef: MesajlarIslemRef }) => null;
