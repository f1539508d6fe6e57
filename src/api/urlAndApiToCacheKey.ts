/** The key of a list: the page number never changes it. */
export function urlAndApiToCacheKey(url: string, params: object = {}) {
  const { sayfa: _sayfa, ...kalan } = params as Record<string, unknown>;
  return (url + JSON.stringify(kalan)).replaceAll('"', '');
}
