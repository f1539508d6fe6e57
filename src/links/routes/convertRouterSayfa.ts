/*
 * Fills the bracketed parts of a page name from params and returns the unused params as the query.
 * It works on a shallow copy, so the caller's object keeps its fields.
 */
import type { YolParams } from './YolParams';

export function convertRouterSayfa(
  sayfa: string,
  params?: YolParams | null,
): { href: string; query: YolParams | null | undefined } {
  if (!sayfa?.includes('[') || !sayfa.includes(']')) return { href: sayfa, query: params };
  if (!params || typeof params !== 'object' || !Object.keys(params).length) {
    return { href: sayfa, query: params };
  }
  const kalan = { ...params };
  const href = sayfa
    .split('/')
    .map((parca) =>
      parca.replace(/\[([^\]]+)\]/g, (yer, ad: string) => {
        const deger = Object.hasOwn(kalan, ad) ? kalan[ad] : undefined;
        // Without a value the placeholder stays in the path, as in "ahmet/kitaplari/[raf]"; 0 and
        // the empty string count as values.
        if (deger === undefined || deger === null) return yer;
        // A value used in the path must not appear again in the query.
        delete kalan[ad];
        return String(deger);
      }),
    )
    .join('/');
  return { href, query: kalan };
}
