import type { Sayi } from '../../api/kayit/degerler';
import type { Gonderi, GonderiButon } from '../../api/kayit/gonderi';

const kayitMi = (deger: unknown): deger is Record<string, unknown> =>
  !!deger && typeof deger === 'object';

/** The `gonderi` of a reply is the post itself, or a map from ids to posts. */
export function cevaptakiGonderi(cevaptaki: unknown, id: Sayi): Partial<Gonderi> | undefined {
  if (!kayitMi(cevaptaki)) return undefined;
  if (String(cevaptaki.id) === String(id)) return cevaptaki;
  const kayit = cevaptaki[id];
  return kayitMi(kayit) ? kayit : undefined;
}

/** What a press brought back. Of the member's own marks only the pressed one: the others may be newer on the phone. */
export function basilaninSonucu(
  { id: _id, buton, ...alanlar }: Partial<Gonderi>,
  basilan: keyof GonderiButon,
) {
  return { ...alanlar, ...(buton && { buton: { [basilan]: buton[basilan] } }) };
}
