import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { type ReactNode, useEffect } from 'react';
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { consoleLog } from '../../base/log/consoleLog';
import { geriTusu } from '../../device/screen/geriTusu';
import { Kap } from '../Kap';
import { acikMenuSayisi, sonMenuyuKapat } from './acikMenuler';

/** Turned on, beta builds follow every sheet in the log and name it on its handle. */
export const acilirMenuContextDebug: boolean = false;

/** Hosts the sheets of the views below it. */
export function AcilirMenuNativeProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    if (!platformBilgileri.androidP) return;
    return geriTusu.dinle(() => {
      consoleLog('acikMenuSayisi', acikMenuSayisi());
      return sonMenuyuKapat();
    });
  }, []);
  return (
    <BottomSheetModalProvider>
      <Kap className="flex-1">{children}</Kap>
    </BottomSheetModalProvider>
  );
}
