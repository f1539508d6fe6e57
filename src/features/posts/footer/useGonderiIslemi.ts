import { useEffect } from 'react';
import type { GonderiIslemleri, GonderiIslemRef } from '../card/GonderiIslemRef';

/** Lets the post's other parts do what a button does, for as long as the post has that button. */
export function useGonderiIslemi(gonderiIslemRef: GonderiIslemRef, islemler: GonderiIslemleri) {
  useEffect(() => {
    gonderiIslemRef.current = { ...gonderiIslemRef.current, ...islemler };
    return () => {
      const kalan = Object.entries(gonderiIslemRef.current ?? {});
      gonderiIslemRef.current = Object.fromEntries(kalan.filter(([ad]) => !(ad in islemler)));
    };
  }, [gonderiIslemRef, islemler]);
}
