import type { ListeCevabi } from '../../../../lists/listeTurleri';

const sayfaAlanlari = [
  'sayfa',
  'sayfaSayisi',
  'toplam',
  'veri',
  'gonderiler',
  'sayfada',
  'sayfaBasi',
  'toplamIcerik',
  'toplamSayfa',
  'z',
  'kume',
] as const;

/** Only what a list needs to start from a page again. */
export function listeJsonSadelestir<C extends ListeCevabi | null | undefined>(cevap: C) {
  if (!cevap || !('sayfa' in cevap)) return cevap;
  return Object.fromEntries(
    sayfaAlanlari.flatMap((alan) => (alan in cevap ? [[alan, cevap[alan]]] : [])),
  );
}
