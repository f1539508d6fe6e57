import { sessionManager } from './sessionManager';

/**
 * Makes the hook that hands out `islem`. What views got before a login or a logout does nothing after it: a late reply
 * tells of another member.
 */
export function oturumaBagli<A extends unknown[]>(islem: (...degerler: A) => void) {
  const { getOturumSirasi } = sessionManager;
  const bagla =
    (sira: number) =>
    (...degerler: A) => {
      if (getOturumSirasi() === sira) islem(...degerler);
    };
  let son = { sira: getOturumSirasi(), calistir: bagla(getOturumSirasi()) };
  return () => {
    const sira = getOturumSirasi();
    if (son.sira !== sira) son = { sira, calistir: bagla(sira) };
    return son.calistir;
  };
}
