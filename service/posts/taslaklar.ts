/*
 * Fills the shared draft list with sample drafts and lists a member's own drafts page by page.
 * Both work on the array that alintiTaslaklari returns, so drafts saved through the write routes
 * appear here too.
 */
import { kitapBul, kitaplar } from '../books/kitaplar';
import { girisli, sayfala, type Yollar } from '../istek';
import { alintilar } from './ornekMetinler';
import { alintiTaslaklari } from './yazma';

export const baslangic = () => {
  // The first four readers have begun to copy out a few lines each.
  alintilar.slice(0, 12).forEach(([adi, sayfa, soz], sira) => {
    // Samples name their book by title; one without a match is skipped, which leaves a gap in the
    // ids.
    const kitap = kitaplar().find((biri) => biri.adi === adi);
    if (!kitap) return;
    // For sira 5 this gives id 706, member 2 and a time 240,000 seconds ago.
    alintiTaslaklari().push({
      id: 701 + sira,
      uyeId: 1 + (sira % 4),
      kitapId: kitap.id,
      soz,
      sayfa: String(sayfa),
      konuId: '',
      baslik: '',
      ekbilgi: '',
      tarihsaat: Math.floor(Date.now() / 1000) - (sira + 1) * 40_000,
    });
  });
};

export const uyeninTaslaklari = (uyeId: number) =>
  alintiTaslaklari()
    .filter((taslak) => taslak.uyeId === uyeId)
    .toSorted((a, b) => b.tarihsaat - a.tarihsaat);

export const yollar: Yollar = {
  taslaklar: girisli((istek) =>
    sayfala(
      uyeninTaslaklari(istek.uye.id).map(({ id, kitapId, tarihsaat, soz }) => ({
        id,
        kitapAdi: kitapBul(kitapId)?.adi ?? '',
        tarihsaat,
        icerik: { alinti: soz },
        renderTuru: 'taslak',
      })),
      istek,
    ),
  ),
};
