// Runs inside a played engine, before anything else: makes what must be of the engine's own kind.
(() => {
  const GercekDate = Date;
  // The real time at the start; `now` adds the phone's own milliseconds to it, so 1500 on that
  // clock is 1.5 seconds later.
  const baslangic = GercekDate.now();
  // Clock and timers go together: the phone's time passes by itself, far faster than this machine's.
  globalThis.Date = class extends GercekDate {
    constructor(...girdiler) {
      // Given dates stay as they are; only `new Date()` without arguments follows the phone's
      // clock.
      if (girdiler.length) super(...girdiler);
      else super(globalThis.Date.now());
    }
    static now() {
      return baslangic + Math.round(globalThis.__simdi());
    }
  };

  // What Expo's modules are made from.
  class EventEmitter {
    #dinleyenler = new Map();
    addListener(olay, dinleyen) {
      const olayinki = this.#dinleyenler.get(olay) ?? new Set();
      // `add` returns the set itself, which is stored again. Adding the same listener twice keeps
      // it once, and one `remove` takes it away.
      this.#dinleyenler.set(olay, olayinki.add(dinleyen));
      return { remove: () => olayinki.delete(dinleyen) };
    }
    removeListener(olay, dinleyen) {
      this.#dinleyenler.get(olay)?.delete(dinleyen);
    }
    removeAllListeners(olay) {
      this.#dinleyenler.delete(olay);
    }
    emit(olay, ...girdiler) {
      for (const dinleyen of this.#dinleyenler.get(olay) ?? []) dinleyen(...girdiler);
    }
    listenerCount(olay) {
      return this.#dinleyenler.get(olay)?.size ?? 0;
    }
    startObserving() {}
    stopObserving() {}
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}

  const hata = (mesaj, kod) =>
    Object.assign(new Error(mesaj), kod === undefined ? {} : { code: kod });
  return {
    al: (ad) => globalThis[ad],
    nesne: () => ({}),
    dizi: () => [],
    siniflar: { EventEmitter, NativeModule, SharedObject, SharedRef },
    hata,
    // An ordinary function, not an arrow, so that the `this` of the caller reaches `dis`.
    islev: (dis, ver) =>
      function (...girdiler) {
        let sonuc;
        try {
          sonuc = dis.apply(this, girdiler);
        } catch (atilan) {
          // `Error` here is the engine's own. An error from outside fails the test and is made
          // anew from its message, so that `instanceof Error` holds for the app.
          throw atilan instanceof Error ? atilan : hata(String(atilan?.message ?? atilan));
        }
        return ver(sonuc);
      },
    soz: (dis, ver) =>
      new Promise((oldu, olmadi) => {
        // The reason of a failure goes through `ver` as well, just like a result.
        dis.then(
          (deger) => oldu(ver(deger)),
          (atilan) => olmadi(ver(atilan)),
        );
      }),
  };
})();
