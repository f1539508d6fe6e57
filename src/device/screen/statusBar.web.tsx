import { useEffect } from 'react';
import { kaydet } from '../system/kayit';
import type { DurumCubugu } from './durumCubuguTuru';

// The frame around the preview draws the bar; tests read it from the page.
export const StatusBar: DurumCubugu = ({ hidden, style }) => {
  useEffect(() => {
    const durum = hidden ? 'hidden' : style;
    kaydet('statusBar', durum);
    document.documentElement.dataset.statusBar = durum;
    window.parent.postMessage({ statusBar: durum }, '*');
  }, [hidden, style]);
  return null;
};
