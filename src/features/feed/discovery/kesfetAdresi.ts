import { getHref } from '../../../links/routes/getHref';

type Yer = { yol: string; liste?: string; seo_adi: string };

/** The address under which readers share a discovery list. `yol` is the open page's own. */
export function kesfetAdresi({ yol, liste, seo_adi }: Yer) {
  if (yol.includes('kategori/')) return getHref('kategori/[seo_adi]', { seo_adi }).href;
  if (yol.startsWith('hikayeler/')) {
    return getHref('hikayeler/[seo_adi]/[liste]', { seo_adi, liste }).href;
  }
  if (seo_adi) return getHref('kitap-turu/[seo_adi]', { seo_adi }).href;
  return getHref('kesfet/[liste]', { liste }).href;
}
