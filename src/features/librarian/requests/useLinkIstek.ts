import { useLinkSabitEkran } from '../../../links/useLinkSabitEkran';
import type { Sayi } from '../../../records/degerler';

/** One request to the librarians. */
export const useLinkIstek = () => useLinkSabitEkran<{ istekId: Sayi }>('IstekGoster');
