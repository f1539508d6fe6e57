import { useSetDataDegisim } from '../../../../api/useSetDataDegisim';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import type { TakiplerListeItem } from '../../../../records/takiplerListeItem';

/** Tells the follows tab what is new about one of its rows. */
export function useSetTakipItemDegisim() {
  const yayinla = useSetDataDegisim();
  return useNonReactiveCallback((satir: Partial<TakiplerListeItem>) =>
    yayinla('takiplerListeItem', satir),
  );
}
