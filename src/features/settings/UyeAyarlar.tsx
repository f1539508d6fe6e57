import { useEffect, useState } from 'react';
import { useApiGet } from '../../api/useApiGet';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { Kap } from '../../ui/Kap';
import { MesajYaz } from '../../ui/page/MesajYaz';
import { Yukleniyor } from '../../ui/page/Yukleniyor';
import { UyeAyarSatirlari } from './rows/UyeAyarSatirlari';

type Props = {
  url: string;
  /** Where the rows stand in the reply. */
  apiKey: string;
  noKapsayici?: boolean;
};

/** Settings that the service describes. */
export function UyeAyarlar({ url, apiKey, noKapsayici = false }: Props) {
  const apiGet = useApiGet();
  const [cevap, setCevap] = useState<Record<string, unknown>>();
  const [soruldu, setSoruldu] = useState(0);
  const yukle = useNonReactiveCallback(async () => {
    setCevap(undefined);
    setSoruldu(Date.now());
    setCevap(await apiGet(url));
  });
  useEffect(() => void yukle(), [yukle]);
  if (!cevap) return <Yukleniyor />;
  // A page, or a heading, with nothing under it offers no way on.
  if (cevap.hata) {
    return (
      <MesajYaz className={noKapsayici ? 'pv-4' : 'pv-25'} butonOnPress={() => void yukle()} />
    );
  }
  const satirlar = <UyeAyarSatirlari satirlar={cevap[apiKey]} soruldu={soruldu} />;
  return noKapsayici ? satirlar : <Kap>{satirlar}</Kap>;
}
