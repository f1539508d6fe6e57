import { useEffect, useRef, useState } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { useUyeSec } from '../../../state/useUyeBilgileri';
import type { OkurlukVerileri } from './okurlukVerileri';

type Cevap = ApiCevabi & { veriler?: OkurlukVerileri };

/** The levels of a reader, read anew for another one and once the member has confirmed their address. */
export function useOkurlukVerileri(id: Sayi) {
  const apiGet = useApiGetObj();
  const [loading, setLoading] = useState(true);
  const [veriler, setVeriler] = useState<OkurlukVerileri>();
  const sonIstek = useRef(0);
  const yukle = useNonReactiveCallback(async () => {
    sonIstek.current += 1;
    const istek = sonIstek.current;
    setLoading(true);
    const cevap = await apiGet<Cevap>({ url: 'v2/okurlar/okurluk/bilgi', data: { id } });
    if (istek !== sonIstek.current) return;
    setVeriler(cevap.veriler);
    setLoading(false);
  });
  const epostaOnayi = useUyeSec(({ uye }) => !!uye.epostaOnayi);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the request reads the id by itself
  useEffect(() => void yukle(), [id, epostaOnayi, yukle]);
  return { loading, veriler, yukle };
}
