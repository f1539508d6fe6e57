import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Sayi } from '../records/degerler';
import { useLinkDynamic } from './useLinkDynamic';

/** The editor of a chapter; without `id`, of a new one. */
export function useLinkHikayeBolumEkle() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ id = '', hikayeId }: { id?: Sayi; hikayeId?: Sayi }) =>
    link('hikayeler/bolumler/ekle', { id, hikayeId }),
  );
}
