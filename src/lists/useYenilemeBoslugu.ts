import { useEffect, useState } from 'react';
import { platformBilgileri } from '../base/config/platformBilgileri';

const ADIM = 100;

/** Where the refresh spinner hangs. iOS takes a new place only when it moves twice. */
export function useYenilemeBoslugu(offsetTop?: number, yenileniyorOffsetTop?: number) {
  const hedef = offsetTop ?? yenileniyorOffsetTop ?? 0;
  const [bosluk, setBosluk] = useState(hedef);
  useEffect(() => {
    if (!platformBilgileri.iosP) return;
    const ilk = setTimeout(() => setBosluk(hedef + 10), ADIM);
    const son = setTimeout(() => setBosluk(hedef), 2 * ADIM);
    return () => {
      clearTimeout(ilk);
      clearTimeout(son);
    };
  }, [hedef]);
  return bosluk;
}
