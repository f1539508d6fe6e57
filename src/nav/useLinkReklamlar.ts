import { type SiteLinkSecenekleri, siteAdresi } from './siteAdresi';
import { useLinkDisDirekt } from './useLinkDisDirekt';
import { useSetParams } from './useSetParams';
import type { YolParams } from './YolParams';

/** The advertiser pages of the site. */
export function useLinkReklamlar() {
  const link = useLinkDisDirekt();
  const setParams = useSetParams();
  // Not one lasting function: links to the open screen are built from its params of now.
  return (bolum?: string | null, sorgu?: YolParams | null, secenekler?: SiteLinkSecenekleri) =>
    secenekler?.withMevcutParam
      ? setParams(sorgu ?? {})
      : link(siteAdresi(bolum ? `/reklamlar/${bolum}` : '/reklamlar', sorgu));
}
