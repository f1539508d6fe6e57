/*
 * Keeps one value in a closure and tells listeners when it changes. A new value is normalised,
 * compared with the old one and stored, then announced at once or, inside `batch`, when the
 * outermost batch ends. After `destroy` the value can still be read, but no longer set or
 * followed.
 */
import { logSsr } from './log/logSsr';

export type StateBox<T> = {
  get: () => T;
  set: (deger: T) => void;
  update: (fn: (deger: T) => T) => void;
  subscribe: (dinleyici: (yeni: T, onceki: T) => void) => () => void;
  batch: <R>(fn: () => R) => R;
  destroy: () => void;
};

export type StateBoxSecenekleri<T> = {
  normalize?: (deger: T) => T;
  /**
   * By default a record changed in place is still the same one, so setting it again tells nobody.
   */
  equals?: (eski: T, yeni: T) => boolean;
  /** Logs what the box does. */
  debug?: boolean;
};

/** A value that code outside the view tree can read and follow. */
export function createStateBox<T>(
  ad: string,
  ilk: T,
  { normalize = (deger) => deger, equals = Object.is, debug = false }: StateBoxSecenekleri<T> = {},
): StateBox<T> {
  const log = logSsr(`StateBo2x:${ad}`, debug);
  let deger = normalize(ilk);
  let dinleyiciler: Set<(yeni: T, onceki: T) => void> | undefined;
  let derinlik = 0;
  let bekleyen: { yeni: T; onceki: T } | undefined;
  let bittiMi = false;

  function duyur(yeni: T, onceki: T) {
    // Goes through a copy: a listener that subscribes or leaves meanwhile changes only the next
    // round.
    for (const dinleyici of [...(dinleyiciler ?? [])]) {
      try {
        dinleyici(yeni, onceki);
      } catch (hata) {
        log('listener_error', hata);
      }
    }
  }

  function set(ham: T) {
    if (bittiMi) return;
    const yeni = normalize(ham);
    if (equals(deger, yeni)) return;
    const onceki = deger;
    deger = yeni;
    log('set', yeni, onceki);
    if (!dinleyiciler?.size) return;
    // The first old value is kept beside the newest one: 2 and then 3 set over 1 are announced
    // once, as 3 after 1.
    if (derinlik > 0) bekleyen = { yeni, onceki: bekleyen?.onceki ?? onceki };
    else duyur(yeni, onceki);
  }

  return {
    get: () => deger,
    set,
    update: (fn) => set(fn(deger)),
    subscribe: (dinleyici) => {
      if (bittiMi) return () => {};
      dinleyiciler ??= new Set();
      dinleyiciler.add(dinleyici);
      return () => dinleyiciler?.delete(dinleyici);
    },
    batch: (fn) => {
      derinlik++;
      try {
        return fn();
      } finally {
        derinlik--;
        if (derinlik === 0 && bekleyen) {
          const { yeni, onceki } = bekleyen;
          // Cleared before the announcement, or a listener that runs a batch of its own would send
          // it again.
          bekleyen = undefined;
          if (yeni !== undefined) duyur(yeni, onceki ?? deger);
        }
      }
    },
    destroy: () => {
      bittiMi = true;
      dinleyiciler = undefined;
    },
  };
}
