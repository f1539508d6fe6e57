import { oturumSorucusu } from './useOturumSuruyorMu';

/** Makes the hook that hands out what `yap` makes for each sign-in. */
export function oturumBasina<T>(yap: (suruyorMu: () => boolean) => T) {
  const yeni = () => {
    const suruyorMu = oturumSorucusu();
    return { suruyorMu, deger: yap(suruyorMu) };
  };
  let son = yeni();
  return () => {
    if (!son.suruyorMu()) son = yeni();
    return son.deger;
  };
}

/**
 * Makes the hook that hands out `islem`. What views got before a login or a logout does nothing after it: a late reply
 * tells of another member.
 */
export const oturumaBagli = <A extends unknown[]>(islem: (...degerler: A) => void) =>
  oturumBasina((suruyorMu) => (...degerler: A) => {
    if (suruyorMu()) islem(...degerler);
  });
