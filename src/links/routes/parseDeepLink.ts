/*
 * Finds the page and params for a site path. An exact page name is answered first; otherwise the
 * path runs through expressions made from the route names, and the first match wins. The candidate
 * list is built on the first call that needs it and then reused.
 */
import { nativeRouterList } from './nativeRouterList';
import { rotaBul } from './rotaBul';
import type { YolParams } from './YolParams';

type Aday = { sayfa: string; regex: RegExp; adlar: string[] };

const yerTutucu = /\[([^\]]+)\]/g;
let adaylar: Aday[] | undefined;

/**
 * Within the same depth, names with fewer placeholders come first, so "kitap/[idSeo]" is tried
 * before "[id]/[bolum]".
 */
function adaylariHazirla(): Aday[] {
  return Object.keys(nativeRouterList)
    .filter((sayfa) => rotaBul(sayfa))
    .map((sayfa) => {
      const adlar = [...sayfa.matchAll(yerTutucu)].map((m) => m[1] ?? '');
      const govde = sayfa
        .split(/\[[^\]]+\]/)
        .map((parca) => parca.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'))
        .join('([^/]+)');
      return { sayfa, adlar, regex: new RegExp(`^${govde}$`) };
    })
    .sort(
      (a, b) =>
        b.sayfa.split('/').length - a.sayfa.split('/').length || a.adlar.length - b.adlar.length,
    );
}

/** Finds the page of a site address. */
export function parseDeepLink(
  yol: string | null | undefined,
  sorgu?: YolParams | null,
): { sayfa: string; params: YolParams } | null {
  if (!yol) return null;
  const aranan = yol.replace(/^\/+|\/+$/g, '');
  if (rotaBul(aranan)) return { sayfa: aranan, params: sorgu ?? {} };

  adaylar ??= adaylariHazirla();
  for (const { sayfa, regex, adlar } of adaylar) {
    const eslesme = regex.exec(aranan);
    if (!eslesme) continue;
    const params = { ...Object.fromEntries(adlar.map((ad, i) => [ad, eslesme[i + 1]])), ...sorgu };
    const rota = rotaBul(sayfa);
    // A redirecting route gives its target page, but the params keep the names matched in the
    // original route.
    return { sayfa: (rota?.turu === 'yonlendir' && rota.sayfa) || sayfa, params };
  }
  return null;
}
