import { useEffect, useState } from 'react';
import { temizleNativeAltTabPrefix } from '../../base/temizleNativeAltTabPrefix';
import { useCacheCek } from '../../state/useCacheCek';
import { useCacheKaydet } from '../../state/useCacheKaydet';
import type { RouterCacheDegeri } from '../LinkNesnesi';
import { birKezliksiz, birKezlikVarMi } from '../routes/birKezliksiz';
import { convertRouterSayfa } from '../routes/convertRouterSayfa';
import { rotaBul } from '../routes/rotaBul';
import { routerCacheKeyConvert } from '../routes/routerCacheKeyConvert';
import { ListeTabNativeTabParamKey } from './useListeTabGetItem';
import { useNavRoute } from './useNavRoute';
import { useSayfaConvertedSabit } from './useSayfaConvertedSabit';

// Screens that serve several pages may name any of them; a top tab has a name of its own.
function ekranYoluBul(sayfa: string, { name, params }: ReturnType<typeof useNavRoute>) {
  const rotaSayfasi = temizleNativeAltTabPrefix(name);
  const tabMi = !!params && ListeTabNativeTabParamKey in params;
  if (!tabMi && rotaBul(rotaSayfasi)) return convertRouterSayfa(rotaSayfasi, params).href;
  return params && convertRouterSayfa(sayfa, params).href;
}

/** The record that the opening link handed to this screen: read once, when the screen mounts. */
export function useGetRouterCache<T extends object = RouterCacheDegeri>(
  sayfa: string,
): Partial<T> | undefined {
  const rota = useNavRoute();
  const acilanYol = useSayfaConvertedSabit();
  const cacheCek = useCacheCek();
  const cacheKaydet = useCacheKaydet();
  const [{ anahtar, deger }] = useState(() => {
    const anahtar = routerCacheKeyConvert(ekranYoluBul(sayfa, rota) ?? acilanYol);
    return { anahtar, deger: cacheCek(anahtar) as Partial<T> | undefined };
  });

  useEffect(() => {
    if (deger && birKezlikVarMi(deger)) cacheKaydet(anahtar, birKezliksiz(deger));
  }, [anahtar, deger, cacheKaydet]);

  return deger;
}
