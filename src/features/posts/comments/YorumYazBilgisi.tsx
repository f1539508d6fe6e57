import { useAcilirMenuIsIc } from '../../../links/page/AcilirMenuIcContext';
import { BilgiKutusuV2 } from '../../../ui/page/BilgiKutusuV2';

type Props = { children: string; tamamYazisi: string; onTamam: () => void };

/** Stands where the write box would: at the phone's bottom edge in a sheet. */
export function YorumYazBilgisi(p: Props) {
  const { isMenuIci } = useAcilirMenuIsIc();
  return <BilgiKutusuV2 {...p} small className={isMenuIci ? 'pb-safe-or-2' : ''} />;
}
