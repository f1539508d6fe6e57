/*
 * Draws a heading and the request that a form answers, or nothing when the request is missing or
 * has no id.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { KutuphaneciIstegi } from '../../../records/kutuphaneciIstegi';
import { Baslik } from '../Baslik';
import { Istek } from '../requests/Istek';

/** The request that a form answers. */
export function IlgiliIstek({ istek }: { istek?: KutuphaneciIstegi | null }) {
  const { ilgiliIstek } = useCeviri('kutuphanecilik');
  if (!istek?.id) return null;
  return (
    <>
      <Baslik>{ilgiliIstek}</Baslik>
      <Istek item={istek} />
    </>
  );
}
