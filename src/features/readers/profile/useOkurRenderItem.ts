import type { Okur } from '../../../api/kayit/okur';
import { useIcerikProfilRenderItem } from './useIcerikProfilRenderItem';

/** Draws the rows of a reader's profile. */
export const useOkurRenderItem = (_istek: { okur: Partial<Okur> }) => useIcerikProfilRenderItem();
