import type { Okur } from '../../api/kayit/okur';
import { useLinkSabitEkran } from './useLinkSabitEkran';

export const useLinkBegendigimGonderiler = () =>
  useLinkSabitEkran<{ okur?: Partial<Okur> }>('OkurBegendikleri');
