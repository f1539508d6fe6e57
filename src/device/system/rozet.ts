import * as Notifications from 'expo-notifications';

/** The count on the app's icon. */
export function rozetAyarla(sayi: number) {
  Notifications.setBadgeCountAsync(sayi).catch(() => {});
}
