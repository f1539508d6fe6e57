import type { Dugum } from './Dugum';
import { EKRAN, type Gorunumler } from './Gorunumler';
import type { Nesne } from './Motor';

const BOY = 336;
const ALT_KENAR = 34;
const SURE = 250;

type Parcalar = {
  os: string;
  gorunumler: Gorunumler;
  olay: (dugum: Dugum, ad: string, yuk: Nesne) => void;
  yay: (ad: string, veri: unknown) => void;
};

/** The keyboard on the screen. It rises for the field that is written in, as on phones without the app's doing. */
export function klavye({ os, gorunumler, olay, yay }: Parcalar) {
  let odak: Dugum | undefined;

  function hareket(acikMi: boolean, target: number) {
    const ust = EKRAN.boy - (acikMi ? BOY : 0);
    // To React Native, Android leaves the bar with the three buttons out of the keyboard's height.
    const height = acikMi ? BOY - (os === 'android' ? ALT_KENAR : 0) : 0;
    const olcu = { screenX: 0, screenY: ust, width: EKRAN.en, height };
    const veri = {
      easing: 'keyboard',
      duration: os === 'ios' ? SURE : 0,
      startCoordinates: olcu,
      endCoordinates: olcu,
    };
    const durum = { height: EKRAN.boy - ust, duration: SURE, progress: acikMi ? 1 : 0, target };
    const ad = acikMi ? 'Show' : 'Hide';
    for (const asama of ['Will', 'Did']) {
      if (os === 'ios' || asama === 'Did') yay(`keyboard${asama}${ad}`, veri);
      yay(`KeyboardController::keyboard${asama}${ad}`, durum);
    }
    const dinleyen = gorunumler.hepsi.find(({ tur }) => tur === 'KeyboardControllerView');
    if (!dinleyen) return;
    const { x: absoluteX, y: absoluteY, ...boyut } = gorunumler.yeri(target);
    const layout = { x: absoluteX, y: absoluteY, absoluteX, absoluteY, ...boyut };
    olay(dinleyen, 'topFocusedInputLayoutChanged', { target, parentScrollViewTarget: -1, layout });
    for (const asama of ['MoveStart', 'Move', 'MoveEnd'])
      olay(dinleyen, `topKeyboard${asama}`, durum);
  }

  function birak() {
    const onceki = odak;
    odak = undefined;
    if (onceki) olay(onceki, 'topBlur', { target: onceki.etiket });
    return !!onceki;
  }

  return {
    /** How far down the app is to be seen. */
    ustu: () => EKRAN.boy - (odak ? BOY : 0),
    odaklan: (dugum: Dugum) => {
      if (odak?.etiket === dugum.etiket) return;
      const acikMi = birak();
      odak = dugum;
      olay(dugum, 'topFocus', { target: dugum.etiket });
      if (!acikMi) hareket(true, dugum.etiket);
    },
    birak: () => {
      if (birak()) hareket(false, -1);
    },
  };
}
