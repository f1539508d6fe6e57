import type { Dugum } from './Dugum';
import { EKRAN } from './ekran';
import type { Gorunumler } from './Gorunumler';
import type { Nesne } from './Motor';
import type { Saat } from './Saat';

const BOY = 336;
const ALT_KENAR = 34;
const BASLAMA = 60;
const SURE = 250;

type Parcalar = {
  os: string;
  saat: Saat;
  gorunumler: Gorunumler;
  olay: (dugum: Dugum, ad: string, yuk: Nesne) => void;
  yay: (ad: string, veri: unknown) => void;
};

/** The keyboard on the screen. It rises for the field that is written in, as on phones without the app's doing. */
export function klavye({ os, saat, gorunumler, olay, yay }: Parcalar) {
  let odak: Dugum | undefined;
  let asamalar: number[] = [];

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
    const durum = (progress: number) => ({
      height: BOY * progress,
      duration: SURE,
      progress,
      target,
    });
    const bildir = (ad: string, yuk: Nesne) => {
      // Every modal screen has its own, and all hear of it.
      const dinleyenler = gorunumler.hepsi.filter(({ tur }) => tur === 'KeyboardControllerView');
      for (const dinleyen of dinleyenler) olay(dinleyen, ad, yuk);
    };
    const ad = acikMi ? 'Show' : 'Hide';
    const son = acikMi ? 1 : 0;

    function basla() {
      if (os === 'ios') yay(`keyboardWill${ad}`, veri);
      yay(`KeyboardController::keyboardWill${ad}`, durum(son));
      const { x: absoluteX, y: absoluteY, ...boyut } = gorunumler.yeri(target);
      const layout = { x: absoluteX, y: absoluteY, absoluteX, absoluteY, ...boyut };
      let kayan = odak;
      while (kayan && !/ScrollView$/.test(kayan.tur)) kayan = gorunumler.ust(kayan);
      const parentScrollViewTarget = kayan?.etiket ?? -1;
      bildir('topFocusedInputLayoutChanged', { target, parentScrollViewTarget, layout });
      bildir('topKeyboardMoveStart', durum(son));
    }
    function bitir() {
      bildir('topKeyboardMove', durum(son));
      bildir('topKeyboardMoveEnd', durum(son));
      yay(`keyboardDid${ad}`, veri);
      yay(`KeyboardController::keyboardDid${ad}`, durum(son));
    }
    asamalar.forEach(saat.iptal);
    asamalar = [
      saat.kur(basla, BASLAMA),
      saat.kur(() => bildir('topKeyboardMove', durum(0.5)), BASLAMA + SURE / 2),
      saat.kur(bitir, BASLAMA + SURE),
    ];
  }

  function birak() {
    const onceki = odak;
    odak = undefined;
    if (onceki) olay(onceki, 'topBlur', { target: onceki.etiket });
    return !!onceki;
  }
  const kapat = () => {
    if (birak()) hareket(false, -1);
  };

  return {
    /** How far down the app is to be seen. */
    ustu: () => EKRAN.boy - (odak ? BOY : 0),
    odaklan: (dugum: Dugum) => {
      if (odak?.etiket === dugum.etiket) return;
      birak();
      odak = dugum;
      olay(dugum, 'topFocus', { target: dugum.etiket });
      hareket(true, dugum.etiket);
    },
    birak: kapat,
    /** A field that has gone, or lies under another page, lets the keyboard go. */
    bak: () => {
      if (!odak) return;
      const { etiket } = odak;
      const alan = gorunumler.hepsi.find((dugum) => dugum.etiket === etiket);
      if (!alan || !gorunumler.gorunurMu(alan)) kapat();
    },
  };
}
