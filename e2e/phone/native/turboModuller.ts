/*
 * Builds the lookup through which the app's JavaScript finds native modules while tests play it.
 * One call takes the phone's settings and makes a table of plain objects; what comes back is a
 * function from a module's name to its object or to null. What the app asks of the phone goes out
 * through cagri, and trouble goes out through hata. Names are turned down before the table is
 * looked at, so a module that is listed can still be answered with null.
 */
import { EKRAN } from './ekran';
import type { Nesne } from './Motor';
import { reklamAgi } from './reklamAgi';
import type { TelefonAyarlari } from './TelefonAyarlari';

type Parcalar = TelefonAyarlari & {
  /** Remembers what the app asked of the phone. */
  cagri: (ad: string, ...girdiler: unknown[]) => void;
  hata: (mesaj: string) => void;
  /** Where a view is on the screen. */
  yeri: (etiket: number) => Nesne;
};

/** Functions that do nothing worth playing. */
const sus = (adlar: string) => Object.fromEntries(adlar.split(' ').map((ad) => [ad, () => {}]));
/**
 * Spread into modules that can send events. Listeners are accepted but not kept, so these two
 * functions cause no event.
 */
const abonelik = sus('addListener removeListeners');
/**
 * The object is handed over by reference: repeated getConstants calls give the same one.
 */
const sabit = (degerler: Nesne) => ({ getConstants: () => degerler });

// Asked for at every start, and answered in JavaScript where a phone lacks them too.
const TELEFONDA_YOK = new Set(
  `DebuggingOverlay DevLoadingView DevMenu DevSettings DevSplitBundleLoader ExpoModulesCore FrameRateLogger
  JSCHeapCapture LogBox NativeFantomTestSpecificMethodsCxx NativeIntersectionObserverCxx NativeMutationObserverCxx
  NativePerformanceCxx NativePerformanceObserverCxx NativeReactDevToolsRuntimeSettingsModule NativeUnimoduleProxy
  NativeViewTransitionCxx ReactDevToolsRuntimeSettingsModule ReactDevToolsSettingsManager RedBox RNEdgeToEdge SegmentFetcher`.split(
    /\s+/,
  ),
);
/**
 * Matches whole names. Several of these do stand in the table below, for iOS, so this list is what
 * hides them on Android.
 */
const ANDROIDDE_YOK =
  /^(AccessibilityManager|ActionSheetManager|AlertManager|LinkingManager|PushNotificationManager|SettingsManager)$/;
/**
 * The same for iOS, where the table's entries for Android must stay hidden.
 */
const IOSTA_YOK =
  /^(AccessibilityInfo|DeviceEventManager|DialogManagerAndroid|IntentAndroid|PermissionsAndroid|StatusBarManagerCompat|ToastAndroid)$/;

/**
 * Used for the safe area and also for the status bar's height, so both say 47 at the top.
 */
const kenarlar = { top: 47, bottom: 34, left: 0, right: 0 };
/**
 * Sizes here are in layout units. The physical sizes in DeviceInfo multiply by a 3 of their own,
 * so a new scale has to be changed there too.
 */
const pencere = { width: EKRAN.en, height: EKRAN.boy, scale: 3, fontScale: 1, densityDpi: 420 };

/**
 * The native modules of React Native and of libraries that use its way.
 * A new library's module is a line here: its name, and the functions that the app calls.
 */
export function turboModuller(
  { os, sema, link, yalniz, dil, ekranOkuyucu, eksikModuller, cagri, hata, yeri }: Parcalar,
  ekler: Record<string, Nesne>,
) {
  // One object under two names, IntentAndroid and LinkingManager; the lists of refused names leave
  // one of them on each platform.
  const adresler = {
    ...abonelik,
    getInitialURL: async () => link ?? null,
    // With yalniz, addresses of other apps are refused: one that begins with "instagram:" gives
    // false, one with "https:" true.
    canOpenURL: async (adres: string) => !yalniz || /^https?:/.test(adres),
    // Succeeds whatever canOpenURL would say, so a test has to look at the recorded call.
    openURL: async (adres: string) => {
      cagri('openURL', adres);
      return true;
    },
  };
  const surum = { major: 0, minor: 86, patch: 3, prerelease: null };
  // Later entries win. A name written out below replaces the same name from reklamAgi, which in
  // turn replaces one from ekler.
  const moduller: Record<string, Nesne> = {
    ...ekler,
    ...reklamAgi(cagri),
    PlatformConstants: sabit(
      os === 'android'
        ? {
            reactNativeVersion: surum,
            Version: 35,
            Release: '15',
            Model: 'Phone',
            Brand: 'x',
            uiMode: 'normal',
          }
        : {
            reactNativeVersion: surum,
            osVersion: '18.0',
            systemName: 'iOS',
            interfaceIdiom: 'phone',
          },
    ),
    DeviceInfo: sabit({
      Dimensions: {
        window: pencere,
        screen: pencere,
        windowPhysicalPixels: { ...pencere, width: EKRAN.en * 3, height: EKRAN.boy * 3 },
        screenPhysicalPixels: { ...pencere, width: EKRAN.en * 3, height: EKRAN.boy * 3 },
      },
      isEdgeToEdge: true,
    }),
    NativeReactNativeFeatureFlagsCxx: {
      // These four put React Native on its new architecture: Fabric and TurboModules, without the
      // bridge.
      enableBridgelessArchitecture: () => true,
      enableFabricRenderer: () => true,
      useNativeViewConfigsInBridgelessMode: () => true,
      useTurboModules: () => true,
    },
    AccessibilityInfo: {
      ...abonelik,
      // The callback runs at once, before the function returns, as with the other callbacks in
      // this table.
      isReduceMotionEnabled: (cevap: (acikMi: boolean) => void) => cevap(false),
      isTouchExplorationEnabled: (cevap: (acikMi: boolean) => void) => cevap(!!ekranOkuyucu),
      isAccessibilityServiceEnabled: (cevap: (acikMi: boolean) => void) => cevap(false),
      announceForAccessibility: () => {},
    },
    AccessibilityManager: {
      ...abonelik,
      // The iOS way to ask what isTouchExplorationEnabled answers on Android; both follow
      // ekranOkuyucu.
      getCurrentVoiceOverState: (cevap: (acikMi: boolean) => void) => cevap(!!ekranOkuyucu),
      getCurrentReduceMotionState: (cevap: (acikMi: boolean) => void) => cevap(false),
      announceForAccessibility: () => {},
    },
    AlertManager: { alertWithArgs: (uyari: Nesne) => cagri('alert', uyari.title, uyari.message) },
    Appearance: {
      ...abonelik,
      getColorScheme: () => sema ?? 'light',
      // The wish is recorded but not applied: getColorScheme goes on answering with sema.
      setColorScheme: (yeni: string) => cagri('setColorScheme', yeni),
    },
    AppState: {
      ...abonelik,
      ...sabit({ initialAppState: 'active' }),
      getCurrentAppState: (cevap: (durum: Nesne) => void) => cevap({ app_state: 'active' }),
    },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => cagri('leave') },
    DialogManagerAndroid: {
      ...sabit({
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      // Callbacks that come after uyari are ignored, so no button counts as pressed.
      showAlert: (uyari: Nesne) => cagri('alert', uyari.title, uyari.message),
    },
    ExceptionsManager: {
      reportException: ({ message, stack, componentStack }: Nesne) => {
        // A missing stack counts as empty, and frames after the eighth are cut to keep the message
        // short.
        const satirlar = ((stack ?? []) as Nesne[]).slice(0, 8);
        hata(
          `${message}\n${satirlar.map((s) => `    at ${s.methodName}:${s.lineNumber}`).join('\n')}${componentStack ?? ''}`,
        );
      },
    },
    HeadlessJsTaskSupport: sus('notifyTaskFinished notifyTaskRetry'),
    I18nManager: sabit({
      isRTL: false,
      doLeftAndRightSwapInRTL: true,
      localeIdentifier: dil.replace('-', '_'),
    }),
    ImageLoader: {
      prefetchImage: async () => true,
      prefetchImageWithMetadata: async () => true,
      // The shape differs by platform: a pair on iOS, an object with names on Android.
      getSize: async () => (os === 'ios' ? [600, 400] : { width: 600, height: 400 }),
      getSizeWithHeaders: async () => ({ width: 600, height: 400 }),
      queryCache: async () => ({}),
      abortRequest: () => {},
    },
    IntentAndroid: adresler,
    KeyboardController: {
      ...abonelik,
      ...sabit({ keyboardBorderRadius: 0 }),
      ...sus('setDefaultMode setInputMode preload setFocusTo'),
      dismiss: () => cagri('keyboardDismiss'),
      // The place is asked for at the moment of the call, not when the table is built.
      viewPositionInWindow: async (etiket: number) => yeri(etiket),
    },
    KeyboardObserver: abonelik,
    LinkingManager: adresler,
    ModalManager: abonelik,
    PermissionsAndroid: {
      checkPermission: async () => true,
      requestPermission: async () => 'granted',
    },
    RNCSafeAreaContext: sabit({
      initialWindowMetrics: {
        insets: kenarlar,
        frame: { x: 0, y: 0, width: EKRAN.en, height: EKRAN.boy },
      },
    }),
    RNCWebViewModule: {
      isFileUploadSupported: async () => true,
      shouldStartLoadWithLockIdentifier: () => {},
    },
    RNSModule: {},
    RNShare: {
      ...sabit({}),
      isBase64File: async (adres: string) => adres.startsWith('data:'),
      // Goes with canOpenURL above: yalniz stands for a phone without the other apps.
      isPackageInstalled: async () => !yalniz,
      shareSingle: async (paylasim: Nesne) => {
        cagri('shareSingle', paylasim);
        return { success: true, message: '' };
      },
    },
    RNSVGRenderableModule: {},
    RNSVGSvgViewModule: {
      toDataURL: (_e: number, _a: unknown, cevap: (veri: string) => void) => cevap(''),
    },
    RNViewShot: {
      // The path is fixed, so tests can compare what is saved or shared with it.
      captureRef: async () => 'file:///cache/view.jpg',
      captureScreen: async () => 'file:///cache/screen.jpg',
      releaseCapture: () => {},
    },
    SettingsManager: { ...sabit({ settings: {} }), ...sus('setValues deleteValues') },
    ShareModule: {
      share: async (icerik: Nesne) => {
        cagri('share', icerik);
        return { action: 'sharedAction' };
      },
    },
    ActionSheetManager: {
      // Recorded under the same name as ShareModule's call, so a test can look for 'share' on both
      // platforms. Without cevap, the promise that React Native's Share gave the app would stay
      // open.
      showShareActionSheetWithOptions: (
        icerik: Nesne,
        _hata: unknown,
        cevap: (oldu: boolean) => void,
      ) => {
        cagri('share', icerik);
        cevap(true);
      },
    },
    SoundManager: sus('playTouchSound'),
    SourceCode: sabit({ scriptURL: 'assets://index.bundle' }),
    StatusBarManager: {
      ...abonelik,
      ...sabit({ HEIGHT: kenarlar.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      ...sus('setHidden setColor setTranslucent setNetworkActivityIndicatorVisible'),
      setStyle: (stil: string) => cagri('statusBar', stil),
      getHeight: (cevap: (boy: Nesne) => void) => cevap({ height: kenarlar.top }),
    },
    ToastAndroid: {
      ...sabit({ SHORT: 0, LONG: 1, TOP: 0, BOTTOM: 1, CENTER: 2 }),
      show: (yazi: string) => cagri('toast', yazi),
    },
    Vibration: sus('vibrate vibrateByPattern cancel'),
    WebSocketModule: { ...abonelik, ...sus('connect send sendBinary ping close') },
  };
  const yoklar = os === 'android' ? ANDROIDDE_YOK : IOSTA_YOK;
  // Names already reported, so that a module asked for again and again gives one message per
  // lookup.
  const sorulan = new Set<string>();
  return (ad: string): Nesne | null => {
    // Comes first, so a test can take away a module that the table has, without a message. The
    // expression should have no g flag, since test would then remember its position between names.
    if (eksikModuller?.test(ad)) return null;
    // Null without a message, as real phones lack these as well or Expo's modules are found
    // another way. Case matters: ExceptionsManager begins with "Ex", not "EX", and gets through.
    if (TELEFONDA_YOK.has(ad) || yoklar.test(ad) || /^(Expo|Exponent|EX)/.test(ad)) return null;
    const modul = moduller[ad];
    if (!modul && !sorulan.has(ad)) {
      sorulan.add(ad);
      hata(
        `The app asked for the native module "${ad}", which the played phone lacks. Give it one in e2e/phone/native/turboModuller.ts.`,
      );
    }
    // An unknown name gives null even after its report, so the app decides whether it can go on.
    return modul ?? null;
  };
}
