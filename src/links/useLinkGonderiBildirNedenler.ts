/*
 * Opens SikayetNedenleri for an islemId, with yorumId as an optional addition.
 */
import type { Sayi } from '../records/degerler';
import { useSabitEkranAc } from './useLinkSabitEkran';

export const useLinkGonderiBildirNedenler = () =>
  useSabitEkranAc<{ islemId: Sayi; yorumId?: Sayi }>('SikayetNedenleri');
