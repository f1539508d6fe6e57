/*
 * Turns stored messages and conversations into the records that the app draws. `konusmaKaydi`
 * describes a whole conversation and takes its last rows from `mesajSatirlari`, which in turn
 * calls `mesajKaydi` for each message. All three see things as `istek.uye` does, so the same
 * message gives different records to its writer and its reader. They only read the stored state.
 */
import { dilde, type Istek, tamAdres } from '../istek';
import { metinKaydi } from '../posts/metinKaydi';
import { okurKaydi } from '../readers/okurKaydi';
import { type OrnekOkur, okurBul } from '../readers/okurlar';
import { konusmaMesajlari, mesajBul, type OrnekKonusma, type OrnekMesaj } from './konusmalar';

type UyeIstegi = Istek & { uye: OrnekOkur };
const SON_MESAJ_SAYISI = 12;
const ARA = 3600;

/**
 * Calls itself for the message being answered, so a chain of answers is nested down to one that
 * answers nothing or whose quoted message this member has deleted.
 */
export function mesajKaydi(istek: UyeIstegi, mesaj: OrnekMesaj): object {
  const gonderen = okurBul(mesaj.uyeId);
  const benimMi = mesaj.uyeId === istek.uye.id;
  // The writer doesn't count as a reader. One's own message has `durum` "1" once somebody else has
  // read it, another's message once the member has.
  const okuyanlar = [...mesaj.okuyanlar].filter((id) => id !== mesaj.uyeId);
  const cevap = mesaj.cevapId ? mesajBul(mesaj.cevapId) : undefined;
  const cevapSilindiMi = cevap?.silenler.has(istek.uye.id);
  // Each emoji is shown once, while `sayi` counts members: two hearts and one laugh give two
  // emojis and the number 3.
  const emojiler = [...new Set(mesaj.emojiler.values())];
  return {
    id: mesaj.id,
    konusmaid: mesaj.konusmaId,
    uye: gonderen && okurKaydi(istek, gonderen),
    mesaj: mesaj.yazi,
    mesajParse: mesaj.yazi ? metinKaydi(istek, mesaj.yazi, `mesaj-${mesaj.id}`)[1] : undefined,
    turu: mesaj.turu,
    renderTuru: 'mesajOkuOge',
    durum: (benimMi ? okuyanlar.length > 0 : mesaj.okuyanlar.has(istek.uye.id)) ? '1' : '0',
    silindi: 0,
    benimEmoji: mesaj.emojiler.get(istek.uye.id) ?? '',
    emojiler: { baslik: emojiler.join(''), resim: '', sayi: mesaj.emojiler.size },
    cevapVerilenMesaj: cevap && !cevapSilindiMi ? mesajKaydi(istek, cevap) : undefined,
    tarihsaat: mesaj.zaman,
    tarihsaatTime: mesaj.zaman,
    ...mesaj.medya?.(istek),
  };
}

/** The rows of a thread, with the time wherever nobody wrote for an hour. */
export function mesajSatirlari(istek: UyeIstegi, mesajlar: OrnekMesaj[]): object[] {
  return mesajlar.flatMap((mesaj, sira) => {
    // The list runs from new to old, so the next entry is the earlier message.
    const eski = mesajlar[sira + 1];
    const kayit = mesajKaydi(istek, mesaj);
    // With times 10000 and 7000 the gap is 3000, below `ARA`, and no time row is added; with 10000
    // and 6000 it is. The last message of the list always gets one, having nothing older to
    // compare with.
    return eski && mesaj.zaman - eski.zaman < ARA
      ? [kayit]
      : [kayit, { renderTuru: 'zaman', tarihsaat: mesaj.zaman }];
  });
}

export function konusmaKaydi(istek: UyeIstegi, konusma: OrnekKonusma) {
  const { id: ben } = istek.uye;
  // Drops the member and also ids that no longer lead to a reader.
  const digerleri = konusma.uyeler.flatMap((id) => (id === ben ? [] : (okurBul(id) ?? [])));
  const mesajlar = konusmaMesajlari(konusma, istek.uye);
  // `every` is true for an empty list, so a conversation without messages counts as read.
  const okunduMu = mesajlar.every(({ okuyanlar }) => okuyanlar.has(ben));
  // In a group, only an explicit false in `herkesDavetEtsin` keeps ordinary members from adding
  // others; a missing value allows it.
  const { grup } = konusma;
  const [digeri] = digerleri;
  return {
    renderTuru: 'mesaj',
    konusmaid: konusma.id,
    arsiv: konusma.arsiv.has(ben) ? '1' : '0',
    diger: konusma.istek.has(ben) ? '1' : '0',
    silinme: '0',
    mesaj: mesajlar[0] && mesajKaydi(istek, mesajlar[0]),
    sonMesajlar: mesajSatirlari(istek, mesajlar.slice(0, SON_MESAJ_SAYISI)),
    okunma: okunduMu ? '1' : '0',
    gorulme: okunduMu ? '1' : '0',
    isSessiz: konusma.sessiz.has(ben) ? 1 : 0,
    ...(!grup && digeri && { uye: okurKaydi(istek, digeri) }),
    ...(grup && {
      isGrup: 1,
      grup: {
        id: konusma.id,
        baslik: grup.baslik,
        resim: tamAdres(istek, grup.resim),
        aciklama: grup.aciklama,
        aciklamaParse: metinKaydi(istek, grup.aciklama, `grup-${konusma.id}`)[1],
        uyeler: [...digerleri.map(({ adi }) => adi), dilde(istek, 'Sen', 'You', 'Sən')].join(', '),
        herkesDavetEtsin: grup.herkesDavetEtsin === false ? 0 : 1,
        yetkiDuzenle: grup.yoneticiler.has(ben) ? 1 : 0,
        yetkiUyeEkle: grup.yoneticiler.has(ben) || grup.herkesDavetEtsin !== false ? 1 : 0,
      },
    }),
  };
}
