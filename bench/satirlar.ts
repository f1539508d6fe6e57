/**
 * Makes the rows that the service answers with while the bench runs, the same for the app and the
 * bare page. There is a mixed list, a list of posts with photos and a long thread, each computed
 * from the index and the service's address alone, so that runs can be compared. The texts hold
 * Satır and a number, which the bench looks for to tell that a list is drawn.
 */
const SATIR = 500;

/** Books, authors, readers and topics in turn. */
export function karisikSatirlar(adres: string) {
  const turler = [
    { renderTuru: 'kitap', klasor: 'kitaplar', yazarlar: [{ adi: 'Yazar', seo_adi: 'yazar' }] },
    { renderTuru: 'yazar', klasor: 'yazarlar', turlerAdi: 'Roman' },
    { renderTuru: 'okur', klasor: 'okurlar', kadi: 'okur', takipButon: { turu: 'takip' } },
    { renderTuru: 'konu', klasor: 'konular', uyeSayisi: 12 },
  ];
  // Row i takes kind i % 4 and picture 1 + i % 12: index 13 is an author, named Satır 14, with
  // yazarlar/2.svg.
  return Array.from({ length: SATIR }, (_, i) => ({
    ...turler[i % turler.length],
    id: i + 1,
    adi: `Satır ${i + 1}`,
    seo_adi: `satir-${i + 1}`,
    resim: `${adres}/resimler/${turler[i % turler.length]?.klasor}/${1 + (i % 12)}.svg`,
    puan: '8.1',
    okuduDuz: 100 + i,
    okudu: String(100 + i),
  }));
}

/** Texts with a photo, as most of a feed is. */
export const gonderiSatirlari = (adres: string) =>
  Array.from({ length: SATIR }, (_, i) => {
    const durumParse = { parse: [`Satır ${i + 1}: bugün de bir bölüm okundu.`], dolu: 1, key: i };
    return {
      renderTuru: 'gonderi',
      turu: 'duvar',
      id: i + 1,
      uye: {
        id: 1 + (i % 12),
        adi: `Okur ${i}`,
        kadi: `okur${i}`,
        resim: `${adres}/resimler/okurlar/${1 + (i % 12)}.svg`,
      },
      tarihsaat: 1_700_000_000 - i * 60,
      begeniSayisi: i,
      yorumSayisi: i % 9,
      paylasimSayisi: i % 5,
      buton: { begeni: i % 3 ? 0 : 1, kaydetDurum: '1' },
      alt: {
        duvar: { durumParse },
        resimler: [
          {
            resim: `${adres}/resimler/gonderiler/${1 + (i % 12)}.svg`,
            width: 800,
            height: 600,
            genislikKontrol: 1,
          },
        ],
      },
    };
  });

/**
 * The bench prints 2,000 in a label of its own, so a change here has to be made there too.
 */
const MESAJ = 2000;

/** A long thread, the newest first; now and then one of the member's own. */
export const mesajSatirlari = (adres: string) =>
  Array.from({ length: MESAJ }, (_, i) => {
    // One to three sentences by turns, so the heights differ. The id and the time fall as i grows,
    // which keeps the newest first.
    const mesaj = `Satır ${i + 1}: ${'bugün de bir bölüm okundu. '.repeat(1 + (i % 3))}`;
    return {
      renderTuru: 'mesajOkuOge',
      turu: 'yazi',
      id: 900_000 - i,
      konusmaid: 801,
      mesaj,
      mesajParse: { parse: [mesaj], dolu: 1, key: `m${i}` },
      uye: { id: i % 5 < 2 ? 1 : 2, adi: 'Mehmet Kaya', resim: `${adres}/resimler/okurlar/2.svg` },
      durum: '1',
      tarihsaat: 1_700_000_000 - i * 60,
      tarihsaatTime: 1_700_000_000 - i * 60,
    };
  });
