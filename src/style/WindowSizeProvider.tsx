import { type ReactNode, useState } from 'react';
import { useLog } from '../app/useLog';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { type Bp, bpHesapla } from './bp';
import { getWindowSize } from './getWindowSize';
import {
  AltTabHeightContext,
  BpContext,
  GenislikContext,
  SetWindowSizesContext,
  YukseklikContext,
} from './windowSizeContext';

const firstSizes = getWindowSize('WindowSizeProvide2rFirst');

/** The window's size, for layouts that follow it. Each value has a context of its own. */
export function WindowSizeProvider({ children }: { children: ReactNode }) {
  const [{ width, height }, setOlculer] = useState(firstSizes);
  const [altTab, setAltTab] = useState(0);
  const log = useLog('WindowSizeProvid2er');
  const bp: Bp = bpHesapla(width) ?? 'vxs';

  const setSizes = useNonReactiveCallback((w: number, h: number) => {
    if (w === width && h === height) return;
    log('setSizes', { width: w, height: h });
    setOlculer({ width: w, height: h });
  });
  const [ayarlar] = useState(() => ({
    setSizes,
    onResizeAltTab: (olcu: { height: number }) => setAltTab(olcu.height),
  }));

  return (
    <SetWindowSizesContext value={ayarlar}>
      <AltTabHeightContext value={altTab}>
        <BpContext value={bp}>
          <YukseklikContext value={height}>
            <GenislikContext value={width}>{children}</GenislikContext>
          </YukseklikContext>
        </BpContext>
      </AltTabHeightContext>
    </SetWindowSizesContext>
  );
}
