import type { Okur } from '../../features/readers/okur';
import { useLinkSabitEkran } from './useLinkSabitEkran';

export const useLinkBegendigimGonderiler = () =>
  useLinkSabitEkran<{ okur?: Partial<Okur> }>('OkurBegendikleri');
