import { useEffect, useRef } from 'react';
import { derlemeBilgileri } from '../config/derlemeBilgileri';

function useDetectDepencies(log: (...degerler: unknown[]) => void, degerler: unknown[]) {
  const onceki = useRef(degerler);
  useEffect(() => {
    if (!derlemeBilgileri.beta) return;
    degerler.forEach((depency, index) => {
      if (!Object.is(onceki.current[index], depency)) log('detectDepencie2s', { depency, index });
    });
    onceki.current = degerler;
  });
}

/** Says which of the listed values made a view draw again; in beta builds only. */
export { useDetectDepencies as detectDepencies };
