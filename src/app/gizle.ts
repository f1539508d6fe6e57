/**
 * Replaces the values of the fields listed here with a mask, by name in records and by pattern in
 * texts. Both ways use this one list, whose names must be in lower case.
 */
const gizliAlanlar = new Set([
  'q-oturum-kodu',
  'sifre',
  'sifre2',
  'sifretekrar',
  'eskisifre',
  'kod',
  'captcha',
  'oturumkodu',
  'hesapacmakodu',
]);
const gizliMi = (ad: string) => gizliAlanlar.has(ad.toLowerCase());
const MASKE = '***';

/**
 * For example, sifre=abc&x=1 becomes sifre=***&x=1. The lookbehind leaves longer words alone, so
 * barkod=5 stays.
 */
const gizliMetin = new RegExp(
  `(?<![A-Za-z0-9-])(["']?(?:${[...gizliAlanlar].join('|')})["']?\\s*[=:]\\s*)("[^"]*"|'[^']*'|[^&\\s,;}"']+)`,
  'gi',
);
const metindeGizle = (metin: string) => metin.replace(gizliMetin, `$1${MASKE}`);

/** A copy without passwords, codes and sign-in tokens, for logs and reports. */
export function gizle<T>(deger: T, derinlik = 6): T {
  if (typeof deger === 'string') return metindeGizle(deger) as T;
  if (!deger || typeof deger !== 'object' || derinlik === 0) return deger;
  if (Array.isArray(deger)) return deger.map((oge) => gizle(oge, derinlik - 1)) as T;
  // The name and message of an Error are not enumerable, so Object.entries would miss them.
  if (deger instanceof Error) return { name: deger.name, message: gizle(deger.message) } as T;
  return Object.fromEntries(
    Object.entries(deger).map(([ad, ic]) => [ad, gizliMi(ad) ? MASKE : gizle(ic, derinlik - 1)]),
  ) as T;
}
