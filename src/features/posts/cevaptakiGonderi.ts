import type { Sayi } from '../../api/kayit/degerler';
import type { Gonderi } from '../../api/kayit/gonderi';

const kayitMi = (deger: unknown): deger is Record<string, unknown> =>
  !!deger && typeof deger === 'object';

/** The `gonderi` of a reply is the post itself, or a map from ids to posts. */
export function cevaptakiGonderi(cevaptaki: unknown, id: Sayi): Partial<Gonderi> | undefined {
  if (!kayitMi(cevaptaki)) return undefined;
  if (String(cevaptaki.id) === String(id)) return cevaptaki;
  const kayit = cevaptaki[id];
  return kayitMi(kayit) ? kayit : undefined;
}
