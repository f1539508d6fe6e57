import { nu } from '../../base/nu';

/** Tells a tag ("roman--12") from a reader's user name. */
export function profilPageSimple(id: string) {
  const [seoAdi, numara] = id.split('--');
  if (seoAdi && numara && nu(numara)) {
    return { turu: 'etiket', id: numara, seo_adi: seoAdi } as const;
  }
  return { turu: 'okur', id, seo_adi: id } as const;
}
