/*
 * Shows the button for new posts and turns three signals into a refresh of the list: a press on
 * it, a return of focus, and a `reset` parameter. Each goes through listIslemRef, which is empty
 * until the list has filled it. Only the button's press keeps trying until then.
 */
import { useEffect, useRef } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import type { ListIslemRef } from '../../../lists/listeTurleri';
import { useReFocus } from '../../../lists/useReFocus';
import { ScrollButton } from '../../../ui/page/ScrollButton';
import { useAkisYeniVarMi } from '../useAkisYeniVarMi';

const YENIDEN = 250;

type Props = { listIslemRef: ListIslemRef; goster: boolean; buttonTop?: number };

/** The button that brings new posts. */
export function AkisSayilar({ listIslemRef, goster, buttonTop }: Props) {
  const { yeniGonderiler } = useCeviri('ortak');
  const [yeniVarMi, setYeniVarMi] = useAkisYeniVarMi();
  const reset = useGetNavParam()('reset');
  const bekleyen = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A retry may still be pending on unmount, and without this it would go on rescheduling itself.
  useEffect(() => () => clearTimeout(bekleyen.current), []);

  // Clearing the timer first keeps at most one retry alive, however often the button is pressed.
  // Until the list offers its method, this runs again every 250 ms.
  const getir = useNonReactiveCallback(() => {
    clearTimeout(bekleyen.current);
    setYeniVarMi(false);
    const usteCikVeYenile = listIslemRef.current?.usteCikVeYenile;
    if (usteCikVeYenile) usteCikVeYenile();
    // The list has not been drawn yet.
    else bekleyen.current = setTimeout(getir, YENIDEN);
  });
  // Without new posts a return of focus leaves the list where it is.
  const sekmeyeBasildi = useNonReactiveCallback(() => {
    if (!yeniVarMi) return;
    setYeniVarMi(false);
    listIslemRef.current?.usteCikVeYenile?.();
  });
  useReFocus(useRef<() => void>(sekmeyeBasildi));
  // Refreshes whether or not there are new posts. The effect follows the value, so the same
  // `reset` given twice in a row refreshes once.
  useEffect(() => {
    if (reset) listIslemRef.current?.usteCikVeYenile?.();
  }, [reset, listIslemRef]);
  return goster ? <ScrollButton baslik={yeniGonderiler} onPress={getir} top={buttonTop} /> : null;
}
