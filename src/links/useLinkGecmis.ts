/*
 * Opens the fixed screen Gecmis with a turu and an icerikid.
 */
import { useSabitEkranAc } from './useLinkSabitEkran';

export const useLinkGecmis = () =>
  useSabitEkranAc<{ turu: string | number; icerikid: string | number }>('Gecmis');
