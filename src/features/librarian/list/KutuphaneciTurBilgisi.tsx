/*
 * Asks the server for a text about the chosen tab and shows it in a box, with an action to apply
 * on tabs other than 'moderatorler'. The answer is stored with the tab it was asked for, so
 * comparing the two tells whether it is still current.
 */
import { useEffect, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkKutuphanecilikBasvuru } from '../../../links/useLinkKutuphanecilikBasvuru';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { BilgiKutusuV2 } from '../../../ui/page/BilgiKutusuV2';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';

/** Tells above the list who the people in it are. */
export function KutuphaneciTurBilgisi({ turu }: { turu: string }) {
  const { kutuphaneciligeBasvur } = useCeviri('kutuphanecilik');
  const apiGet = useApiGet();
  const basvur = useLinkKutuphanecilikBasvuru();
  // The empty `turu` differs from a real tab's name, so the first effect already finds the answer
  // stale and asks.
  const [gelen, setGelen] = useState({ turu: '', metin: '' });
  const [soruluyor, setSoruluyor] = useState(false);

  const sor = useNonReactiveCallback(async () => {
    setSoruluyor(true);
    const { bilgi, anaBilgi } = await apiGet<ApiCevabi & { anaBilgi?: string }>(
      'kutuphanecilik/islemler/turBilgi',
      { turId: turu },
    );
    // `turu` is the value from when the question was sent. If the tab moves from A to B meanwhile,
    // the text is filed under A, `eskiMi` stays true and the effect asks again for B. A missing
    // text is stored as '', which counts as answered and draws nothing.
    setGelen({ turu, metin: (bilgi && anaBilgi) || '' });
    setSoruluyor(false);
  });
  const eskiMi = gelen.turu !== turu;
  useEffect(() => {
    // One question at a time; the tab may have changed meanwhile.
    if (eskiMi && !soruluyor) void sor();
  }, [eskiMi, soruluyor, sor]);

  if (eskiMi) return <Yukleniyor />;
  if (!gelen.metin) return null;
  return (
    <BilgiKutusuV2
      onTamam={turu === 'moderatorler' ? undefined : () => basvur()}
      tamamYazisi={kutuphaneciligeBasvur}
    >
      {gelen.metin}
    </BilgiKutusuV2>
  );
}
