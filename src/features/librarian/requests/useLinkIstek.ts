import type { Sayi } from '../../../api/kayit/degerler';
import { useLinkSabitEkran } from '../../../nav/links/useLinkSabitEkran';

/** One request to the librarians. */
export const useLinkIstek = () => useLinkSabitEkran<{ istekId: Sayi }>('IstekGoster');
