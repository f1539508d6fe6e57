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

// In a text inside a text every quote has backslashes before it, the closing one as many as the first.
const ad = String.raw`(?<![\w-])(?:${[...gizliAlanlar].join('|')})\\*["']?\s*`;
const formda = new RegExp(String.raw`(${ad}=\s*)[^&\s"]*`, 'gi');
const kayitta = new RegExp(
  String.raw`(${ad}:\s*)(?:(\\*)(["'])(?:(?!(?<!\\)\2\3)[^])*(?:\2\3)?|[^&\s,;}"'\\]+)`,
  'gi',
);
const ascii = /%([2-7][\da-f])/gi;

function metindeGizle(metin: string): string {
  const gizli = metin.replace(formda, `$1${MASKE}`).replace(kayitta, `$1${MASKE}`);
  // An address may lie encoded inside another.
  const acik = gizli.replace(ascii, (_hepsi, kod) => String.fromCharCode(Number.parseInt(kod, 16)));
  if (acik === gizli) return gizli;
  const acikGizli = metindeGizle(acik);
  return acikGizli === acik ? gizli : acikGizli;
}

/** A copy without passwords, codes and sign-in tokens, for logs and reports. */
export function gizle<T>(deger: T, derinlik = 6): T {
  if (typeof deger === 'string') return metindeGizle(deger) as T;
  if (!deger || typeof deger !== 'object') return deger;
  if (derinlik === 0) return '…' as T;
  if (Array.isArray(deger)) {
    const [ad, ...degerler] = deger;
    if (degerler.length === 1 && typeof ad === 'string' && gizliMi(ad)) return [ad, MASKE] as T;
    return deger.map((oge) => gizle(oge, derinlik - 1)) as T;
  }
  if (deger instanceof Error) return { name: deger.name, message: gizle(deger.message) } as T;
  return Object.fromEntries(
    Object.entries(deger).map(([ad, ic]) => [ad, gizliMi(ad) ? MASKE : gizle(ic, derinlik - 1)]),
  ) as T;
}
