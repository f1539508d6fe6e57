import type { Sayi } from '../../api/kayit/degerler';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkDynamic } from './useLinkDynamic';

/** The editor of a chapter; without `id`, of a new one. */
export function useLinkHikayeBolumEkle() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ id = '', hikayeId }: { id?: Sayi; hikayeId?: Sayi }) =>
    link('hikayeler/bolumler/ekle', { id, hikayeId }),
  );
}
