/*
 * Records the address and plays the share sheet with an alert. The promise settles through its
 * buttons: Share gives true, Cancel false.
 */
import { platformAlert } from '../screen/platformAlert';
import { kaydet } from '../system/kayit';
import type { Paylas } from './paylasTuru';

export const paylas: Paylas = async (adres) => {
  kaydet('paylas', 'adres', adres);
  return new Promise((bitti) => {
    platformAlert('', adres, [
      { text: 'Cancel', onPress: () => bitti(false) },
      { text: 'Share', onPress: () => bitti(true) },
    ]);
  });
};
