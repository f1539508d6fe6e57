import { useSetParams } from './page/useSetParams';
import { type SiteLinkSecenekleri, siteAdresi } from './routes/siteAdresi';
import type { YolParams } from './routes/YolParams';
import { useLinkDis } from './useLinkDis';

/** The administration panel of the site. */
export function useLinkYonetim() {
  const link = useLinkDis();
  const setParams = useSetParams();
  // Not one lasting function: links to the open screen are built from its params of now.
  return (yol: string, sorgu?: YolParams | null, secenekler?: SiteLinkSecenekleri) =>
    secenekler?.withMevcutParam ? setParams(sorgu ?? {}) : link(siteAdresi(`/y/${yol}`, sorgu));
}
