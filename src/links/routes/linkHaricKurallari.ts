/**
 * Decides which site paths are left to the web, separately for each target. Rules are filtered by
 * target first, then their patterns are tried in list order against the path with a leading slash.
 * The same rules can also be flattened into single patterns, each carrying its rule's key and
 * explanation. Compiled patterns are kept for the life of the module.
 */
export type LinkHedefi = 'ios' | 'android' | 'native';

export type LinkHaricKurali = {
  anahtar: string;
  aciklama: string;
  patternler: string[];
  /** Absent: all three. */
  hedefler?: LinkHedefi[];
};

/** Addresses of the site that stay on the web. The first rule that fits wins. */
export const linkHaricKurallari: LinkHaricKurali[] = [
  {
    anahtar: 'reklamlar-web',
    aciklama: "Ads are bought on the web site only, because of the app stores' payment rules.",
    patternler: ['/reklamlar', '/reklamlar/*'],
  },
  {
    anahtar: 'yonetim-panelleri',
    aciklama: 'Administration and debug pages do not open in the app.',
    patternler: ['/y/*', '/admin/*'],
  },
  {
    anahtar: 'test-ve-api',
    aciklama: 'Test pages and API paths stay in the browser.',
    patternler: ['/testler', '/api/*'],
  },
  {
    anahtar: 'statik-dosyalar',
    aciklama: 'Build files of the web site must not open the app.',
    patternler: [
      '/_next/*',
      '/robots.txt',
      '/sitemap*',
      '/.well-known/*',
      '/ads.txt',
      '/app-ads.txt',
    ],
    hedefler: ['ios', 'android'],
  },
  {
    anahtar: 'yalniz-sitede',
    aciklama: 'Pages without a screen in the app, whose addresses look like a profile.',
    patternler: ['/hakkinda', '/hakkinda/*', '/dizin', '/dizin/*', '/ayarlar'],
    hedefler: ['ios', 'android'],
  },
];

const normalizePath = (yol: string | null | undefined) =>
  !yol ? '/' : yol.startsWith('/') ? yol : `/${yol}`;

const eslestiriciler = new Map<string, RegExp>();

function patternToRegex(pattern: string) {
  const anahtar = normalizePath(pattern);
  let regex = eslestiriciler.get(anahtar);
  if (!regex) {
    const govde = anahtar.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '[\\s\\S]*');
    regex = new RegExp(`^${govde}$`);
    eslestiriciler.set(anahtar, regex);
  }
  return regex;
}

export const linkHaricKurallariniHedefeGoreGetir = (hedef: LinkHedefi) =>
  linkHaricKurallari.filter(({ hedefler }) => !hedefler || hedefler.includes(hedef));

export const haricPatternleriniHazirla = (hedef: LinkHedefi) =>
  linkHaricKurallariniHedefeGoreGetir(hedef).flatMap(({ patternler, aciklama, anahtar }) =>
    patternler.map((pattern) => ({ pattern: normalizePath(pattern), aciklama, anahtar })),
  );

export function haricTutulanPathKuraliniBul(yol: string | null | undefined, hedef: LinkHedefi) {
  // An empty path means no rule here; normalizePath would otherwise turn it into "/" and test
  // that.
  if (!yol) return undefined;
  const tamYol = normalizePath(yol);
  return linkHaricKurallariniHedefeGoreGetir(hedef).find(({ patternler }) =>
    patternler.some((pattern) => patternToRegex(pattern).test(tamYol)),
  );
}
