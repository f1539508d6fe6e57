/*
 * Fixes the screen name `OkurBegendikleri` for links that may carry a partial `okur`.
 */
import type { Okur } from '../readers/okur';
import { useLinkSabitEkran } from './useLinkSabitEkran';

export const useLinkBegendigimGonderiler = () =>
  useLinkSabitEkran<{ okur?: Partial<Okur> }>('OkurBegendikleri');
