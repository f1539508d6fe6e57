import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useTriger } from '../../../forms/useTriger';
import type { HikayeBolum } from '../../../records/hikaye';
import { useYukseklikHam } from '../../../style/useWindowSizes';
import type { Olcu } from '../../../ui/Kap';
import type { ScrollRaporu } from '../../../ui/Scroll';
import { useHikayeBolumOkumaEkle } from './useHikayeBolumOkumaEkle';

const DURUNCA = 1000;
const KISA_PAYI = 80;

/** How far a chapter has been read, in percent. It changes with every frame of a scroll, so it is never state: nothing is drawn again. */
export function useOkumaIlerlemesi(bolum?: Partial<HikayeBolum>) {
  const pencere = useYukseklikHam();
  const okumaEkle = useHikayeBolumOkumaEkle();
  const [durunca] = useTriger(DURUNCA);
  const [cubuk] = useState(() => new Animated.Value(0));
  const yuzdelik = useRef(0);
  const metinBoyu = useRef(0);

  const bildir = useNonReactiveCallback(() => {
    const okunan = yuzdelik.current;
    durunca(() => {
      if (bolum?.id) okumaEkle({ item: { id: bolum.id }, yuzdelik: okunan });
    });
  });
  const degistir = (yeni: number) => {
    if (yeni === yuzdelik.current) return;
    yuzdelik.current = yeni;
    cubuk.setValue(yeni);
    bildir();
  };
  // A text that hardly scrolls has been read once it is open.
  const kisaMi = () => metinBoyu.current > 0 && metinBoyu.current - pencere < KISA_PAYI;

  const metinOlculdu = useNonReactiveCallback(({ height }: Olcu) => {
    metinBoyu.current = height;
    if (kisaMi()) degistir(100);
  });
  const kaydi = useNonReactiveCallback(
    ({ scrollTop, scrollHeight, offsetHeight }: ScrollRaporu) => {
      const yol = scrollHeight - offsetHeight;
      if (kisaMi()) degistir(100);
      else if (yol > 0) degistir(Math.max(0, (scrollTop / yol) * 100));
    },
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: each chapter that arrives is told
  useEffect(() => bildir(), [bildir, bolum]);

  return { cubuk, metinOlculdu, kaydi };
}
