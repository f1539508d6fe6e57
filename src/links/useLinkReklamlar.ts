import { useSetParams } from './page/useSetParams';
import { type SiteLinkSecenekleri, siteAdresi } from './routes/siteAdresi';
import type { YolParams } from './routes/YolParams';
import { useLinkDisDirekt } from './useLinkDisDirekt';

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
