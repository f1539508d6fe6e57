type Degisim = { index: number | null; isViewable: boolean };

const UZAKLIK = 2;

/**
 * Which rows of a list can be seen. Each row follows its own mark, so that scrolling redraws only the rows that enter
 * or leave the screen.
 */
export function gorunurlukYap() {
  const gorunenler = new Set<number>();
  const dinleyiciler = new Set<() => void>();
  let etkin = true;
  const duyur = () => {
    for (const dinleyici of dinleyiciler) dinleyici();
  };
  const yakinMi = (sira: number) => {
    for (let i = sira - UZAKLIK; i <= sira + UZAKLIK; i++) if (gorunenler.has(i)) return true;
    return false;
  };
  return {
    dinle: (dinleyici: () => void) => {
      dinleyiciler.add(dinleyici);
      return () => {
        dinleyiciler.delete(dinleyici);
      };
    },
    /** 2: on screen, 1: near it, 0: neither. */
    durum: (sira: number) => {
      if (!etkin) return 0;
      if (gorunenler.has(sira)) return 2;
      return yakinMi(sira) ? 1 : 0;
    },
    isle: (degisimler: Degisim[]) => {
      // A row may be reported twice in one batch; what is seen counts.
      for (const { index, isViewable } of degisimler) {
        if (index !== null && !isViewable) gorunenler.delete(index);
      }
      for (const { index, isViewable } of degisimler) {
        if (index !== null && isViewable) gorunenler.add(index);
      }
      duyur();
    },
    /** Off while the screen or the app is in the background. */
    etkinYap: (yeni: boolean) => {
      if (yeni === etkin) return;
      etkin = yeni;
      duyur();
    },
  };
}
export type Gorunurluk = ReturnType<typeof gorunurlukYap>;
