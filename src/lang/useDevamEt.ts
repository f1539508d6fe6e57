import { dilVarsayilan } from './diller';
import { useCeviri } from './useCeviri';
import { useDilSafe } from './useDilSafe';

/** The title of the question before a step that can't simply be taken back. */
export function useDevamEt(): string {
  const dil = useDilSafe();
  const { profilGeciciKapatildi3: devamEt } = useCeviri('okurlar');
  // The Turkish title has a small letter of its own.
  return dil === dilVarsayilan ? 'Devam et' : devamEt;
}
