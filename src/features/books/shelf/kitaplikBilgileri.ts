import { metni } from '../../../base/metni';
import type { Sayi } from '../../../records/degerler';

export type KitaplikFiltreSecenegi = {
  /** What the page's address gets. */
  seo?: Sayi | null;
  baslik?: string;
  bilgi?: string;
  resim?: string;
};

type SecenekListesi =
  | 'okuduklariSirala'
  | 'okuyacaklarSirala'
  | 'yarimBiraktiklariSirala'
  | 'kutuphanesiSirala'
  | 'puanSiralamalari'
  | 'puanlar'
  | 'yazarlar'
  | 'turler'
  | 'seneler';

/** The lists of a member's library and what each can be filtered by. */
export type KitaplikBilgileri = {
  raflar?: { seo?: Sayi; baslik?: string }[] | null;
} & { [ad in SecenekListesi]?: KitaplikFiltreSecenegi[] | null };

export type RafParams = Partial<
  Record<
    'id' | 'raf' | 'siralama' | 'yazarId' | 'turId' | 'puan' | 'sene' | 'q' | 'hizliEkle',
    Sayi
  >
>;

/** Ids of shelves come as numbers from links and as texts from the service. */
export const ayniSeoMu = (a: unknown, b: unknown) => metni(a) === metni(b);
