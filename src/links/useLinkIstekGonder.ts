import type { YolParams } from './routes/YolParams';
import { useLinkSabitEkran } from './useLinkSabitEkran';

/** A request to the librarians; the record goes to the screen as it is. */
export const useLinkIstekGonder = () => useLinkSabitEkran<YolParams>('IstekGonder');
