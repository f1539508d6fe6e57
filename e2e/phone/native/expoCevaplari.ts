/*
 * Holds the hand-written answers of the native modules, as plain objects by module name.
 * `expoCevaplari` builds them around the settings of one phone, and its functions share the
 * clipboard text, the tapped notification and the store `kasa` between calls. What the app does
 * outwardly, such as copying, sharing or opening a page, is passed to `cagri`, and `yay` sends an
 * event back to the app. Permissions are granted throughout, except that `bildirimIzni` decides on
 * notifications.
 */
import type { Nesne } from './Motor';
import { SITE, type TelefonAyarlari } from './TelefonAyarlari';

type Parcalar = TelefonAyarlari & {
  cagri: (ad: string, ...girdiler: unknown[]) => void;
  /** What the phone keeps for the app. */
  kasa: Map<string, string>;
  /** Tells the app of something that happened on the phone. */
  yay: (olay: string, veri: unknown) => void;
};

const izin = async () => ({
  granted: true,
  status: 'granted',
  canAskAgain: true,
  expires: 'never',
});
/**
 * Takes over the granted answer and changes two fields, so `canAskAgain` stays true even after a
 * refusal.
 */
const izinYok = async () => ({ ...(await izin()), granted: false, status: 'denied' });
const tamam = async () => {};

/** What the objects tell that the phone holds for the app, by their class. */
export const nesneCevaplari: Record<string, Nesne> = {
  AudioPlayer: {
    currentStatus: {
      isLoaded: true,
      isBuffering: false,
      playing: false,
      duration: 0,
      currentTime: 0,
    },
  },
  AudioRecorder: {
    getStatus: () => ({ isRecording: false, durationMillis: 0, url: 'file:///ses.m4a' }),
  },
  FileSystemDirectory: { uri: 'file:///cache/' },
  FileSystemFile: { uri: 'file:///cache/view.jpg', exists: true, size: 1000 },
};

/**
 * What the native modules of Expo packages answer. Which modules, functions and views there are is read from the
 * packages themselves; a function that a journey needs gets its line here.
 */
export function expoCevaplari(parcalar: Parcalar): Record<string, Nesne> {
  const { os, dil, secilenler, bildirimIzni = () => true, cagri, kasa, yay } = parcalar;
  // Can be changed, unlike the other settings, because the app may clear the notification it was
  // opened by.
  let { dokunulanBildirim: dokunulan } = parcalar;
  // `bildirimIzni` is asked at every call, so its answer may change while the app runs.
  const bildirim = () => (bildirimIzni() ? izin() : izinYok());
  // Without `secilenler` the picker reports that it was cancelled, with null for the pictures. An
  // empty list is not a cancellation.
  const secim = async () => ({ canceled: !secilenler, assets: secilenler ?? null });
  // 'tr-TR' gives 'tr' and 'TR'; a plain 'tr' leaves `regionCode` undefined.
  const [languageCode, regionCode] = dil.split('-');
  // Lives as long as this set of answers: what `setStringAsync` stores, `getStringAsync` gives
  // back, and a second call of `expoCevaplari` starts with its own.
  let pano = '';
  return {
    ExpoApplication: {
      applicationName: 'Lirevo',
      applicationId: 'app.lirevo',
      nativeApplicationVersion: '1.0',
      nativeBuildVersion: '1',
      getPushNotificationServiceEnvironmentAsync: async () => 'development',
    },
    ExpoAsset: { downloadAsync: async (adres: string) => adres },
    ExpoAudio: { requestRecordingPermissionsAsync: izin, setAudioModeAsync: tamam },
    ExpoBadgeModule: { setBadgeCountAsync: async () => true, getBadgeCountAsync: async () => 0 },
    ExpoCamera: {
      getCameraPermissionsAsync: izin,
      requestCameraPermissionsAsync: izin,
      getMicrophonePermissionsAsync: izin,
      requestMicrophonePermissionsAsync: izin,
      scanFromURLAsync: async () => [{ type: 'ean13', data: '9789750719004' }],
    },
    ExpoClipboard: {
      setStringAsync: async (yazi: string) => {
        pano = yazi;
        cagri('clipboard', yazi);
        return true;
      },
      getStringAsync: async () => pano,
    },
    ExponentConstants: {
      manifest: JSON.stringify({ name: 'Lirevo', slug: 'lirevo' }),
      executionEnvironment: 'bare',
      statusBarHeight: 47,
      getWebViewUserAgentAsync: async () => 'Phone',
    },
    ExponentImagePicker: {
      getCameraPermissionsAsync: izin,
      requestCameraPermissionsAsync: izin,
      getMediaLibraryPermissionsAsync: izin,
      requestMediaLibraryPermissionsAsync: izin,
      launchImageLibraryAsync: secim,
      // Without a picture to take it stays open.
      launchCameraAsync: () => (secilenler ? secim() : new Promise(() => {})),
      getPendingResultAsync: secim,
    },
    ExpoDevice: { isDevice: true, osName: os, modelName: 'Phone' },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: tamam },
    ExpoHaptics: {
      notificationAsync: tamam,
      impactAsync: tamam,
      selectionAsync: tamam,
      performHapticsAsync: tamam,
    },
    ExpoImage: { prefetch: async () => true },
    ExpoKeepAwake: { activate: tamam, deactivate: tamam },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: dil, languageCode, regionCode, textDirection: 'ltr' }],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'Europe/Istanbul' }],
    },
    ExpoMediaLibraryNext: {
      getPermissionsAsync: izin,
      requestPermissionsAsync: izin,
      Asset: { create: async (adres: string) => cagri('saved', adres) },
    },
    ExpoNavigationBar: { setStyle: async (stil: string) => cagri('navigationBar', stil) },
    ExpoNotificationsEmitter: {
      // The data is wrapped as deeply as a real response, since the app reads it at
      // `notification.request.content.data`. After the clearing function below has run, the answer
      // is null.
      getLastNotificationResponse: () =>
        dokunulan ? { notification: { request: { content: { data: dokunulan } } } } : null,
      clearLastNotificationResponse: () => {
        dokunulan = undefined;
      },
    },
    ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: bildirim,
      requestPermissionsAsync: bildirim,
    },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'device-token' },
    ExpoSecureStore: {
      // A key that was never stored gives null, not the undefined of the map.
      getValueWithKeyAsync: async (anahtar: string) => kasa.get(anahtar) ?? null,
      // The value comes before the key. Both checks run before the store is touched, so a refused
      // value leaves the old one in place, and the app sees a rejected promise.
      setValueWithKeyAsync: async (deger: string, anahtar: string) => {
        // Letters, digits, underscore, dot and hyphen, at least one of them: 'user.1' passes,
        // 'user:1' and an empty key do not.
        if (!/^[\w.-]+$/.test(anahtar)) throw new Error(`Invalid key "${anahtar}"`);
        // Counted in bytes of UTF-8, not in characters: 2048 times 'a' still fits, but 1025 times
        // 'ş' makes 2050 bytes and is refused.
        if (Buffer.byteLength(deger) > 2048)
          throw new Error(`"${anahtar}" is longer than phones keep`);
        kasa.set(anahtar, deger);
      },
      deleteValueWithKeyAsync: async (anahtar: string) => {
        kasa.delete(anahtar);
      },
    },
    ExpoSharing: {
      isAvailableAsync: async () => true,
      shareAsync: async (adres: string) => cagri('share', adres),
    },
    ExpoSplashScreen: {
      preventAutoHideAsync: async () => true,
      internalPreventAutoHideAsync: tamam,
      internalMaybeHideAsync: tamam,
      // Both ways of hiding give the same call name, so a journey need not know which one the app
      // uses.
      hide: () => cagri('splashHidden'),
      hideAsync: async () => cagri('splashHidden'),
      setOptions: () => {},
    },
    ExpoWebBrowser: {
      getCustomTabsSupportingBrowsersAsync: async () => ({
        browserPackages: ['com.browser'],
        defaultBrowserPackage: 'com.browser',
        servicePackages: ['com.browser'],
        preferredBrowserPackage: 'com.browser',
      }),
      openBrowserAsync: async (url: string, { browserPackage }: Nesne) => {
        // Noted in every case, also when the address goes back to the app below. That happens on
        // Android alone, and only if the app named no browser to open it in.
        cagri('browser', url);
        // The site's addresses belong to the app.
        if (os === 'android' && !browserPackage && url.startsWith(SITE)) yay('url', { url });
        return { type: 'opened' };
      },
    },
    FileSystem: { cacheDirectory: 'file:///cache/' },
    NotificationsServerRegistrationModule: {
      getRegistrationInfoAsync: async () => null,
      setRegistrationInfoAsync: tamam,
      getInstallationIdAsync: async () => 'installation',
    },
  };
}
