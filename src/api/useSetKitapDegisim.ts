import type { Kitap } from '../records/kitap';
import { useSetDataDegisim } from './useSetDataDegisim';

/** Tells every open list and page of a changed book. */
export function useSetKitapDegisim() {
  const yayinla = useSetDataDegisim();
  return (kitap: Partial<Kitap>) => yayinla('kitap', kitap);
}
