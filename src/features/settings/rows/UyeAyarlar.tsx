/*
 * Fetches `url`, shows a spinner until the reply is there, and hands what stands under `apiKey` to
 * the rows.
 */
import { useEffect, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { UyeAyarSatirlari } from './UyeAyarSatirlari';

type Props = {
  url: string;
  /** Where the rows stand in the reply. */
  apiKey: string;
  /**
   * Leaves out the wrapper, so that the caller can set the bare rows into a container of its own.
   */
  noKapsayici?: boolean;
};

/** Settings that the service describes. */
export function UyeAyarlar({ url, apiKey, noKapsayici = false }: Props) {
  const apiGet = useApiGet();
  const [cevap, setCevap] = useState<Record<string, unknown>>();
  useEffect(() => {
    apiGet(url).then(setCevap);
  }, [apiGet, url]);
  if (!cevap) return <Yukleniyor />;
  const satirlar = <UyeAyarSatirlari satirlar={cevap[apiKey]} />;
  return noKapsayici ? satirlar : <Kap>{satirlar}</Kap>;
}
