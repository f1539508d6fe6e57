import { useLinkSabitEkran } from './useLinkSabitEkran';
import type { YolParams } from './YolParams';

/** A request to the librarians; the record goes to the screen as it is. */
export const useLinkIstekGonder = () => useLinkSabitEkran<YolParams>('IstekGonder');
