import type { Isaret, Sayi } from '../../../../records/degerler';
import type { Kitap } from '../../../../records/kitap';
import type { Okur } from '../../../../records/okur';

/** What a store asks for a book. */
export type MagazaFiyati = {
  id?: Sayi;
  /** As it is shown. */
  fiyat?: string;
  fiyatSade?: Sayi;
  /** The book's page at the store. */
  link?: string;
  magaza?: {
    id?: Sayi;
    baslik?: string;
    domain?: string;
    oneCikar?: Isaret;
    profil?: Partial<Okur> | null;
  } | null;
  /** The edition that it is for. */
  kitap?: Partial<Kitap> | null;
};

/** The cheapest of those that have a price; among equals the last. */
export function enUcuz(fiyatlar: MagazaFiyati[]): MagazaFiyati | undefined {
  const fiyatlilar = fiyatlar.filter(({ fiyat }) => fiyat);
  const [ilk, ...kalan] = fiyatlilar.length ? fiyatlilar : fiyatlar;
  return kalan.reduce(
    (secilen, sonraki) =>
      Number(secilen?.fiyatSade) < Number(sonraki.fiyatSade) ? secilen : sonraki,
    ilk,
  );
}
