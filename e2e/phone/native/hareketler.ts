/*
 * Plays gestures without a finger: the app registers its handlers through `modul`, and the test
 * calls `basildi` or `cekildi` on a view. Both look for the nearest fitting handler with
 * `bekleyen` and send it the states of a whole gesture through `bildir`. A handler has to be
 * created and attached to a view before it can be found, and `hepsi` holds them all by id.
 */
import type { Dugum } from './Dugum';
import type { Gorunumler } from './Gorunumler';
import type { Nesne } from './Motor';

/**
 * `etiket` and `uiMi` are missing until the handler is attached to a view.
 */
type Hareket = { tur: string; ayarlar: Nesne; etiket?: number; uiMi?: boolean };
type Parcalar = {
  gorunumler: Gorunumler;
  /** Tells the animations of a view. */
  animasyona: (etiket: number, olay: string, yuk: Nesne) => void;
  yay: (olay: string, veri: unknown) => void;
};

const DURUM_OLAYI = 'onGestureHandlerStateChange';
const SURME_OLAYI = 'onGestureHandlerEvent';
// How gestures go: from nothing over begun and active to ended.
const ASAMALAR = [0, 2, 4, 5];
const SURUYOR = 4;
const UZUN_BASMA = 500;

/** The library whose gestures the phone recognises by itself. Taps, long presses and swipes are played. */
export function hareketler({ gorunumler, animasyona, yay }: Parcalar) {
  const hepsi = new Map<number, Hareket>();
  const ayarla = (id: number, ayarlar: Nesne) => {
    const hareket = hepsi.get(id);
    // New settings are laid over the old ones, so what an update leaves out stays as it was. An
    // unknown id is ignored.
    if (hareket) hareket.ayarlar = { ...hareket.ayarlar, ...ayarlar };
  };
  const bos = () => {};
  /** The innermost view that waits for such a thing gets it. */
  const bekleyen = (dugum: Dugum, tur: string, uyarMi = (_ayarlar: Nesne) => true) => {
    // Nearness comes first: a handler on the view itself wins over one on a parent, whichever was
    // created earlier. On one view the first created that fits is taken.
    for (let d: Dugum | undefined = dugum; d; d = gorunumler.ust(d)) {
      for (const [handlerTag, hareket] of hepsi) {
        const { ayarlar, etiket } = hareket;
        if (etiket !== d.etiket || hareket.tur !== tur || ayarlar.enabled === false) continue;
        if (uyarMi(ayarlar)) return { handlerTag, etiket, uiMi: hareket.uiMi };
      }
    }
    return undefined;
  };
  type Bekleyen = NonNullable<ReturnType<typeof bekleyen>>;
  const bildir = ({ handlerTag, etiket, uiMi }: Bekleyen, olay: string, ek: Nesne) => {
    const yuk = { handlerTag, numberOfPointers: 1, ...ek };
    // A handler attached for the animations is told there; the others hear through the app's
    // events.
    if (uiMi) animasyona(etiket, olay, yuk);
    else yay(olay, yuk);
  };

  return {
    modul: {
      install: () => true,
      createGestureHandler: (tur: string, id: number, ayarlar: Nesne) => {
        hepsi.set(id, { tur, ayarlar });
      },
      attachGestureHandler: (id: number, etiket: number, nasil: number) => {
        const hareket = hepsi.get(id);
        if (hareket) Object.assign(hareket, { etiket, uiMi: nasil === 1 });
      },
      setGestureHandlerConfig: ayarla,
      updateGestureHandler: ayarla,
      updateGestureHandlerConfig: ayarla,
      dropGestureHandler: (id: number) => {
        hepsi.delete(id);
      },
      configureRelations: bos,
      flushOperations: bos,
      handleSetJSResponder: bos,
      handleClearJSResponder: bos,
      setReanimatedAvailable: bos,
    },
    /** A finger was there for so long. */
    basildi: (dugum: Dugum, sure: number, kacinci = 1) => {
      // A press of 200 ms looks for a tap handler whose `numberOfTaps`, 1 if not set, equals
      // `kacinci`. From 500 ms on it is a long press, and `kacinci` plays no part.
      const hareket =
        sure < UZUN_BASMA
          ? bekleyen(
              dugum,
              'TapGestureHandler',
              ({ numberOfTaps }) => Number(numberOfTaps ?? 1) === kacinci,
            )
          : bekleyen(dugum, 'LongPressGestureHandler');
      if (!hareket) return;
      const { x, y, en, boy } = gorunumler.kutu(dugum);
      // The finger is in the middle. A box of 200 by 50 at 20, 100 gives 100, 25 within the view
      // and 120, 125 on the screen.
      const yer = { x: en / 2, y: boy / 2, absoluteX: x + en / 2, absoluteY: y + boy / 2 };
      // Starts at the second stage because each event also names the one before: 0 to 2, 2 to 4, 4
      // to 5.
      for (let i = 1; i < ASAMALAR.length; i++) {
        bildir(hareket, DURUM_OLAYI, { state: ASAMALAR[i], oldState: ASAMALAR[i - 1], ...yer });
      }
    },
    /** A finger went sideways, so many points to the right. */
    cekildi: (dugum: Dugum, translationX: number) => {
      const hareket = bekleyen(dugum, 'PanGestureHandler');
      if (!hareket) return;
      const yer = { translationX, translationY: 0, velocityX: 0, velocityY: 0 };
      for (let i = 1; i < ASAMALAR.length; i++) {
        bildir(hareket, DURUM_OLAYI, { state: ASAMALAR[i], oldState: ASAMALAR[i - 1], ...yer });
        // The movement is told once, after the gesture has become active and before it ends, as
        // handlers expect movement only in between.
        if (ASAMALAR[i] === SURUYOR) bildir(hareket, SURME_OLAYI, { state: SURUYOR, ...yer });
      }
    },
  };
}
