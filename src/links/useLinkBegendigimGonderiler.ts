/*
 * Links to the fixed screen OkurBegendikleri, optionally with a partial reader record.
 */
import type { Okur } from '../records/okur';
import { useLinkSabitEkran } from './useLinkSabitEkran';

export const useLinkBegendigimGonderiler = () =>
  useLinkSabitEkran<{ okur?: Partial<Okur> }>('OkurBegendikleri');
