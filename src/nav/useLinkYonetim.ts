import { type SiteLinkSecenekleri, siteAdresi } from './siteAdresi';
import { useLinkDis } from './useLinkDis';
import { useSetParams } from './useSetParams';
import type { YolParams } from './YolParams';

/** The administration panel of the site. */
export function useLinkYonetim() {
  const link = useLinkDis();
  const setParams = useSetParams();
  // Not one lasting function: links to the open screen are built from its params of now.
  return (yol: string, sorgu?: YolParams | null, secenekler?: SiteLinkSecenekleri) =>
    secenekler?.withMevcutParam ? setParams(sorgu ?? {}) : link(siteAdresi(`/y/${yol}`, sorgu));
}
