/*
 * Lists and changes the books, authors and topics that a member follows or has muted. Both sides
 * work alike, so aile builds the same pair of routes over either table of selections, with the
 * kind in turu choosing the set. The ids in that set are turned into records by icerikKaydi.
 */
import { izlenenYazarlar } from '../books/author/yazarSecimleri';
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitapBul, yazarlar } from '../books/kitaplar';
import { kitapTakipleri } from '../books/kitapSayfasi';
import { izlenenKonular, konuKaydi } from '../feed/konuKaydi';
import { konular } from '../feed/konular';
import { girisli, type Istek, sayfala, type Yollar } from '../istek';
import { uyeSecimleri } from '../uyeSecimleri';

type Secimler = ReturnType<typeof uyeSecimleri<number>>;

/** What members follow and mute, by kind. */
export const takipEdilenler: Record<string, Secimler> = {
  kitaplar: kitapTakipleri,
  yazarlar: izlenenYazarlar,
  konular: izlenenKonular,
};
/**
 * Muted sets are held here alone, while those in takipEdilenler belong to other modules, which see
 * each change made through these routes.
 */
const sessizler: Record<string, Secimler> = {
  kitaplar: uyeSecimleri([7]),
  yazarlar: uyeSecimleri([14, 2]),
  konular: uyeSecimleri([4]),
};

/**
 * Any kind other than the first two is looked up as a topic. An id without an entry gives
 * undefined.
 */
export const icerikKaydi = (istek: Istek, turu: string, id: number) => {
  if (turu === 'kitaplar') {
    const kitap = kitapBul(id);
    return kitap && kitapKaydi(istek, kitap);
  }
  if (turu === 'yazarlar') {
    const yazar = yazarlar().find((biri) => biri.id === id);
    return yazar && yazarKaydi(istek, yazar);
  }
  const konu = konular().find((biri) => biri.id === id);
  return konu && konuKaydi(istek, konu);
};

const aile = (secimler: Record<string, Secimler>) => ({
  liste: girisli((istek) => {
    const { turu = '' } = istek.alanlar;
    // Reversed, so the end of the set comes first. Without a turu the list is empty.
    const idler = [...(secimler[turu]?.kumesi(istek.uye) ?? [])].toReversed();
    return sayfala(
      idler.flatMap((id) => icerikKaydi(istek, turu, id) ?? []),
      istek,
    );
  }),
  ekle: girisli(({ uye, alanlar }) => {
    // With no turu there is no set to change, and the answer is still an empty object.
    secimler[alanlar.turu ?? '']?.cevir(uye, Number(alanlar.icerikId));
    return {};
  }),
});
const takip = aile(takipEdilenler);
const sessiz = aile(sessizler);

export const yollar: Yollar = {
  'v2/uyeler/icerikler/takipler/liste': takip.liste,
  'v2/uyeler/icerikler/takipler/ekle': takip.ekle,
  'v2/uyeler/icerikler/sessizeAlmalar/liste': sessiz.liste,
  'v2/uyeler/icerikler/sessizeAlmalar/ekle': sessiz.ekle,
};
