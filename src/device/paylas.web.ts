/*
 * Logs the address, then shows it in an alert whose buttons resolve the promise: Share true,
 * Cancel false.
 */
import { kaydet } from './kayit';
import type { Paylas } from './paylasTuru';
import { platformAlert } from './platformAlert';

export const paylas: Paylas = async (adres) => {
  kaydet('paylas', 'adres', adres);
  return new Promise((bitti) => {
    platformAlert('', adres, [
      { text: 'Cancel', onPress: () => bitti(false) },
      { text: 'Share', onPress: () => bitti(true) },
    ]);
  });
};
