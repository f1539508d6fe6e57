import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { BilgiKutusuV2 } from '../../ui/page/BilgiKutusuV2';

/** Says that an earlier, unsaved form is back, and offers a blank one. */
export function TaslakBilgisi({ onTemizle }: { onTemizle: () => void }) {
  const { temizle } = useCeviri('ortak');
  const ek = useEkMetin();
  return (
    <BilgiKutusuV2 small className="mb-4" onTamam={onTemizle} tamamYazisi={temizle}>
      {ek('formGeriGeldi')}
    </BilgiKutusuV2>
  );
}
