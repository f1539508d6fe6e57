/*
 * Builds a relative address from a page name: convertRouterSayfa fills the path, objectToUrl
 * writes the leftover params behind it, and kokSayfa keeps the path without them.
 */
import { convertRouterSayfa } from './convertRouterSayfa';
import { objectToUrl } from './objectToUrl';
import type { YolParams } from './YolParams';

export function getHref(sayfa: string, params?: YolParams | null) {
  const { href: kokSayfa, query } = convertRouterSayfa(sayfa, params);
  const sorgu = objectToUrl(query);
  if (!sorgu || typeof sorgu !== 'string') return { href: kokSayfa, kokSayfa };
  return { href: `${kokSayfa}${kokSayfa.includes('?') ? '&' : '?'}${sorgu}`, kokSayfa };
}
