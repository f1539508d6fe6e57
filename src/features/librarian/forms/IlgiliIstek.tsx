import type { KutuphaneciIstegi } from '../../../api/kayit/kutuphaneciIstegi';
import { useCeviri } from '../../../lang/useCeviri';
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
