import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { consoleLog } from '../../base/log/consoleLog';
import { geriTusu } from '../../device/screen/geriTusu';
import { useAccess } from '../../state/useSetAccess';
import { View } from '../hamGorunumler';
import {
  acikMenuleriDinle,
  acikMenuSayisi,
  evdeAcikMenuVarMi,
  MenuEviContext,
  sonMenuyuKapat,
} from './acikMenuler';

/** Turned on, beta builds follow every sheet in the log and name it on its handle. */
export const acilirMenuContextDebug: boolean = false;

const tamYer = { flex: 1 };

/** What sheets lie over. A screen reader would read on in it, and find the sheet after all the rest of the page. */
function MenuAltindaki({ ev, children }: { ev: object; children: ReactNode }) {
  const okunuyorMu = useAccess();
  const ortuluMu = useSyncExternalStore(
    acikMenuleriDinle,
    () => okunuyorMu && evdeAcikMenuVarMi(ev),
  );
  return (
    <View aria-hidden={ortuluMu} collapsable={false} style={tamYer}>
      {children}
    </View>
  );
}

/** Hosts the sheets of the views below it. */
export function AcilirMenuNativeProvider({ children }: { children: ReactNode }) {
  const [ev] = useState(() => ({}));
  useEffect(() => {
    if (!platformBilgileri.androidP) return;
    return geriTusu.dinle(() => {
      consoleLog('acikMenuSayisi', acikMenuSayisi());
      return sonMenuyuKapat();
    });
  }, []);
  return (
    <MenuEviContext value={ev}>
      <BottomSheetModalProvider>
        <MenuAltindaki ev={ev}>{children}</MenuAltindaki>
      </BottomSheetModalProvider>
    </MenuEviContext>
  );
}
