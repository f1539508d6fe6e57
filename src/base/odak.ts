import type { RefObject } from 'react';
import { TextInput } from 'react-native';
import { consoleLog } from './log/consoleLog';
import { plSec } from './plSec';

type Odaklanir = {
  /** True for what opens a sheet: whoever has chosen by then must not meet it again. */
  focus?: () => unknown;
  blur?: () => void;
};
type Ref = RefObject<unknown> | null | undefined;

const VARSAYILAN_GECIKME = plSec({ native: 400, web: 10 }) ?? 400;

const odakla = (ref: Ref) => (ref?.current as Odaklanir | null | undefined)?.focus?.();

const odaktakiAlan = () => {
  const { currentlyFocusedInput, currentlyFocusedField } = TextInput.State;
  // The browser's stand-in has only the older name.
  return (currentlyFocusedInput ?? currentlyFocusedField).call(TextInput.State);
};

let ikinciOdak: ReturnType<typeof setTimeout> | undefined;
/** The reader has turned to something else. */
export const odagaDonme = () => clearTimeout(ikinciOdak);

/** Focuses at once, and again when the screen has settled, unless the reader has gone on by then. */
export function focusHooksInput(ref: Ref, gecikme = VARSAYILAN_GECIKME) {
  if (odakla(ref) === true) return;
  const ilk = odaktakiAlan();
  odagaDonme();
  ikinciOdak = setTimeout(() => {
    const simdiki = odaktakiAlan();
    if (!simdiki || simdiki === ilk) odakla(ref);
  }, gecikme);
}

export function blurHooksInput(ref: Ref) {
  consoleLog('blurHooksInpu2t', 'ref kapatıldı');
  (ref?.current as Odaklanir | null | undefined)?.blur?.();
}

/** Only the web site focuses fields in menus. */
export const focusHooksInputInMenu = (_ref: Ref) => {};

/** Makes sure that a handle holds an object to write members into. */
export function refiObjYap<T extends object>(
  ref: RefObject<T | null> | null | undefined,
): ref is RefObject<T> {
  if (!ref) return false;
  if (!ref.current || typeof ref.current !== 'object') ref.current = {} as T;
  return true;
}
