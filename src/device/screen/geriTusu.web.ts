import { onizleme } from '../../base/platform/onizleme';
import type { GeriTusu } from './geriTusuTuru';

// Android's back button is drawn below the preview; the Escape key does the same.
let dinleyiciler: (() => boolean)[] = [];
let yedekGeri: (() => void) | undefined;

if (onizleme.os === 'android') {
  const basildi = () => {
    // While the phone asks something, or a window lies over all, the app does not hear the button.
    if (document.querySelector('dialog[open], [role="dialog"]')) return;
    if (!dinleyiciler.some((dinleyici) => dinleyici())) yedekGeri?.();
  };
  // On the way down: text fields let no key come up.
  window.addEventListener('keydown', ({ key }) => key === 'Escape' && basildi(), true);
  window.addEventListener('message', ({ source, data }) => {
    if (source !== window.parent || !data?.geri) return;
    basildi();
    // Such a window closes as the key comes up.
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  });
}

export const geriTusu: GeriTusu = {
  dinle: (basildi) => {
    // Copies of a view hand over one function: the first to close must not take it from the others.
    const dinleyici = () => basildi();
    dinleyiciler = [dinleyici, ...dinleyiciler];
    return () => {
      dinleyiciler = dinleyiciler.filter((biri) => biri !== dinleyici);
    };
  },
  yedek: (geri) => {
    yedekGeri = geri;
    return () => {
      if (yedekGeri === geri) yedekGeri = undefined;
    };
  },
};
