/*
 * Links to the fixed `IncelemeYaz` screen for the book in `kitapId`.
 */
import { useLinkSabitEkran } from './useLinkSabitEkran';

export const useLinkKitapInceleme = () =>
  useLinkSabitEkran<{ kitapId: string | number }>('IncelemeYaz');
