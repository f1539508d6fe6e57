/*
 * Keeps each member's shelves and answers requests to list, fill, empty, edit and remove them.
 * Shelves are either named by the member or tied to a genre. A genre shelf is first only offered,
 * under an id above TUR, and becomes a real one when a book is put on it. Handlers change the
 * member's stored list in place.
 */
import { uyeParcasi } from '../../durumParcasi';
import { bulunamadi, girisli, type Istek, type Yollar } from '../../istek';
import { yeniUyeMi } from '../../readers/ornekOkurlar';
import { kitapBul, kitaplar } from '../kitaplar';

type Raf = {
  id: number;
  /** The genre that the shelf belongs to; 0: named by the member. */
  turId: number;
  baslik: string;
  gizlilik: string;
  /**
   * Holds ids as the app sends them, so an edition is shelved separately from its book.
   */
  kitaplar: Set<number>;
};

/** The shelves of a member. */
export const raflar = uyeParcasi((uyeId): Raf[] =>
  yeniUyeMi(uyeId)
    ? []
    : [
        { id: 1, turId: 0, baslik: 'Yaz tatili', gizlilik: '1', kitaplar: new Set([2, 3, 19]) },
        { id: 2, turId: 0, baslik: 'Bir daha oku', gizlilik: '5', kitaplar: new Set([10]) },
        { id: 3, turId: 0, baslik: 'Hediye edilecekler', gizlilik: '3', kitaplar: new Set() },
      ],
);

// Genre shelves that nobody has made yet have ids of their own.
const TUR = 9000;
/**
 * Genres come in order of first appearance among the books. A turId is the position here plus one,
 * so reordering the books can change what it refers to.
 */
const turler = () => [...new Set(kitaplar().map(({ tur }) => tur))];

/**
 * The set of books is swapped for its size, and active tells whether the given book is on the
 * shelf.
 */
const rafKaydi = ({ kitaplar: kitaplari, ...raf }: Raf, kitapId: number) => ({
  ...raf,
  kitapSayisi: kitaplari.size,
  active: kitaplari.has(kitapId),
});

export function kitabinRaflari({ uye }: Istek, kitapId: number) {
  const liste = uye ? raflar(uye) : [];
  // indexOf gives -1 for an unknown book, so turId becomes 0, and no genre shelf is offered then.
  const turId = turler().indexOf(kitapBul(kitapId)?.tur ?? '') + 1;
  const turVarMi = !turId || liste.some((raf) => raf.turId === turId);
  return {
    liste: liste.map((raf) => rafKaydi(raf, kitapId)),
    turListe: turVarMi
      ? []
      : [{ id: TUR + turId, turId, baslik: turler()[turId - 1], kitapSayisi: 0, gizlilik: '1' }],
  };
}

const rafBul = (uye: { id: number }, id: unknown) =>
  raflar(uye).find((raf) => raf.id === Number(id));

function rafEkle(uye: { id: number }, raf: Pick<Raf, 'turId' | 'baslik' | 'gizlilik'>) {
  // The new id is one above the highest in use: 4 after 1, 2 and 3, or 1 for an empty list.
  const yeni = { ...raf, id: 1 + Math.max(0, ...raflar(uye).map(({ id }) => id)) };
  const eklenen: Raf = { ...yeni, kitaplar: new Set() };
  raflar(uye).push(eklenen);
  return eklenen;
}

export const yollar: Yollar = {
  'v2/uye/kitap/raflar': girisli((istek) => ({
    raflar: kitabinRaflari(istek, Number(istek.alanlar.kitapId)),
  })),
  'v2/uye/kitap/rafKitapEkle': girisli(({ uye, alanlar }) => {
    const kitapId = Number(alanlar.kitapId);
    // Undoes the offset of an offered shelf, 9002 to 2. The result is used only when tur is "1".
    const turId = Number(alanlar.rafId) - TUR;
    const raf =
      alanlar.tur === '1'
        ? rafEkle(uye, { turId, baslik: turler()[turId - 1] ?? '', gizlilik: '1' })
        : rafBul(uye, alanlar.rafId);
    if (!raf) return bulunamadi;
    raf.kitaplar.add(kitapId);
    return { raf: rafKaydi(raf, kitapId) };
  }),
  'v2/uye/kitap/rafKitapSil': girisli(({ uye, alanlar }) => {
    const raf = rafBul(uye, alanlar.rafId);
    if (!raf) return bulunamadi;
    raf.kitaplar.delete(Number(alanlar.kitapId));
    return { raf: rafKaydi(raf, Number(alanlar.kitapId)) };
  }),
  'v2/uye/kitap/raf/sil': girisli(({ uye, alanlar }) => {
    const raf = rafBul(uye, alanlar.rafId);
    if (!raf) return bulunamadi;
    // Splicing alters the stored array itself; a filtered copy would leave the shelf in place.
    raflar(uye).splice(raflar(uye).indexOf(raf), 1);
    return {};
  }),
  'v2/uye/kitap/raf/guncelle': girisli(({ uye, alanlar }) => {
    const { rafId, baslik = '', gizlilik = '1' } = alanlar;
    // A request without rafId creates a shelf, one with it edits. Fields left out take their
    // defaults in both cases, so an edit has to send title and privacy together.
    const raf = rafId ? rafBul(uye, rafId) : rafEkle(uye, { turId: 0, baslik, gizlilik });
    if (!raf) return bulunamadi;
    Object.assign(raf, { baslik, gizlilik });
    return {};
  }),
};
