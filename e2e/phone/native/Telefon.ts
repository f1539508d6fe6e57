/*
 * Builds a phone around one script engine, runs the app's bundle in it and lets a caller drive it.
 * The constructor wires the parts in order of need, puts the native globals in place and runs the
 * bundle last. After that, timed work moves only when ilerle takes due jobs from the one Saat,
 * which timers, commands and animations share. Events reach the app through yay or olay, and
 * errors caught on the way collect in hatalar until kusurlar hands them out.
 */
import { ag } from './ag';
import { animasyonMotoru } from './animasyonMotoru';
import { cevre, hataYazisi } from './cevre';
import type { Dugum } from './Dugum';
import { denetle } from './denetle';
import { expo } from './expo';
import { Gorunumler } from './Gorunumler';
import { hareketler } from './hareketler';
import { klavye } from './klavye';
import { Motor, type Nesne } from './Motor';
import { Saat } from './Saat';
import type { TelefonAyarlari } from './TelefonAyarlari';
import { turboModuller } from './turboModuller';
import { yerelAnimasyon } from './yerelAnimasyon';

type Islev = (...girdiler: unknown[]) => unknown;
type Secenekler = TelefonAyarlari & { paket: string; servis: string; kasa: Map<string, string> };

/**
 * One turn of Node's event loop, so promise callbacks that are already due run before the wait
 * ends.
 */
const tur = () => new Promise((bitti) => setImmediate(bitti));

/** A phone without a screen: runs the bundle that phones get, and plays all that lies under it. */
export class Telefon {
  /**
   * The order of these three fields counts: Gorunumler takes the finished engine, whose clock
   * reads saat.simdi anew on each call.
   */
  readonly saat = new Saat();
  readonly motor = new Motor(() => this.saat.simdi);
  readonly gorunumler = new Gorunumler(this.motor);
  /** What went wrong since it was last looked at. */
  private hatalar: string[] = [];
  /** What the app asked of the phone: addresses opened, texts shared, alerts. */
  readonly cagrilar: [ad: string, ...girdiler: unknown[]][] = [];
  private readonly animasyon;
  private readonly ag;
  readonly hareketler;
  readonly klavye;
  private readonly cagrilirlar = new Map<string, () => Nesne>();

  constructor(private readonly secenekler: Secenekler) {
    const { saat, motor, gorunumler, hata } = this;
    // The void drops the new length that push returns, so callers get undefined.
    const cagri = (ad: string, ...girdiler: unknown[]) =>
      void this.cagrilar.push([ad, ...girdiler]);
    // Both hata and yay can be handed over here, since class fields are set before the
    // constructor's body runs. The order below counts: hareketler takes animasyon.olay, and
    // kendiModulleri reads both of them.
    this.animasyon = animasyonMotoru({ app: motor, saat, gorunumler, hata });
    this.ag = ag({ ...secenekler, hata, yay: this.yay });

    this.klavye = klavye({
      saat,
      ...secenekler,
      gorunumler,
      yay: this.yay,
      // Wrapped because olay is an ordinary method and would lose its this if handed over bare.
      olay: (...girdiler) => this.olay(...girdiler),
    });
    gorunumler.komut = (dugum, ad, girdiler) => {
      if (ad === 'scrollTo') {
        const [x, y] = girdiler.map(Number);
        // Due at once, but only ilerle runs it, so the scroll events come after the app's command
        // call has returned.
        saat.kur(() => this.kaydir(dugum, x, y));
      }
      if (ad === 'focus') saat.kur(() => this.klavye.odaklan(dugum));
      if (ad === 'blur') saat.kur(this.klavye.birak);
      if (ad === 'stopLoading') cagri('stopLoading');
      // A part of an ad, by the view that counts its presses.
      if (ad === 'registerAsset') {
        cagri('adPart', girdiler[0], gorunumler.hepsi.find((d) => d.etiket === girdiler[1])?.tur);
      }
    };

    this.hareketler = hareketler({ gorunumler, animasyona: this.animasyon.olay, yay: this.yay });

    const modul = turboModuller(
      { ...secenekler, cagri, hata, yeri: gorunumler.yeri },
      { ...this.ag.moduller, ...this.kendiModulleri() },
    );
    // Motor.ver builds a new object from a plain one each time, so the first answer is kept and a
    // name keeps giving the same module. Asking has rather than get also remembers a module that
    // came out undefined.
    const verilenler = new Map<string, unknown>();
    motor.koy({
      ...cevre(saat, hata),
      RN$Bridgeless: true,
      // Keeps only the maker; yay and baslat call it when they need the module.
      RN$registerCallableModule: (ad: string, ver: () => Nesne) =>
        void this.cagrilirlar.set(ad, ver),
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      __nativeComponentRegistry__hasComponent: (ad: string) => ad !== 'DebuggingOverlay',
      __turboModuleProxy: (ad: string) => {
        if (!verilenler.has(ad)) verilenler.set(ad, motor.ver(modul(ad)));
        return verilenler.get(ad);
      },
      nativeFabricUIManager: gorunumler.fabric,
    });
    // Made inside the engine, because koy would copy the proxy by its own entries, of which it has
    // none, and the lookup would be lost.
    motor.calistir(`globalThis.global = globalThis;
      globalThis.nativeModuleProxy = new Proxy({}, {
        get: (_, ad) => (typeof ad === 'string' ? __turboModuleProxy(ad) : undefined),
      });`);
    // Set directly, since koy would put a wrapped function in place of the class.
    motor.global.TextEncoder = TextEncoder;
    motor.global.expo = expo(motor, motor.ici.siniflar, {
      ...secenekler,
      cagri,
      hata,
      // Another app takes its time.
      yay: (olay, veri) => void saat.kur(() => this.yay(olay, veri), 50),
    });
    // Comes last, as the bundle may read any of these globals while it loads. An error thrown here
    // leaves the constructor instead of landing in hatalar.
    motor.dosyaCalistir(secenekler.paket);
  }

  /** Native modules that this phone's own parts answer for. */
  private kendiModulleri(): Record<string, Nesne> {
    const { saat, motor, gorunumler, animasyon } = this;
    const yerel = yerelAnimasyon(saat, this.yay);
    const bosZaman = { didTimeout: false, timeRemaining: () => 10 };
    return {
      NativeAnimatedModule: yerel,
      NativeAnimatedTurboModule: yerel,
      NativeDOMCxx: {
        ...gorunumler.olcumler,
        getParentNode: () => null,
        getChildNodes: () => [],
        isConnected: () => true,
        linkRootNode: () => ({}),
        getOffset: () => [null, 0, 0],
        getScrollPosition: () => [0, 0],
        getTagName: () => 'RN:View',
      },
      NativeIdleCallbacksCxx: {
        // Returns the id from saat.kur, which is why saat.iptal can serve as the cancelling call
        // unchanged.
        requestIdleCallback: (is: Islev) => saat.kur(() => is(motor.ver(bosZaman)), 1),
        cancelIdleCallback: saat.iptal,
      },
      NativeMicrotasksCxx: {
        // Runs on Node's own microtask queue, outside the dene in ilerle, so it needs one of its
        // own or an error would escape as uncaught.
        queueMicrotask: (is: Islev) => queueMicrotask(() => this.dene(is)),
      },
      RNGestureHandlerModule: this.hareketler.modul,
      ReanimatedModule: {
        installTurboModule: () => {
          motor.koy({ __reanimatedModuleProxy: animasyon.reanimated });
          return true;
        },
      },
      WorkletsModule: {
        installTurboModule: () => {
          motor.koy({ __workletsModuleProxy: animasyon.worklets });
          return true;
        },
        start: () => {},
      },
    };
  }

  private hata = (mesaj: string) => void this.hatalar.push(mesaj);
  /**
   * Catches what yap throws while it runs; a promise that yap returns is not awaited.
   */
  private dene = (yap: Islev) => {
    try {
      yap();
    } catch (atilan) {
      this.hata(`Uncaught: ${hataYazisi(atilan)}`);
    }
  };

  /** Tells the app of something that happened on the phone. */
  yay = (olay: string, veri?: unknown) => {
    // Looked up for each event, so one that comes before the bundle has registered its emitter is
    // dropped without an error.
    const yayici = this.cagrilirlar.get('RCTDeviceEventEmitter')?.() as { emit: Islev } | undefined;
    this.dene(() => yayici?.emit(olay, this.motor.ver(veri)));
  };

  /** An event of a view: its animations hear of it as well. */
  olay(...[dugum, ad, yuk]: Parameters<Gorunumler['olay']>) {
    // Animations listen under the other spelling, so topScroll reaches them as onScroll. They hear
    // of it before the app does.
    this.animasyon.olay(dugum.etiket, ad.replace(/^top/, 'on'), yuk);
    this.dene(() => this.gorunumler.olay(dugum, ad, yuk));
  }

  kaydir(liste: Dugum, x = 0, y = 0) {
    // Each call plays one whole drag: the four events go out in order with the same payload.
    const yuk = this.gorunumler.kaydir(liste, x, y);
    for (const ad of [
      'topScrollBeginDrag',
      'topScroll',
      'topScrollEndDrag',
      'topMomentumScrollEnd',
    ]) {
      this.olay(liste, ad, yuk);
    }
  }

  async baslat() {
    await this.ilerle(10);
    const kayit = this.cagrilirlar.get('AppRegistry')?.() as { runApplication: Islev };
    // If the bundle registered no AppRegistry, kayit is undefined and the failing call is recorded
    // as an error.
    this.dene(() =>
      kayit.runApplication('main', this.motor.ver({ rootTag: 1, initialProps: {}, fabric: true })),
    );
    await this.ilerle(1000);
  }

  /** Lets the phone's time pass. It stands still while a reply is on its way. */
  async ilerle(ms: number) {
    // From time 0, ilerle(100) with a 50 ms timer and a 40 ms interval runs jobs at 40, 50 and 80.
    // The next is due at 120, so the clock is set to 100 and the loop ends.
    const son = this.saat.simdi + ms;
    for (;;) {
      await tur();
      // Reporting places can make the app lay out again, so this repeats until there is nothing
      // left to report, before any timer runs.
      while (this.gorunumler.yerleriBildir()) {
        this.klavye.bak();
        await tur();
      }
      if (this.ag.bekleyenVarMi()) {
        await new Promise((bitti) => setTimeout(bitti, 1));
        continue;
      }
      // Taken one at a time, because each job may start requests, change views or set earlier
      // timers, which the next pass must see first.
      const is = this.saat.siradaki(son);
      if (!is) return;
      this.dene(is);
    }
  }

  /** What went wrong since the last look, and what a phone would refuse of what is shown. */
  kusurlar(): string[] {
    // Recorded errors are given out once, while the check of the views is made afresh and repeats
    // its findings for as long as they are shown.
    const hepsi = [...this.hatalar, ...denetle(this.gorunumler.hepsi, this.secenekler.os)];
    this.hatalar = [];
    return hepsi;
  }
}
