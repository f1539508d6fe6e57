import type { ListIslemRef } from '../../../../lists/listeTurleri';
import type { Isaret, Sayi } from '../../../../records/degerler';
import type { Kitap } from '../../../../records/kitap';
import type { Konu } from '../../../../records/konu';
import type { Yazar } from '../../../../records/yazar';

export type IcerikMenuProps = {
  kitap?: Partial<Kitap>;
  yazar?: Partial<Yazar>;
  konu?: Partial<Konu>;
  turu: 'kitaplar' | 'yazarlar';
  /** The public address, which is copied, shared and sent. */
  icerikUrl: string;
  listIslemRef?: ListIslemRef;
};

/** What the member may do with a book or an author. */
export type MenuYetkileri = {
  isKaydedildi?: Isaret;
  duzenleme?: Isaret;
  gecmis?: Isaret;
  sil?: Isaret;
  silmeGeriAl?: Isaret;
  resimKaldir?: Isaret;
  resim?: Isaret;
  duzLinkler?: { baslik: string; link: string }[];
  /** Present at all: the member may switch the page's ads. */
  isReklamlarKapatildi?: Isaret | null;
};

export const icerikId = ({ kitap, yazar, konu }: IcerikMenuProps): Sayi =>
  kitap?.id || yazar?.id || konu?.id || '';
