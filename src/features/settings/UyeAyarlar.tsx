import { useEffect, useState } from 'react';
import { useApiGet } from '../../api/useApiGet';
import { doluOgeler } from '../../base/doluOgeler';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { Kap } from '../../ui/Kap';
import { Yukleniyor } from '../../ui/page/Yukleniyor';
import { Scroll } from '../../ui/Scroll';
import { UyeAyarBase, type UyeAyarSatiri } from './UyeAyarBase';

type Props = {
  url: string;
  /** Where the settings stand in the reply. */
  apiKey: string;
  /** For a page that scrolls already. */
  noKapsayici?: boolean;
};

/** Settings that the service lists, each saved as soon as it is chosen. */
export function UyeAyarlar({ url, apiKey, noKapsayici = false }: Props) {
  const apiGet = useApiGet();
  const [satirlar, setSatirlar] = useState<UyeAyarSatiri[]>();
  const yukle = useNonReactiveCallback(async () => {
    const cevap = await apiGet(url);
    setSatirlar(doluOgeler(cevap[apiKey] as UyeAyarSatiri[]));
  });
  useEffect(() => void yukle(), [yukle]);

  if (!satirlar) return <Yukleniyor className="pv-10" />;
  const ayarlar = satirlar.map((satir, sira) => (
    <UyeAyarBase key={satir.veri?.id ?? sira} veri={satir} />
  ));
  return noKapsayici ? <Kap>{ayarlar}</Kap> : <Scroll>{ayarlar}</Scroll>;
}
