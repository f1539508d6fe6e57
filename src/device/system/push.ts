import * as Device from 'expo-device';
import * as Notifications from 'expo-notifications';
import type { Push, PushVerisi } from './pushTuru';

const verildi = 'granted';

const izinVarMi = async () => (await Notifications.getPermissionsAsync()).status === verildi;

/** Notifications that the service sends to this phone. */
export const push: Push = {
  cihazMi: Device.isDevice,
  izinVarMi,
  async izinAl() {
    if (await izinVarMi()) return true;
    return (await Notifications.requestPermissionsAsync()).status === verildi;
  },
  async kanalKur({ id, name, isik, titresim }) {
    await Notifications.setNotificationChannelAsync(id, {
      name,
      sound: 'default',
      importance: Notifications.AndroidImportance.MAX,
      vibrationPattern: titresim,
      lightColor: isik,
      enableLights: true,
      enableVibrate: true,
    });
  },
  jetonAl: async (projectId) => (await Notifications.getExpoPushTokenAsync({ projectId })).data,
  dokunmalariDinle(islem) {
    const isle = (olay: Notifications.NotificationResponse) => {
      // The phone keeps the last tap until told not to.
      Notifications.clearLastNotificationResponse();
      const veri = olay?.notification?.request?.content?.data;
      if (veri) islem(veri as PushVerisi);
    };
    const abone = Notifications.addNotificationResponseReceivedListener(isle);
    // The tap that started the app came before anybody listened. The screens stand once all effects have run.
    const ilk = Notifications.getLastNotificationResponse();
    if (ilk) void Promise.resolve(ilk).then(isle);
    return () => abone.remove();
  },
};
