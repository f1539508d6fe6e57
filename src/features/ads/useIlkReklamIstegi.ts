import { useEffect } from 'react';
import { useGetIlkDisReklamIstek, useSetDisReklamIlkIstek } from '../../state/reklamDurumu';

/** The first banner that wants an ad has the network started. */
export function useIlkReklamIstegi(istiyor: boolean) {
  const istendiMi = useGetIlkDisReklamIstek();
  const setIstendi = useSetDisReklamIlkIstek();
  useEffect(() => {
    if (istiyor && !istendiMi) setIstendi(true);
  }, [istiyor, istendiMi, setIstendi]);
}
