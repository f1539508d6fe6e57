/*
 * Serves the sheet in which a member manages a book: status, pages, dates, rating, note, likes and
 * shelves. Reading data is kept per edition, under the id sent, while the review belongs to the
 * book as a whole. Changes go through okumaYaz, which merges the given fields into the stored
 * entry. Handlers that change the status then answer with a freshly built book record, so its
 * button shows the new state.
 */
import { uyeAyari } from '../../app/uyeAyarlari';
import { bulunamadi, dilde, girisli, type Istek, sayfala, type Yollar } from '../../istek';
import { gonderiler } from '../../posts/gonderiler';
import { suzVeSirala } from '../../siralama';
import { begenilenler, kutuphanesi } from '../kitapDugmeleri';
import { kitapKaydi } from '../kitapKaydi';
import { kitapBul, type OrnekBaski, type OrnekKitap } from '../kitaplar';
import { bugun, okumaBul, okumaYaz } from './okumalar';
import { kitabinRaflari } from './raflar';

const gizlilikAyari = (istek: Istek) =>
  uyeAyari(istek, {
    id: 41,
    soru: dilde(
      istek,
      'Okuma ilerlemenizi kimler görebilsin?',
      'Who can see your progress?',
      'Oxu irəliləyişinizi kimlər görə bilsin?',
    ),
    degerler: [
      { yazi: dilde(istek, 'Herkes', 'Everyone', 'Hamı') },
      {
        yazi: dilde(istek, 'Takip ettiklerim', 'Readers I follow', 'İzlədiklərim'),
        bilgi: dilde(
          istek,
          'Kaçıncı sayfada olduğunuzu yalnız takip ettikleriniz görür.',
          'Only readers you follow see which page you are on.',
          'Hansı səhifədə olduğunuzu yalnız izlədikləriniz görür.',
        ),
      },
      { yazi: dilde(istek, 'Sadece ben', 'Only me', 'Yalnız mən') },
    ],
  });

/**
 * The book can be found while the edition is not, as kitapBul looks only at the remainder of the
 * id. Callers must allow for either being undefined.
 */
const baskiBul = (id: number): [OrnekKitap?, OrnekBaski?] => {
  const kitap = kitapBul(id);
  return [kitap, kitap?.baskilar.find((baski) => baski.id === id)];
};

/**
 * Edition 19 gives 50150461 after the prefix, so 13 digits in all.
 */
const isbn = (id: number) => `97860${String(50_000_000 + id * 7919).slice(0, 8)}`;

function basimKaydi(istek: Istek, kitap: OrnekKitap, baski?: OrnekBaski) {
  const kayit = kitapKaydi(istek, kitap, baski);
  const { yayinevi, baskiYazi, sayfaSayisi } = kayit.baskiBilgileriArray;
  const sayfa = dilde(
    istek,
    `${sayfaSayisi} sayfa`,
    `${sayfaSayisi} pages`,
    `${sayfaSayisi} səhifə`,
  );
  // Uses 35 pages an hour with a minimum of one hour, as the book page does: 208 pages give 6.
  const saat = Math.max(1, Math.round(Number(sayfaSayisi) / 35));
  // filter(Boolean) drops an empty publisher, so the joined line has no stray separator.
  return {
    ...kayit,
    yazarAdi: kitap.yazar?.adi ?? '',
    baskiBilgileri: [yayinevi, baskiYazi, sayfa].filter(Boolean).join(' · '),
    baskiBilgileriArray: {
      ...kayit.baskiBilgileriArray,
      tahminiSure: dilde(istek, `${saat} saat`, `${saat} hours`, `${saat} saat`),
      ilkBaskiYazi: String(kitap.yil),
      dil: { baslik: { tr: 'Türkçe', en: 'English', az: 'Azərbaycanca' }[kitap.dil] },
      isbn: isbn(kayit.id),
    },
    renderTuru: 'kitapBaski',
  };
}

function uyeKitapDurumu(istek: Istek, id: number) {
  const [kitap, baski] = baskiBul(id);
  const { uye } = istek;
  // A visitor gets an empty state instead of an error, which modalVeBasimlar relies on.
  if (!kitap || !uye) return {};
  const okuma = okumaBul(uye, id);
  // Compared with the book's own id, so the same review shows up for whichever edition is open.
  const inceleme = gonderiler().find(
    ({ turu, uyeId, kitapId }) => turu === 'yorumlar' && uyeId === uye.id && kitapId === kitap.id,
  );
  // A stored page total of 0 means not set, and the edition's own page count is shown instead.
  return {
    // "Want to read" is the text "0": the number means "not in the library".
    okumaSayi: okuma.durum < 0 ? 0 : String(okuma.durum),
    sayfaVeri: {
      sayfa: okuma.sayfa || baski?.sayfaSayisi,
      sayfa2: okuma.sayfa2,
      gizlilik: gizlilikAyari(istek),
    },
    tarihVeri: {
      okuyorTarihsaat: okuma.okuyorTarihsaat,
      okuduTarihsaat: okuma.okuduTarihsaat,
    },
    begeniDurum: !!begenilenler.varMi(uye, id),
    puan: okuma.puan,
    kutuphaneDurum: !!kutuphanesi.varMi(uye, id),
    kitap: kitapKaydi(istek, kitap, baski),
    notYazi: okuma.not,
    incelemeVeri: { inceleme: inceleme?.yazi ?? '' },
    raflar: kitabinRaflari(istek, id),
  };
}

/**
 * Call this after the write: the record reads the member's status at the moment it is built.
 */
const sonuclar = (istek: Istek, id: number) => {
  const [kitap, baski] = baskiBul(id);
  return kitap ? { sonuclar: { kitap: kitapKaydi(istek, kitap, baski) } } : bulunamadi;
};

export const yollar: Yollar = {
  // Visitors get an answer too: the app asks them to sign in.
  'v2/uye/kitap/modalVeBasimlar': (istek) => {
    const id = Number(istek.alanlar.kitapId);
    const [kitap] = baskiBul(id);
    if (!kitap) return bulunamadi;
    // The edition asked for, and those that the member keeps too.
    const basimlar = kitap.baskilar.filter(
      (baski) => baski.id === id || okumaBul(istek.uye, baski.id).durum >= 0,
    );
    return {
      basimlar: basimlar.map((baski) => basimKaydi(istek, kitap, baski)),
      modal: uyeKitapDurumu(istek, id),
    };
  },
  'v2/uye/kitap/modal': girisli((istek) => ({
    modal: uyeKitapDurumu(istek, Number(istek.alanlar.kitapId)),
  })),
  'v2/kitaplar/basimlar': (istek) => {
    const [kitap] = baskiBul(Number(istek.alanlar.kitapId));
    // An unknown book gives an empty page here, not an error. Title, publisher and ISBN are joined
    // into the name that suzVeSirala receives.
    const baskilar = (kitap?.baskilar ?? []).map((baski) => ({
      id: baski.id,
      adi: `${kitap?.adi} ${baski.yayinevi} ${isbn(baski.id)}`,
      baski,
    }));
    return sayfala(
      suzVeSirala(baskilar, istek).map(({ baski }) => kitap && basimKaydi(istek, kitap, baski)),
      istek,
    );
  },
  kitapOku: girisli((istek) => {
    const { uye, alanlar } = istek;
    const id = Number(alanlar.id);
    const [kitap, baski] = baskiBul(id);
    if (!kitap) return bulunamadi;
    const durum = Number(alanlar.durum);
    // The start date is read before the write, so that one set earlier is kept.
    const { okuyorTarihsaat } = okumaBul(uye, id);
    // Status 1 fills both page fields with the edition's length and sets today as the finish date.
    // Any status but 0 also sets a missing start date, so a book marked as read straight away
    // starts and ends today. Conditions that fail spread false or 0, which adds nothing.
    okumaYaz(uye, id, {
      durum,
      ...(durum === 1 && {
        sayfa: baski?.sayfaSayisi,
        sayfa2: baski?.sayfaSayisi,
        okuduTarihsaat: bugun(),
      }),
      ...(durum && !okuyorTarihsaat && { okuyorTarihsaat: bugun() }),
    });
    return sonuclar(istek, id);
  }),
  kitapOkuSil: girisli((istek) => {
    // Removing a book that was read also takes one off the member's count, where there is one. The
    // dates stay too.
    const id = Number(istek.alanlar.id);
    // The note, the rating and the shelves stay.
    okumaYaz(istek.uye, id, { durum: -1, sayfa: 0, sayfa2: 0 });
    return sonuclar(istek, id);
  }),
  kitapSayfaGuncelle: girisli(({ uye, alanlar }) => {
    const { id, sayfa, sayfa2 } = alanlar;
    // Only the page numbers change; even reaching the last page leaves the status as it was.
    okumaYaz(uye, Number(id), { sayfa: Number(sayfa), sayfa2: Number(sayfa2) });
    return {};
  }),
  kitapTarihGuncelle: girisli(({ uye, alanlar }) => {
    const { id, okuyorTarihsaat, okuduTarihsaat } = alanlar;
    // Both dates are written together, so the app has to send the unchanged one as well.
    okumaYaz(uye, Number(id), { okuyorTarihsaat, okuduTarihsaat });
    return {};
  }),
  kitapNotKaydet: girisli(({ uye, alanlar }) => {
    okumaYaz(uye, Number(alanlar.id), { not: alanlar.not });
    return {};
  }),
  kitapNotSil: girisli(({ uye, alanlar }) => {
    okumaYaz(uye, Number(alanlar.id), { not: '' });
    return {};
  }),
  kitapPuanVer: girisli(({ uye, alanlar }) => {
    // A review copies the rating stored under the book's own id when it is saved, so one already
    // published keeps its old rating until then.
    okumaYaz(uye, Number(alanlar.id), { puan: Number(alanlar.puan) });
    return {};
  }),
};
