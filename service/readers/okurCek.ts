/*
 * Answers a request for a reader's profile with the profile record and one page of rows. The
 * section in bolum decides what the rows are: a library summary, comments with their posts,
 * stories, or posts of one type or of all. satirlari builds the complete list for the section, and
 * sayfala cuts the page from it afterwards.
 */
import { yazarKaydi } from '../books/kitapKaydi';
import { yazarlar } from '../books/kitaplar';
import { okumalar } from '../books/sheet/okumalar';
import { raflar } from '../books/sheet/raflar';
import { okunanlar, rafOzeti } from '../books/shelf/kitaplik';
import { bulunamadi, dilde, type Istek, sayfala, type Yollar } from '../istek';
import { sabitlenenler } from '../posts/gonderiAyarlari';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiler } from '../posts/gonderiler';
import { yorumSatiri } from '../posts/yorumKaydi';
import { yorumlar } from '../posts/yorumlar';
import { yayindakiHikayeler } from '../stories/bolumler';
import { hikayeKaydi } from '../stories/hikayelerKaydi';
import { type OrnekOkur, okurBul, okurlar } from './okurlar';
import { yeniUyeMi } from './ornekOkurlar';
import { gorunurMu, profilKaydi } from './profilKaydi';

/**
 * Section names on the left, post types on the right. The type "yorumlar" means reviews here,
 * while the section "yorumlar" holds comments and is handled before this table is used.
 */
const turler: Record<string, string> = {
  incelemeler: 'yorumlar',
  alintilar: 'sozler',
  iletiler: 'duvar',
  'okuma-hedefleri': 'okuma_hedefleri',
};

/**
 * Counts items by key, largest count first: a, b, b gives [b, 2], [a, 1]. The sort is stable, so
 * equal counts keep the order in which their keys first appeared.
 */
const grupla = <T>(liste: T[], anahtar: (oge: T) => string) => {
  const gruplar = new Map<string, number>();
  for (const oge of liste) gruplar.set(anahtar(oge), (gruplar.get(anahtar(oge)) ?? 0) + 1);
  return [...gruplar].toSorted(([, a], [, b]) => b - a);
};

/** A reader's library at a glance. */
function kitaplikGenelBakis(istek: Istek, okur: OrnekOkur) {
  // This one list feeds the counts by author, kind and year. Books without a sene are left out of
  // the years, and each year's sayfaSayisi adds up the pages of its own books.
  const okudu = okunanlar(okur);
  const raf = (ad: string) => rafOzeti(istek, okur, ad);
  const yazari = (adi: string) => yazarlar().find((yazar) => yazar.adi === adi);
  return {
    siralamalar: [
      {
        baslik: dilde(istek, 'En çok okuyanlar 48.', 'No. 48 most read', 'Ən çox oxuyanlar 48.'),
        link: { sayfa: 'okurlar', params: {} },
      },
    ],
    okuyor: raf('okuyorOlduklari'),
    okudu: raf('okuduklari'),
    okuduYazar: grupla(okudu, ({ yazar }) => yazar?.adi ?? '').flatMap(([yazi, sayi]) => {
      // Groups are keyed by name, so the author is looked up again for an id. Books without an
      // author fall under an empty name and drop out here if no author matches.
      const yazar = yazari(yazi);
      return yazar ? [{ id: yazar.id, yazi, sayi, yazar: yazarKaydi(istek, yazar) }] : [];
    }),
    okuduTur: grupla(okudu, ({ tur }) => tur).map(([yazi, sayi]) => ({ id: yazi, yazi, sayi })),
    okuduSene: grupla(
      okudu.filter(({ sene }) => sene),
      ({ sene }) => sene,
    )
      .toSorted(([a], [b]) => Number(b) - Number(a))
      .map(([yazi, sayi]) => ({
        id: yazi,
        yazi,
        sayi,
        sayfaSayisi: okudu.reduce(
          (toplam, kitap) => toplam + (kitap.sene === yazi ? kitap.sayfaSayisi : 0),
          0,
        ),
      })),
    incelemeSayisi: gonderiler().filter(
      (biri) => biri.uyeId === okur.id && biri.turu === 'yorumlar',
    ).length,
    puanSayisi: raf('puanlamalari').sayi,
    okuyacak: raf('okuyacaklari'),
    yarimBirakti: raf('yarimBiraktiklari'),
    begeniYazar: raf('begendigiYazar'),
    kutuphane: raf('kutuphanesi'),
    begeni: raf('begendigiKitap'),
    raflar: raflar(okur).map(({ id, baslik }) => ({ raf: { id, baslik }, ...raf(String(id)) })),
  };
}

function satirlari(istek: Istek, okur: OrnekOkur): object[] {
  const { bolum = '', q = '' } = istek.alanlar;
  if (bolum === 'kitaplari') {
    // New members are judged by the readings they have really entered, sample readers by their
    // fixed okudu. Zero gives an empty section instead of a summary full of zeros.
    const kitapVarMi = yeniUyeMi(okur.id) ? okumalar(okur).size : okur.okudu;
    return kitapVarMi
      ? [{ id: okur.id, renderTuru: 'kitaplikGenelBakis', veri: kitaplikGenelBakis(istek, okur) }]
      : [];
  }
  if (bolum === 'yorumlar') {
    return yorumlar()
      .filter(({ uyeId }) => uyeId === okur.id)
      .flatMap((yorum) => {
        // A comment whose post is gone is left out, as the row is the post with the comment added.
        const gonderi = gonderiler().find(({ id }) => id === yorum.gonderiId);
        return gonderi
          ? [{ ...gonderiKaydi(istek, gonderi), yorum: yorumSatiri(istek, yorum) }]
          : [];
      });
  }
  if (bolum === 'hikayeler') {
    return yayindakiHikayeler()
      .filter(({ uyeId }) => uyeId === okur.id)
      .map((hikaye) => hikayeKaydi(istek, hikaye));
  }
  // An own-key check, because a plain lookup would also find inherited names such as
  // "constructor". An empty bolum passes and means posts of every type.
  if (bolum && !Object.hasOwn(turler, bolum)) return [];
  const aranan = q.toLocaleLowerCase('tr');
  const bulunanlar = gonderiler()
    .filter(({ uyeId, turu }) => uyeId === okur.id && (!bolum || turu === turler[bolum]))
    .filter(({ yazi }) => yazi.toLocaleLowerCase('tr').includes(aranan));
  // Pins count only on the plain profile; in a section or a search every post scores 0, and the
  // stable sort leaves the order alone.
  const sabitMi = ({ id }: { id: number }) => (bolum || q ? 0 : sabitlenenler.varMi(okur, id));
  const liste = bulunanlar
    .toSorted((a, b) => sabitMi(b) - sabitMi(a))
    .map((gonderi): object => ({
      ...gonderiKaydi(istek, gonderi),
      ...(sabitMi(gonderi) && {
        ustYaziTuru: 'sabitlenmisGonderi',
        ustYazi: dilde(istek, 'Sabitlenmiş gönderi', 'Pinned post', 'Sabitlənmiş paylaşım'),
      }),
    }));
  // Somebody else's plain profile gets a row of suggestions after its second post. With fewer
  // posts splice puts it at the end, so it can be the only row.
  if (!bolum && !q && istek.uye?.id !== okur.id) {
    const oneriler = { id: `oneri-${okur.id}`, renderTuru: 'takipOnerileriLazy' };
    liste.splice(2, 0, { ...oneriler, okur: { id: okur.id, kadi: okur.kadi, adi: okur.adi } });
  }
  return liste;
}

export const yollar: Yollar = {
  // A user name, or the id of a member on their own profile.
  okurCekV2: (istek) => {
    const { id } = istek.alanlar;
    // The user name is tried first, so a reader named "12" wins over the one with id 12.
    const okur = okurlar().find(({ kadi }) => kadi === id) ?? okurBul(Number(id));
    if (!okur) {
      return {
        ...bulunamadi,
        hataMetni: dilde(istek, 'Okur bulunamadı.', 'Reader not found.', 'Oxucu tapılmadı.'),
      };
    }
    // A profile that the asker may not see still sends its header, with no rows.
    return {
      ...sayfala(gorunurMu(istek, okur) ? satirlari(istek, okur) : [], istek),
      okur: profilKaydi(istek, okur),
    };
  },
};
