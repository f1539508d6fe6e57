import { useEkMetin } from '../lang/useEkMetin';
import { BilgiKutusuV2 } from '../ui/page/BilgiKutusuV2';

type Props = { metin: 'gonderiCevapsiz' | 'kayitCevapsiz' | 'istekCevapsiz' };

/** Stands with words that have left without an answer: sent once more, they might be there twice. */
export function CevapsizNotu({ metin }: Props) {
  const ek = useEkMetin();
  return (
    <BilgiKutusuV2 small className="rounded-2">
      {ek(metin)}
    </BilgiKutusuV2>
  );
}
