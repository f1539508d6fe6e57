/*
 * Writes a text or number to the clipboard and shows a toast only after the write succeeds; a
 * failed write stays silent. Callers may replace the translated default message.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { pano } from '../device/sharing/pano';
import { useCeviri } from '../lang/useCeviri';
import { useMesajBilgi } from '../state/message/useMesaj';

/** Copies a text and says so once it is done. */
export function useYaziKopyala() {
  const mesajBilgi = useMesajBilgi();
  const { kopyalandi } = useCeviri('ortak');
  return useNonReactiveCallback((yazi: string | number, mesaj = kopyalandi) => {
    pano.yaz(String(yazi)).then(
      () => mesajBilgi(mesaj),
      () => {},
    );
  });
}
