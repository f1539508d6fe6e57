import { useNokta } from '../../../../api/useNokta';
import { useCeviri } from '../../../../lang/useCeviri';
import { noktalar } from '../../../../state/noktalar';
import { BilgiKutusuV2 } from '../../../../ui/page/BilgiKutusuV2';

/** Says what the prices are, until it has been closed once. */
export function KitapFiyatlarHeader() {
  const { fiyatlarBilgi } = useCeviri('kitaplar');
  const [goster, goruldu] = useNokta(noktalar.fiyatlarBilgi);
  return goster ? <BilgiKutusuV2 onKapat={goruldu}>{fiyatlarBilgi}</BilgiKutusuV2> : null;
}
