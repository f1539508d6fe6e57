/*
 * Describes the data behind the library summary, with types alone and no runtime code. Nearly all
 * fields are optional and the lists may be null, so whatever draws them has to cope with a missing
 * part.
 */
import type { Sayi } from '../../../../records/degerler';
import type { Kitap } from '../../../../records/kitap';
import type { Yazar } from '../../../../records/yazar';
import type { IcerikSiralamasi } from '../../../../ui/IcerikSiralamalari';

/** A part of a reader's library: how many there are, and some of them. */
export type KitaplikBolumu<K> = { sayi?: Sayi; liste?: K[] | null } | null;

/**
 * One entry of a breakdown. `id` is an author, a genre or a year depending on the list that holds
 * it, and a filled `yazar` is what marks an author entry.
 */
export type OkumaSayisi = {
  id: Sayi;
  yazi?: Sayi;
  sayi?: Sayi;
  sayfaSayisi?: Sayi;
  yazar?: Partial<Yazar> | null;
};

export type OzelRaf = {
  raf?: { id: Sayi; baslik?: string };
  sayi?: Sayi;
  liste?: Kitap[] | null;
};

/** A reader's library at a glance. */
export type KitaplikGenelBakis = {
  siralamalar?: IcerikSiralamasi[] | null;
  okuyor?: KitaplikBolumu<Kitap>;
  okudu?: KitaplikBolumu<Kitap>;
  okuduYazar?: OkumaSayisi[] | null;
  okuduTur?: OkumaSayisi[] | null;
  okuduSene?: OkumaSayisi[] | null;
  incelemeSayisi?: Sayi;
  puanSayisi?: Sayi;
  okuyacak?: KitaplikBolumu<Kitap>;
  yarimBirakti?: KitaplikBolumu<Kitap>;
  begeniYazar?: KitaplikBolumu<Yazar>;
  kutuphane?: KitaplikBolumu<Kitap>;
  begeni?: KitaplikBolumu<Kitap>;
  raflar?: OzelRaf[] | null;
};
