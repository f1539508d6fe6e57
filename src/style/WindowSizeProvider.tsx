/*
 * Keeps the window's size in state, with the breakpoint derived from the width, and spreads them
 * through nested contexts. The size is measured once when the module loads; after that it changes
 * only through the setters in SetWindowSizesContext. A change of height alone leaves the readers
 * of the width and of the breakpoint undrawn.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useLog } from '../base/log/useLog';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { bpHesapla } from './bp';
import { getWindowSize } from './getWindowSize';
import {
  AltTabHeightContext,
  BpContext,
  GenislikContext,
  SetWindowSizesContext,
  YukseklikContext,
} from './windowSizeContext';

const firstSizes = getWindowSize('WindowSizeProvide2rFirst');
/**
 * bpHesapla finds nothing for a negative or NaN width; the narrowest breakpoint stands in.
 */
const bpSec = (genislik: number) => bpHesapla(genislik) ?? 'vxs';

/** The window's size, for layouts that follow it. Each value has a context of its own. */
export function WindowSizeProvider({ children }: { children: ReactNode }) {
  const [{ width, height }, setOlculer] = useState(firstSizes);
  const [altTab, setAltTab] = useState(0);
  const log = useLog('WindowSizeProvid2er');

  useEffect(() => log('initial', { firstSizes, firstBp: bpSec(firstSizes.width) }), [log]);

  const setSizes = useNonReactiveCallback((w: number, h: number) => {
    if (w !== width) log('setSizes', { width: w, height: h, yeniBp: bpSec(w) });
    if (h !== height) log('setSizes', { width: w, height: h });
    // Handing back the old object for an equal size lets React skip the redraw.
    setOlculer((eski) => (eski.width === w && eski.height === h ? eski : { width: w, height: h }));
  });
  // Made once by the state initializer, so views that only read the setters aren't redrawn by a
  // new size.
  const [ayarlar] = useState(() => ({
    setSizes,
    onResizeAltTab: (olcu: { height: number }) => setAltTab(olcu.height),
  }));

  return (
    <SetWindowSizesContext value={ayarlar}>
      <AltTabHeightContext value={altTab}>
        <BpContext value={bpSec(width)}>
          <YukseklikContext value={height}>
            <GenislikContext value={width}>{children}</GenislikContext>
          </YukseklikContext>
        </BpContext>
      </AltTabHeightContext>
    </SetWindowSizesContext>
  );
}
