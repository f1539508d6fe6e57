export type Dil = 'tr' | 'en' | 'az';

/** The key of the chosen language in the secure store; an empty value follows the phone. */
export const dilCerezParam = 'dil';
export const dilVarsayilan: Dil = 'tr';
export const dillerObj: Record<Dil, 1> = { tr: 1, en: 1, az: 1 };
export const dilListesi = Object.keys(dillerObj) as Dil[];
/** The query parameter that carries the language on every request. */
export const dilApiParam = 'hl';
export const dilSeoIsActive = true;
export const dilSsrDebug = false;

export const isDilSafe = (kod: unknown): kod is Dil =>
  typeof kod === 'string' && Object.hasOwn(dillerObj, kod);
