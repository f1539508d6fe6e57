import { useSabitEkranAc } from './useLinkSabitEkran';

export const useLinkGonderiBildirNedenler = () =>
  useSabitEkranAc<{ islemId: string | number }>('SikayetNedenleri');
