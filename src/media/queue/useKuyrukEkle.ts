/*
 * Adds an upload to the queue under a new id; in the default state 'bekliyor' KuyrukIsle starts
 * it, while 'hatali', which useYarimVideolar passes, leaves it waiting for a press.
 */
import { kodOlustur } from '../../base/kodOlustur';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { KuyrukIsi, KuyrukIslemi, KuyrukVerileri } from './KuyrukIsi';
import { useKuyrukSet } from './KuyrukProvider';

/** Hands a file over to be uploaded while the reader goes on. */
export function useKuyrukEkle() {
  const { ekle } = useKuyrukSet();
  return useNonReactiveCallback(
    <I extends KuyrukIslemi>(
      islem: I,
      veri: KuyrukVerileri[I],
      akistaGoster: boolean,
      durum: KuyrukIsi['durum'] = 'bekliyor',
    ) => ekle({ id: kodOlustur(25), durum, akistaGoster, islem, veri } as KuyrukIsi),
  );
}
