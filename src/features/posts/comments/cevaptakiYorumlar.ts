import type { Yorum } from '../../../api/kayit/yorum';

const kayitMi = (deger: unknown): deger is Record<string, unknown> =>
  !!deger && typeof deger === 'object';

/** The `yorum` of a reply is one comment, or a map from ids to comments. */
export function cevaptakiYorumlar(cevaptaki: unknown): Partial<Yorum>[] {
  if (!kayitMi(cevaptaki)) return [];
  if (cevaptaki.id) return [cevaptaki];
  return Object.entries(cevaptaki).flatMap(([id, yorum]) =>
    kayitMi(yorum) ? [{ id, ...yorum }] : [],
  );
}
