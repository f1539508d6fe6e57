/*
 * Changes or removes a queued job by its id; `id` is spread last so that it wins over `alanlar`,
 * and an unknown id changes nothing.
 */
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { KuyrukIsi } from './KuyrukIsi';
import { useKuyrukSet } from './KuyrukProvider';

export function useKuyrukGuncelle() {
  const { guncelle } = useKuyrukSet();
  return useNonReactiveCallback(
    (id: string, alanlar: Partial<Pick<KuyrukIsi, 'durum' | 'akistaGoster'>>) =>
      guncelle({ ...alanlar, id }),
  );
}

export const useKuyrukSil = () => useKuyrukSet().sil;
