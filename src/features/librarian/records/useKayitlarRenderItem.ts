import { useListeRenderItem } from '../../../lists/useListeRenderItem';

/** For lists of change records, which may hold any other row too. */
export const useKayitlarRenderItem = () => useListeRenderItem();
