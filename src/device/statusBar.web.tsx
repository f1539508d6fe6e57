import { useEffect } from 'react';
import type { DurumCubugu } from './durumCubuguTuru';
import { kaydet } from './kayit';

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
