import { objectToUrl } from './objectToUrl';

export type GelenAdres = {
  host?: string;
  yol?: string;
  sorgu: Record<string, string | string[]>;
  /** The same page on the web. */
  webAdresi: () => string;
};

function sorguyuOku(metin: string | undefined) {
  const sorgu: Record<string, string | string[]> = {};
  for (const [ad, deger] of new URLSearchParams(metin)) {
    const onceki = Object.hasOwn(sorgu, ad) ? sorgu[ad] : undefined;
    sorgu[ad] = onceki === undefined ? deger : [onceki, deger].flat();
  }
  return sorgu;
}

const bilinenSemalar = /^(https?|lirevo)$/i;

/**
 * Takes an incoming address apart. In the app's own scheme ("lirevo://kitap/roman--1") a path may follow the
 * slashes at once, where the platforms' own parsers see a host; only the site's own host counts there.
 */
export function adresiParcala(adres: string, siteHost: string): GelenAdres {
  const [, sema = '', tamKalan = ''] = /^([a-z][a-z0-9+.-]*):\/*(.*)$/i.exec(adres.trim()) ?? [];
  // Development tools start the app with addresses of their own.
  const kalan = bilinenSemalar.test(sema) ? tamKalan : '';
  const [hostVeYol = '', sorguMetni] = (kalan.split('#')[0] ?? '').split('?');
  const webMi = /^https?$/i.test(sema);
  const [ilk = '', ...digerleri] = hostVeYol.split('/');
  const hostVarMi = webMi || ilk.toLowerCase() === siteHost;
  const host = (hostVarMi && ilk) || undefined;
  const yol = coz((hostVarMi ? digerleri.join('/') : hostVeYol).replace(/^\/+/, '')) || undefined;
  const sorgu = sorguyuOku(sorguMetni);

  const webAdresi = () => {
    if (webMi) return adres.trim();
    const ciftler = Object.entries(sorgu).flatMap(([ad, deger]) =>
      [deger].flat().map((d) => objectToUrl({ [ad]: d })),
    );
    const temizYol = (yol ?? '').replace(/^\/+|\/+$/g, '');
    const sorguEki = ciftler.filter(Boolean).join('&');
    return `https://${siteHost}/${encodeURI(temizYol)}${sorguEki && `?${sorguEki}`}`;
  };
  return { host, yol, sorgu, webAdresi };
}

function coz(yol: string) {
  try {
    return decodeURIComponent(yol);
  } catch {
    // A hostile or cut address: take it as it came.
    return yol;
  }
}
