import type { Dugum } from './Dugum';
import type { Gorunumler } from './Gorunumler';
import type { Nesne } from './Motor';

type Hareket = { tur: string; ayarlar: Nesne; etiket?: number; uiMi?: boolean };
type Parcalar = {
  gorunumler: Gorunumler;
  /** Tells the animations of a view. */
  animasyona: (etiket: number, olay: string, yuk: Nesne) => void;
  yay: (olay: string, veri: unknown) => void;
};

const OLAY = 'onGestureHandlerStateChange';
// How gestures go: from nothing over begun and active to ended.
const ASAMALAR = [0, 2, 4, 5];
const UZUN_BASMA = 500;

/** The library whose gestures the phone recognises by itself. Taps and long presses are played. */
export function hareketler({ gorunumler, animasyona, yay }: Parcalar) {
  const hepsi = new Map<number, Hareket>();
  const ayarla = (id: number, ayarlar: Nesne) => {
    const hareket = hepsi.get(id);
    if (hareket) hareket.ayarlar = { ...hareket.ayarlar, ...ayarlar };
  };
  const bos = () => {};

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
    /** A finger was there for so long; the innermost view that waits for such a thing gets it. */
    basildi: (dugum: Dugum, sure: number, kacinci = 1) => {
      const beklenen = sure < UZUN_BASMA ? 'TapGestureHandler' : 'LongPressGestureHandler';
      const { x, y, en, boy } = gorunumler.kutu(dugum);
      const yer = { x: en / 2, y: boy / 2, absoluteX: x + en / 2, absoluteY: y + boy / 2 };
      for (let d: Dugum | undefined = dugum; d; d = gorunumler.ust(d)) {
        for (const [handlerTag, { tur, ayarlar, etiket, uiMi }] of hepsi) {
          if (etiket !== d.etiket || tur !== beklenen || ayarlar.enabled === false) continue;
          if (tur === 'TapGestureHandler' && Number(ayarlar.numberOfTaps ?? 1) !== kacinci)
            continue;
          for (let i = 1; i < ASAMALAR.length; i++) {
            const yuk = {
              handlerTag,
              state: ASAMALAR[i],
              oldState: ASAMALAR[i - 1],
              numberOfPointers: 1,
              ...yer,
            };
            if (uiMi) animasyona(etiket, OLAY, yuk);
            else yay(OLAY, yuk);
          }
          return;
        }
      }
    },
  };
}
