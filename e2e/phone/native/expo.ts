/*
 * Builds the object that Expo's packages use as their native side, from definitions read out of
 * the installed packages and answers written by hand. `expo` gives each defined module a getter,
 * and the first read calls `modulYap`, which lays down functions without answers, then classes,
 * then the answers over both. `hata` hears of a function that is called without an answer.
 */
import { expoCevaplari, nesneCevaplari } from './expoCevaplari';
import { type ExpoTanimi, expoTanimlari } from './expoTanimlari';
import type { Motor, Nesne } from './Motor';

type Parcalar = Parameters<typeof expoCevaplari>[0] & { hata: (mesaj: string) => void };
type Siniflar = Record<
  'EventEmitter' | 'NativeModule' | 'SharedObject' | 'SharedRef',
  new () => Nesne
>;

/** The native part under Expo's packages. */
export function expo(motor: Motor, siniflar: Siniflar, { hata, ...parcalar }: Parcalar): Nesne {
  const tanimlar = expoTanimlari(parcalar.os);
  const cevaplar = expoCevaplari(parcalar);

  function modulYap(ad: string, { paket, islevler, siniflar: adlar }: ExpoTanimi) {
    const modul = new siniflar.NativeModule();
    modul.__expo_module_name__ = ad;
    for (const { ad: islev, sozMu } of islevler) {
      const cevapsiz = () => {
        hata(
          `${ad}.${islev} of ${paket} has no answer on the played phone. Give it one in e2e/phone/native/expoCevaplari.ts.`,
        );
      };
      // The complaint comes when the function is called, not when the module is made. The caller
      // still gets undefined, or a promise of it.
      modul[islev] = motor.ver(sozMu ? async () => cevapsiz() : cevapsiz);
    }
    for (const sinif of adlar) {
      // An object that the phone holds for the app, such as a player: it takes all, and says what `nesneCevaplari` has.
      const Sinif = motor.calistir('(Ust) => class extends Ust {}') as (ust: unknown) => {
        prototype: Nesne;
      };
      // A new class for each name, so functions put on its prototype do not reach `SharedRef` or
      // the other classes.
      const Paylasilan = Sinif(siniflar.SharedRef);
      for (const { ad: islev, sozMu } of islevler) {
        Paylasilan.prototype[islev] = motor.ver(sozMu ? async () => {} : () => {});
      }
      Object.assign(Paylasilan.prototype, motor.ver(nesneCevaplari[sinif] ?? {}));
      modul[sinif] = Paylasilan;
    }
    // Has to come last: an answer replaces the complaining function of the same name.
    for (const [alan, deger] of Object.entries(cevaplar[ad] ?? {})) {
      // A class stays, and gets functions of its own.
      if (adlar.includes(alan)) Object.assign(modul[alan] as object, motor.ver(deger));
      else modul[alan] = motor.ver(deger);
    }
    return modul;
  }

  const moduller = motor.ver({}) as Nesne;
  for (const [ad, tanim] of tanimlar) {
    let modul: Nesne | undefined;
    Object.defineProperty(moduller, ad, {
      enumerable: true,
      get: () => {
        // Made once and kept, so state that the app puts on a module is there at the next read.
        modul ??= modulYap(ad, tanim);
        return modul;
      },
    });
  }
  // The event `onLoad` is listed as `topLoad` with `onLoad` as its registration name. An unknown
  // view gives null.
  const getViewConfig = (ad: string) => {
    const tanim = tanimlar.get(ad);
    if (!tanim) return null;
    return {
      validAttributes: Object.fromEntries(tanim.ozellikler.map((ozellik) => [ozellik, true])),
      directEventTypes: Object.fromEntries(
        tanim.olaylar.map((olay) => [`top${olay.replace(/^on/, '')}`, { registrationName: olay }]),
      ),
    };
  };
  const ver = { installOnUIRuntime: () => {}, uuidv4: () => crypto.randomUUID(), getViewConfig };
  return Object.assign(motor.ver(ver) as Nesne, siniflar, { modules: moduller });
}
