/*
 * Opens the system's share sheet with an address.
 */
import { Platform, Share } from 'react-native';
import type { Paylas } from './paylasTuru';

export const paylas: Paylas = async (adres) => {
  // Android reads only the text.
  const icerik = Platform.OS === 'android' ? { message: adres } : { url: adres };
  const { action } = await Share.share(icerik);
  // Android reports sharedAction for a dismissed sheet too; iOS tells the two apart.
  return action === Share.sharedAction;
};
