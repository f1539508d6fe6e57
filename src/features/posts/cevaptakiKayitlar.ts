import type { Sayi } from '../../records/degerler';

const kayitMi = (deger: unknown): deger is Record<string, unknown> =>
  !!deger && typeof deger === 'object';

/** The `gonderi` or `yorum` of a reply is one record, or a map from ids to records. */
export function cevaptakiKayitlar<K extends { id: Sayi }>(cevaptaki: unknown): Partial<K>[] {
  if (!kayitMi(cevaptaki)) return [];
  if (cevaptaki.id) return [cevaptaki as Partial<K>];
  return Object.entries(cevaptaki).flatMap(([id, kayit]) =>
    kayitMi(kayit) ? [{ id, ...kayit } as Partial<K>] : [],
  );
}
