import type { GeriTusu } from './geriTusuTuru';
import { onizleme } from './onizleme';

// The Escape key stands for Android's back button.
let dinleyiciler: (() => boolean)[] = [];
let yedekGeri: (() => void) | undefined;

if (onizleme.os === 'android') {
  window.addEventListener('keydown', (olay) => {
    if (olay.key !== 'Escape') return;
    if (!dinleyiciler.some((basildi) => basildi())) yedekGeri?.();
  });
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
