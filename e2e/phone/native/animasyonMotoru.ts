/*
 * Sets up a second engine for animation code and the two native proxies through which the app
 * reaches it. Functions and values cross between the engines as references: aktarim.coz opens one,
 * and its ver makes the value for the engine that is to use it. Scheduled work goes through the
 * phone's Saat, so both engines share one time and one order of jobs. View events come in through
 * olay, which calls the registered handlers directly.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { kok } from '../../../scripts/islem';
import { Aktarim, cagir, type UzakIslev } from './Aktarim';
import type { Gorunumler } from './Gorunumler';
import { Motor, type Nesne } from './Motor';
import type { Saat } from './Saat';

type Islev = (...girdiler: unknown[]) => unknown;
type Dinleyen = { olay: string; etiket: number; isleyici: Islev };
type Parcalar = { app: Motor; saat: Saat; gorunumler: Gorunumler; hata: (mesaj: string) => void };

/**
 * One frame at 60 per second, about 16.67 ms of the phone's time.
 */
const KARE = 1000 / 60;

/** How the library is built unless told otherwise. */
function bayraklar(paket: string) {
  const dosya = join(kok, 'node_modules', paket, 'src/featureFlags/staticFlags.json');
  const degerler: Record<string, boolean> = JSON.parse(readFileSync(dosya, 'utf8'));
  // A flag that the library's file does not list counts as off.
  return (ad: string) => degerler[ad] ?? false;
}

/** The second engine of a phone's app, on the thread that draws. Animations and gestures run their functions there. */
export function animasyonMotoru({ app, saat, gorunumler, hata }: Parcalar) {
  const motor = new Motor(() => saat.simdi);
  const aktarim = new Aktarim(gorunumler.kopyaAl);
  const dinleyenler = new Map<number, Dinleyen>();
  // Listeners and keyboard subscriptions draw their ids from this one counter.
  let sira = 0;

  const dene = (yap: () => unknown) => {
    try {
      return yap();
    } catch (atilan) {
      // Anything may be thrown: an error shows its stack, while a bare string such as 'x' has
      // neither field and is shown itself.
      const { message, stack } = atilan as Error;
      hata(`On the thread that draws: ${stack ?? message ?? atilan}`);
      return undefined;
    }
  };
  // Has no dene of its own, so an error goes to the caller of a synchronous run; the scheduled
  // callers add one.
  const calistir = (ref: unknown) => (aktarim.coz(ref).ver(motor) as Islev)();
  const appteCagir = (islev: unknown, girdiler: unknown[]) => {
    const uzak = aktarim.coz(islev) as UzakIslev;
    // The app's function runs as a job of its own, after the code that asked for it has finished.
    // The arguments must already belong to the app's engine.
    saat.kur(() => (uzak.ver(app) as Islev)(...girdiler));
  };

  // Called once for each engine. The code still runs in the animation engine, but synchronous
  // results are made for sahibi, the engine that asked.
  const ortak = (sahibi: Motor) => ({
    ...aktarim.islevler(sahibi),
    scheduleOnUI: (refler: unknown) => {
      // The functions are opened at once and only their run is put off.
      const isler = aktarim.coz(refler).ver(motor) as Islev[];
      saat.kur(() => {
        // Each has its own dene, so one that fails does not stop the rest. Microtasks are run
        // once, after the whole batch.
        for (const is of isler) dene(is);
        dene(() => cagir(motor, '__callMicrotasks'));
      });
    },
    // The function that runs must itself return a reference, which is opened here for the asking
    // engine.
    runOnUISync: (ref: unknown) => aktarim.coz(calistir(ref)).ver(sahibi),
    runOnRuntimeSyncWithId: (_id: number, ref: unknown) => aktarim.coz(calistir(ref)).ver(sahibi),
    scheduleOnRuntimeWithId: (_id: number, ref: unknown) => {
      saat.kur(() => dene(() => calistir(ref)));
    },
    scheduleOnRN: (islev: Islev & Nesne, girdiler: unknown) => {
      // Only functions marked as coming from the other engine can be called there; the error goes
      // to the code that scheduled the call.
      if (!islev.__remoteFunction) {
        throw new Error(
          `[Worklets] Locally defined function passed to scheduleOnRN (${islev.name}).`,
        );
      }
      const verilen = girdiler === undefined ? [] : (aktarim.coz(girdiler).ver(app) as unknown[]);
      appteCagir(islev, verilen);
    },
    handlePromise: (islev: unknown, deger: unknown) =>
      appteCagir(islev, [aktarim.coz(deger).ver(app)]),
    registerCustomSerializable: (belirle: unknown, topla: unknown, ac: unknown, id: number) => {
      const kayitlar = motor.al('__customSerializationRegistry') as unknown[];
      const [determine, pack, unpack] = [belirle, topla, ac].map((ref) =>
        aktarim.coz(ref).ver(motor),
      );
      // The holder comes from motor.ver so that it is an object of the animation engine, like the
      // three functions in it.
      kayitlar[id] = Object.assign(motor.ver({}) as object, { determine, pack, unpack });
    },
    reportFatalErrorOnJS: (mesaj: string, yigin: string) => hata(`${mesaj}\n${yigin}`),
    getStaticFeatureFlag: bayraklar('react-native-worklets'),
    setDynamicFeatureFlag: () => {},
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
    loadUnpackers: (...metinler: string[]) => {
      // Each comes as code, place and source map.
      for (let i = 0; i < metinler.length; i += 3) motor.calistir(`(${metinler[i]})()`);
    },
  });

  const sarilanlar = aktarim.islevler(motor);
  // The same functions are also put on the global with an underscore before their names.
  const eskiAdlar = Object.entries(sarilanlar).map(([ad, islev]) => [`_${ad}`, islev]);
  motor.calistir('globalThis.global = globalThis');
  motor.koy({
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: 'UI',
    _WORKLET: true,
    __DEV__: false,
    __workletsModuleProxy: ortak(motor),
    ...Object.fromEntries(eskiAdlar),
    _createSerializableSynchronizable: (ref: unknown) => aktarim.sar(motor, aktarim.coz(ref)),
    _log: () => {},
    _toString: String,
    performance: { now: () => saat.simdi },
    __nativeRequestAnimationFrame: (kare: (an: number) => void) => {
      // A frame asked for at 100 runs at about 116.67 and is given that time, the same that
      // performance.now shows then. Without ilerle no frame comes.
      saat.kur(() => dene(() => kare(saat.simdi)), KARE);
    },
    _getAnimationTimestamp: () => saat.simdi,
    _updateProps: (islemler: { shadowNodeWrapper: object; updates: Nesne }[]) => {
      for (const { shadowNodeWrapper, updates } of islemler) {
        // Applied at once, not at the next frame.
        gorunumler.olcumler.setNativeProps(shadowNodeWrapper, updates);
      }
    },
    _measure: (isaret: object) => {
      const {
        x: pageX,
        y: pageY,
        en: width,
        boy: height,
      } = gorunumler.kutu(gorunumler.dugum(isaret));
      // The view's own corner is the origin, so x and y are 0 and its place on the page is in
      // pageX and pageY.
      return { x: 0, y: 0, width, height, pageX, pageY };
    },
    _dispatchCommand: gorunumler.fabric.dispatchCommand,
    _obtainProp: () => undefined,
    _maybeFlushUIUpdatesQueue: () => {},
    _notifyAboutProgress: () => {},
    _notifyAboutEnd: () => {},
    _setGestureState: () => {},
  });

  return {
    worklets: ortak(app),
    reanimated: {
      registerEventHandler: (isleyici: unknown, olay: string, etiket: number) => {
        // The handler is opened for the animation engine right here, so later events can call it
        // without another crossing.
        dinleyenler.set(++sira, {
          olay,
          etiket,
          isleyici: aktarim.coz(isleyici).ver(motor) as Islev,
        });
        return sira;
      },
      unregisterEventHandler: (id: number) => {
        dinleyenler.delete(id);
      },
      getStaticFeatureFlag: bayraklar('react-native-reanimated'),
      setDynamicFeatureFlag: () => {},
      getSettledUpdates: () => [],
      // Gives a fresh id but keeps no handler, so nothing is sent to it.
      subscribeForKeyboardEvents: () => ++sira,
      unsubscribeFromKeyboardEvents: () => {},
      registerSensor: () => -1,
      unregisterSensor: () => {},
      configureLayoutAnimationBatch: () => {},
      setShouldAnimateExitingForTag: () => {},
      markNodeAsRemovable: () => {},
      unmarkNodeAsRemovable: () => {},
      registerCSSKeyframes: () => {},
      unregisterCSSKeyframes: () => {},
      applyCSSAnimations: () => {},
      unregisterCSSAnimations: () => {},
      runCSSTransition: () => {},
      unregisterCSSTransition: () => {},
      registerPseudoStyles: () => {},
      unregisterPseudoStyles: () => {},
      setViewStyle: () => {},
      getViewProp: () => undefined,
    },
    /** An event of a view, as its animations hear of it. */
    olay: (etiket: number, olay: string, yuk: Nesne) => {
      for (const dinleyen of dinleyenler.values()) {
        // Names must match exactly, and a handler registered with -1 hears the event from every
        // view.
        if (dinleyen.olay !== olay || (dinleyen.etiket !== -1 && dinleyen.etiket !== etiket))
          continue;
        // Each handler gets its own copy of the payload, so one that changes it does not affect
        // the next. The name is set last and wins over an eventName in yuk.
        dene(() => dinleyen.isleyici(saat.simdi, motor.ver({ ...yuk, eventName: olay })));
      }
    },
  };
}
