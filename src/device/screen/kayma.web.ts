import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { Kayma } from './kaymaTuru';

type Dugum = { __attach: () => void; __detach: () => void };

/** Writes to the page's own element: through React, each scrolled frame would walk the whole app. */
export const useKayma: Kayma = (deger, yukseklik) => {
  const ref = useRef<View>(null);
  useEffect(() => {
    const oge = ref.current as unknown as HTMLElement | null;
    if (!oge || !yukseklik) return;
    const kaydir = (kayan: number) => {
      const yer = Math.min(Math.max(kayan, 0), yukseklik);
      oge.style.transform = `translateY(${-yer}px)`;
      oge.style.opacity = String(1 - Math.min((1.5 * yer) / yukseklik, 1));
    };
    // A value that no view draws is told nothing until it is joined to those that it comes from.
    const dugum = deger as unknown as Dugum;
    dugum.__attach();
    const dinleyici = deger.addListener(({ value }) => kaydir(value));
    return () => {
      deger.removeListener(dinleyici);
      dugum.__detach();
      kaydir(0);
    };
  }, [deger, yukseklik]);
  return { ref };
};
