import type { GeriTusu } from './geriTusuTuru';
import { onizleme } from './onizleme';

// The Escape key stands for Android's back button.
let dinleyiciler: (() => boolean)[] = [];
let yedekGeri: (() => void) | undefined;

if (onizleme.os === 'android') {
  const basildiMi = (olay: KeyboardEvent) => {
    // While the phone asks something, the app does not hear the button.
    if (olay.key !== 'Escape' || document.querySelector('dialog[open]')) return;
    if (!dinleyiciler.some((basildi) => basildi())) yedekGeri?.();
  };
  // On the way down: text fields let no key come up.
  window.addEventListener('keydown', basildiMi, true);
}

export const geriTusu: GeriTusu = {
  dinle: (basildi) => {
    dinleyiciler = [basildi, ...dinleyiciler];
    return () => {
      dinleyiciler = dinleyiciler.filter((biri) => biri !== basildi);
    };
  },
  yedek: (geri) => {
    yedekGeri = geri;
    return () => {
      if (yedekGeri === geri) yedekGeri = undefined;
    };
  },
};
