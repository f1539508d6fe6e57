/*
 * Plays the native side of react-native-worklets, which carries values from one JavaScript engine
 * to another. An engine hands a value over through islevler, which wraps it in an Aktarilan and
 * gives back a ref, a mere mark; refler knows what stands behind it. When an engine wants the
 * value, ver builds it there out of that engine's own objects. The parts of an object or a list
 * are refs themselves, so they have to be handed over before the whole.
 */
import type { Motor, Nesne } from './Motor';

type Islev = (...girdiler: unknown[]) => unknown;
type Ref = object;

/** A value on its way between engines: makes it anew in the one that wants it. */
export abstract class Aktarilan {
  abstract ver(hedef: Motor): unknown;
}

/**
 * Runs yap at each call, so an object read twice arrives as two separate copies.
 */
class Hazir extends Aktarilan {
  constructor(private readonly yap: (hedef: Motor) => unknown) {
    super();
  }
  ver = (hedef: Motor) => this.yap(hedef);
}

/** Stays the same object in an engine once it has got there. */
class Kalici extends Aktarilan {
  private readonly verilenler = new Map<Motor, unknown>();
  constructor(private readonly yap: (hedef: Motor) => unknown) {
    super();
  }
  ver(hedef: Motor) {
    // Asks with has and not by the value, so that a result of undefined is also made only once.
    if (!this.verilenler.has(hedef)) this.verilenler.set(hedef, this.yap(hedef));
    return this.verilenler.get(hedef);
  }
}

/** One value that all engines read and write. */
export class OrtakDeger extends Aktarilan {
  /**
   * Replaced as a whole by synchronizableSetBlocking, so the next reading in whichever engine
   * builds the new value.
   */
  constructor(
    public deger: Aktarilan,
    private readonly aktarim: Aktarim,
  ) {
    super();
  }
  /**
   * Gives the engine a handle around a new ref to this same object, not the value itself. That is
   * why a change made through one handle is seen through the others.
   */
  ver = (hedef: Motor) => cagir(hedef, '__synchronizableUnpacker', this.aktarim.sar(hedef, this));
}

/** A function of one engine. Another gets something in its place that only points to it. */
export class UzakIslev extends Aktarilan {
  constructor(
    readonly islev: Islev,
    readonly sahibi: Motor,
    private readonly ad: unknown,
    private readonly aktarim: Aktarim,
  ) {
    super();
  }
  ver(hedef: Motor) {
    if (hedef === this.sahibi) return this.islev;
    const yerine = cagir(hedef, '__remoteFunctionUnpacker', this.ad) as Ref;
    this.aktarim.ekle(yerine, this);
    return yerine;
  }
}

/**
 * The function is looked up by name at the moment of the call, so the engine must have defined it
 * by then.
 */
export const cagir = (motor: Motor, ad: string, ...girdiler: unknown[]) =>
  (motor.al(ad) as Islev)(...girdiler);

/** How values travel between the app's engine and the one of its animations. */
export class Aktarim {
  /**
   * Weak, so that this map alone does not keep a ref or its value in memory.
   */
  private readonly refler = new WeakMap<Ref, Aktarilan>();

  /** `kopyaAl` carries over what only the phone knows of an object, such as which view it is. */
  constructor(private readonly kopyaAl: (kaynak: unknown, kopya: object) => void) {}

  ekle = (ref: Ref, aktarilan: Aktarilan) => this.refler.set(ref, aktarilan);

  sar(motor: Motor, aktarilan: Aktarilan): Ref {
    const ref = motor.ver({ __serializableRef: true }) as Ref;
    this.ekle(ref, aktarilan);
    return ref;
  }

  coz(ref: unknown): Aktarilan {
    // An argument left out stands for the value undefined. Anything else that was not registered,
    // null included, is an error.
    if (ref === undefined) return new Hazir(() => undefined);
    const aktarilan = this.refler.get(ref as Ref);
    if (!aktarilan) throw new Error('[Worklets] Value must be a Serializable.');
    return aktarilan;
  }

  private nesne(alanlar: Nesne, kaynak?: unknown) {
    // Resolved now and not when the copy is made: an unknown part fails at once, and later changes
    // to alanlar have no effect.
    const cozulen = Object.entries(alanlar).map(([ad, ref]) => [ad, this.coz(ref)] as const);
    return (hedef: Motor) => {
      const kopya = hedef.ver({}) as Nesne;
      for (const [ad, deger] of cozulen) kopya[ad] = deger.ver(hedef);
      this.kopyaAl(kaynak, kopya);
      return kopya;
    };
  }

  private dizi(refler: unknown[]) {
    // Array.from also visits the holes of a list, which map would skip. A hole becomes undefined,
    // and the entries after it keep their places.
    const cozulen = Array.from(refler, (ref) => this.coz(ref));
    return (hedef: Motor) => {
      const dizi = hedef.ver([]) as unknown[];
      for (const deger of cozulen) dizi.push(deger.ver(hedef));
      return dizi;
    };
  }

  /** The functions by which an engine hands its values over. */
  islevler(motor: Motor) {
    const sar = (aktarilan: Aktarilan) => this.sar(motor, aktarilan);
    // Passes the value on as it is, without a copy, which is enough for strings, numbers and the
    // like.
    const ayni = (deger?: unknown) => sar(new Hazir(() => deger));
    // Takes the class from the receiving engine, as each engine has its own RegExp and Error and
    // instanceof would fail with a foreign one.
    const yeni = (ad: string, ...girdiler: unknown[]) =>
      sar(new Kalici((hedef) => Reflect.construct(hedef.al(ad) as never, girdiler.map(hedef.ver))));
    // Chooses between one lasting object for each engine and a fresh copy at each reading.
    const kur = (yap: (hedef: Motor) => unknown, kalsinMi: unknown) =>
      sar(kalsinMi ? new Kalici(yap) : new Hazir(yap));
    // Copies the fields first and then lets the receiving engine's own unpacker make the finished
    // thing of them, told by tur which kind it is. This happens once for each engine.
    const calisan = (alanlar: Nesne, tur: string) => {
      const yap = this.nesne(alanlar);
      return sar(new Kalici((hedef) => cagir(hedef, '__valueUnpacker', yap(hedef), tur)));
    };
    const islev = (fun: Islev, ad: unknown) => sar(new UzakIslev(fun, motor, ad, this));
    const nesne = (alanlar: Nesne, kalsinMi?: unknown, kaynak?: unknown) =>
      kur(this.nesne(alanlar, kaynak), kalsinMi);
    const dizi = (refler: unknown[], kalsinMi?: unknown) => kur(this.dizi(refler), kalsinMi);
    const worklet = (alanlar: Nesne) => calisan(alanlar, 'Worklet');
    const ilkDeger = (alanlar: Nesne) => calisan(alanlar, 'Handle');
    return {
      createSerializableUndefined: () => ayni(),
      createSerializableNull: () => ayni(null),
      createSerializableBoolean: ayni,
      createSerializableNumber: ayni,
      createSerializableString: ayni,
      createSerializableBigInt: ayni,
      createSerializableHostObject: ayni,
      createSerializableObject: nesne,
      createSerializableArray: dizi,
      createSerializableWorklet: worklet,
      createSerializableInitializer: ilkDeger,
      createSerializableNonWorkletFunction: islev,
      createSerializableRegExp: (desen: string, bayraklar: string) =>
        yeni('RegExp', desen, bayraklar),
      // Only the message travels, so an error of another class arrives as a plain Error.
      createSerializableError: (_ad: string, mesaj: string) => yeni('Error', mesaj),
      createSerializableMap: (anahtarlar: unknown[], degerler: unknown[]) => {
        // Keys and values come as two lists in the same order: the keys a, b and the values 1, 2
        // become a → 1 and b → 2.
        const [a, d] = [this.dizi(anahtarlar), this.dizi(degerler)];
        return sar(
          new Kalici((hedef) => {
            const map = Reflect.construct(hedef.al('Map') as never, []) as Map<unknown, unknown>;
            const yeniler = d(hedef);
            for (const [i, anahtar] of a(hedef).entries()) map.set(anahtar, yeniler[i]);
            return map;
          }),
        );
      },
      createSerializableSet: (refler: unknown[]) => {
        const yap = this.dizi(refler);
        return sar(
          new Kalici((hedef) => Reflect.construct(hedef.al('Set') as never, [yap(hedef)])),
        );
      },
      createSerializableLEGACY: (deger: unknown, kaynak: unknown) => {
        // Functions leave here too, since their typeof is not object. The marks of worklets and
        // handles are looked for next, because such an object would otherwise pass for a plain one
        // and never be unpacked.
        if (typeof deger !== 'object' || deger === null) return ayni(deger);
        const alanlar = deger as Nesne;
        if (alanlar.__workletHash !== undefined) return worklet(alanlar);
        if (alanlar.__init !== undefined) return ilkDeger(alanlar);
        return Array.isArray(deger) ? dizi(deger) : nesne(alanlar, false, kaynak);
      },
      createSynchronizable: (ref: unknown) => sar(new OrtakDeger(this.coz(ref), this)),
      // Both ways of reading give the same, as a new value counts at once and no older one is
      // kept.
      synchronizableGetDirty: (ref: unknown) => (this.coz(ref) as OrtakDeger).deger.ver(motor),
      synchronizableGetBlocking: (ref: unknown) => (this.coz(ref) as OrtakDeger).deger.ver(motor),
      synchronizableSetBlocking: (ref: unknown, yeniDeger: unknown) => {
        // The new value is a ref as well. If it is unknown, coz throws before anything is stored,
        // and the old value stays.
        (this.coz(ref) as OrtakDeger).deger = this.coz(yeniDeger);
      },
      synchronizableLock: () => {},
      synchronizableUnlock: () => {},
      createShareable: (
        _sahibi: number,
        ilk: unknown,
        _hemen: unknown,
        sahipte: unknown,
        konukta: unknown,
      ) => {
        const [deger, susle, konukSusle] = [ilk, sahipte, konukta].map((ref) => this.coz(ref));
        // The engine of kind 2 is the host and unpacks the starting value; another engine becomes
        // a guest that gets a ref back to paylasilan. Being Kalici, it is made once for each
        // engine, so the ref leads the host to the object it already has.
        const paylasilan: Aktarilan = new Kalici((hedef) =>
          hedef.al('__RUNTIME_KIND') === 2
            ? cagir(hedef, '__shareableHostUnpacker', deger?.ver(hedef), susle?.ver(hedef))
            : cagir(
                hedef,
                '__shareableGuestUnpacker',
                2,
                this.sar(hedef, paylasilan),
                konukSusle?.ver(hedef),
              ),
        );
        return sar(paylasilan);
      },
    };
  }
}
