/**
 * Trims outer slashes, so "/ayse/" and "ayse" share the key "routerCache_ayse".
 */
export const routerCacheKeyConvert = (yol: string) =>
  `routerCache_${yol.replace(/^\/+|\/+$/g, '')}`;
