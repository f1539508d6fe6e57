import { useLinkSabitEkran } from '../../../links/useLinkSabitEkran';

/** The editor of the member's own links. */
export const useLinkBaglantilarDuzenle = () => useLinkSabitEkran('BaglantilariDuzenl2e');
