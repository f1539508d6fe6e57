import { useEkMetin } from '../lang/useEkMetin';
import { BilgiKutusuV2 } from '../ui/page/BilgiKutusuV2';

export type CevapsizNotuProps = {
  metin: `${'gonderi' | 'grup' | 'iletisim' | 'islem' | 'istek' | 'kayit' | 'sifre' | 'yorum'}Cevapsiz`;
  className?: string;
};

/** Stands with words that have left without an answer: sent once more, they might be there twice. */
export function CevapsizNotu({ metin, className = '' }: CevapsizNotuProps) {
  const ek = useEkMetin();
  return (
    <BilgiKutusuV2 small className={`rounded-2 ${className}`}>
      {ek(metin)}
    </BilgiKutusuV2>
  );
}
