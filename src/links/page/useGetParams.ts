import { useState } from 'react';
import type { YolParams } from '../routes/YolParams';
import { useNavRoute } from './useNavRoute';

// Screens also get whole records, which are too large to turn into text at every drawing.
function ayniMi(a: YolParams | undefined, b: YolParams | undefined) {
  const adlar = Object.keys(a ?? {});
  if (adlar.length === Object.keys(b ?? {}).length && adlar.every((ad) => a?.[ad] === b?.[ad])) {
    return true;
  }
  return JSON.stringify(a) === JSON.stringify(b);
}

const varsayilanlariEkle = (params: YolParams | undefined, varsayilanlar?: YolParams) => {
  const sonuc: YolParams = { ...params };
  for (const [ad, deger] of Object.entries(varsayilanlar ?? {})) {
    if (sonuc[ad] === undefined) sonuc[ad] = deger;
  }
  return sonuc;
};

/** The screen's params with the defaults filled in: the same record until the params change. */
export function useGetParams<T extends object = YolParams>(
  _etiket?: string,
  varsayilanlar?: YolParams,
): Partial<T> {
  const { params } = useNavRoute();
  const [onceki, setOnceki] = useState(() => ({
    params,
    sonuc: varsayilanlariEkle(params, varsayilanlar),
  }));
  if (onceki.params === params) return onceki.sonuc as Partial<T>;
  const yeni = {
    params,
    sonuc: ayniMi(onceki.params, params) ? onceki.sonuc : varsayilanlariEkle(params, varsayilanlar),
  };
  setOnceki(yeni);
  return yeni.sonuc as Partial<T>;
}
