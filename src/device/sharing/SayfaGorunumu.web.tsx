/*
 * Shows a page given as a string in a sandboxed iframe and passes text both ways. The handle in
 * islemRef posts strings into the frame, and a listener on the window hands the frame's own
 * strings to onMesaj.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { SayfaGorunumuProps } from './sayfaGorunumuTuru';

const dolu = { border: 0, width: '100%', height: '100%' };

/** The page in a frame that runs its code but reaches nothing of the app. */
export function SayfaGorunumu({ html, baslik, onMesaj, onYuklendi, islemRef }: SayfaGorunumuProps) {
  const ref = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(
    islemRef,
    () => ({
      // Without allow-same-origin the page has an opaque origin, which no target but '*' matches.
      gonder: (metin) => ref.current?.contentWindow?.postMessage(metin, '*'),
      odakla: () => ref.current?.focus(),
    }),
    [],
  );
  const mesajGeldi = useNonReactiveCallback(({ source, data }: MessageEvent) => {
    // Other frames and windows can post here too, so the sender is compared; data that isn't a
    // string is dropped.
    if (source === ref.current?.contentWindow && typeof data === 'string') onMesaj(data);
  });
  useEffect(() => {
    window.addEventListener('message', mesajGeldi);
    return () => window.removeEventListener('message', mesajGeldi);
  }, [mesajGeldi]);
  return (
    <iframe
      ref={ref}
      title={baslik}
      srcDoc={html}
      sandbox="allow-scripts"
      style={dolu}
      onLoad={onYuklendi}
    />
  );
}
