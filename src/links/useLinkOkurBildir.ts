/*
 * Opens the fixed `OkurSikayetNedenleri` screen at once for `okurId`.
 */
import { useSabitEkranAc } from './useLinkSabitEkran';

export const useLinkOkurBildir = () =>
  useSabitEkranAc<{ okurId: string | number }>('OkurSikayetNedenleri');
