/*
 * Makes up a member's notifications from the sample readers and posts and serves them as a paged
 * list that can be filtered. Rows are built afresh on each request and not stored; their ids
 * depend only on position, so a notification can be found again by id in a newly built list. The
 * one thing kept per member is the unseen count, which the list route sets to 0 and the exported
 * counter reads.
 */
import type { Okur } from '../../src/records/okur';
import { kitapBul } from '../books/kitaplar';
import { uyeParcasi } from '../durumParcasi';
import { dilde, girisli, type Istek, sayfala, tamAdres, type Yollar } from '../istek';
import { gonderiler } from '../posts/gonderiler';
import { okurKaydi } from '../readers/okurKaydi';
import { okurlar } from '../readers/okurlar';
import { yeniUyeMi } from '../readers/ornekOkurlar';

/** How many notifications a member has not seen. */
const gorulmeyenler = uyeParcasi((id) => ({ sayi: yeniUyeMi(id) ? 0 : 3 }));
export const yeniBildirimSayisi = (uye: { id: number }) => gorulmeyenler(uye).sayi;

/**
 * In seconds, as the row times are.
 */
const SAAT = 3600;
const turler = [
  'begen',
  'yorum',
  'takipet',
  'bahsetme',
  'paylas',
  'alintila',
  'takipIstegi',
  'yanit',
];

/**
 * All eight texts are built, then one is picked by kind; an unknown kind gives an empty string.
 */
const yazisi = (istek: Istek, turu: string) =>
  ({
    begen: dilde(istek, 'gönderinizi beğendi.', 'liked your post.', 'paylaşımınızı bəyəndi.'),
    yorum: dilde(
      istek,
      'gönderinize yorum yaptı: "Ben de aynı yerde durup kaldım."',
      'commented on your post: "I stopped at the same page."',
      'paylaşımınıza şərh yazdı: "Mən də elə orada dayandım."',
    ),
    yanit: dilde(
      istek,
      'yorumunuza yanıt verdi.',
      'replied to your comment.',
      'şərhinizə cavab verdi.',
    ),
    takipet: dilde(
      istek,
      'sizi takip etmeye başladı.',
      'began to follow you.',
      'sizi izləməyə başladı.',
    ),
    takipIstegi: dilde(
      istek,
      'sizi takip etmek istiyor.',
      'asked to follow you.',
      'sizi izləmək istəyir.',
    ),
    bahsetme: dilde(
      istek,
      'bir gönderide sizden bahsetti.',
      'mentioned you in a post.',
      'bir paylaşımda sizi qeyd etdi.',
    ),
    paylas: dilde(
      istek,
      'gönderinizi yeniden paylaştı.',
      'reposted your post.',
      'paylaşımınızı yenidən paylaşdı.',
    ),
    alintila: dilde(
      istek,
      'gönderinizi alıntıladı.',
      'quoted your post.',
      'paylaşımınızdan sitat gətirdi.',
    ),
  })[turu] ?? '';

function bildirimler(istek: Istek): object[] {
  const simdi = Date.now() / 1000;
  const digerleri = okurlar().filter(({ id, silinme }) => id !== istek.uye?.id && !silinme);
  // Wraps round the other readers, so a row number past the end still finds one; with no other
  // readers the index is NaN and the result undefined.
  const okur = (no: number) => {
    const secilen = digerleri[no % digerleri.length];
    return secilen ? okurKaydi(istek, secilen) : undefined;
  };
  /** One of those who have asked to follow: after an answer they do, or were turned down. */
  const isteyen = (no: number) => {
    const kayit = okur(no + 6);
    return kayit && { ...kayit, istekRedEdildi: kayit.istekVarMi || kayit.seniTakipEdiyor ? 0 : 1 };
  };
  // Row times go back by a growing gap, so the list is newest first: row 0 is 0.3 hours old, row 5
  // is 20.3 and row 6 is 29.1. A new member gets no rows.
  return Array.from({ length: yeniUyeMi(istek.uye?.id ?? 0) ? 0 : 34 }, (_, no) => {
    const bildiri = turler[no % turler.length] ?? 'begen';
    const gonderi = gonderiler()[no];
    const kitap = gonderi?.kitapId ? kitapBul(gonderi.kitapId) : undefined;
    // True for rows 0, 12 and 24 of the 34; these show two readers and a kalanSayi of 4, 16 and
    // 28.
    const cokMu = (bildiri === 'begen' || bildiri === 'paylas') && no % 3 === 0;
    const takipMi = bildiri.startsWith('takip');
    const uye = bildiri === 'takipIstegi' ? isteyen(no) : okur(no);
    return {
      id: 5000 + no,
      bildiren: 1,
      bildiri,
      uye,
      uyeler: cokMu ? [okur(no), okur(no + 5)] : [],
      kalanSayi: cokMu && no % 2 === 0 ? 4 + no : 0,
      yazi: yazisi(istek, bildiri),
      tarihsaat: Math.floor(simdi - (0.3 + no * no * 0.8) * SAAT),
      ...(!takipMi && kitap && { resim: tamAdres(istek, kitap.resim), isResimKitap: 1 }),
      link: takipMi
        ? { sayfa: '[id]', params: { id: uye?.kadi } }
        : { sayfa: 'gonderi/[id]', params: { id: String(gonderi?.id ?? 1) } },
    };
  });
}

/**
 * takipler has two uses: it is a filter, and its kinds are left out of the unfiltered list.
 */
const suzgecler: Record<string, string[]> = {
  bahsetmeler: ['bahsetme', 'alintila'],
  yorumlar: ['yorum', 'yanit'],
  takipler: ['takipet', 'takipIstegi'],
};

export const yollar: Yollar = {
  bildirimler: girisli((istek) => {
    const { filtre = '', sayfa } = istek.alanlar;
    const istenen = suzgecler[filtre];
    const hepsi = bildirimler(istek) as {
      bildiri: string;
      tarihsaat: number;
      uye: Okur;
    }[];
    const liste = hepsi.filter(({ bildiri }) =>
      istenen ? istenen.includes(bildiri) : !suzgecler.takipler?.includes(bildiri),
    );
    // Only the unfiltered first page clears the count, and the page number must be sent: a missing
    // one becomes NaN.
    if (Number(sayfa) === 1 && !filtre) gorulmeyenler(istek.uye).sayi = 0;
    // With no row older than 24 hours this is -1 and no heading is added. In the unfiltered list,
    // which has lost the follow kinds, row 7 is the first old one, at index 5, and the heading
    // goes before it.
    const eskiler = liste.findIndex(({ tarihsaat }) => tarihsaat < Date.now() / 1000 - 24 * SAAT);
    const zamanli = filtre
      ? liste
      : liste.flatMap((satir, no) =>
          no === eskiler
            ? [
                { renderTuru: 'zaman', label: dilde(istek, 'Daha önce', 'Earlier', 'Daha əvvəl') },
                satir,
              ]
            : [satir],
        );
    // Taken from hepsi, since the unfiltered liste has lost its follows; rows 2 and 10 are the two
    // picked.
    const yeniler = hepsi.filter(({ bildiri }) => bildiri === 'takipet').slice(0, 2);
    return {
      ...sayfala(zamanli, istek, 20),
      filtreler: [
        { seo: '', baslik: dilde(istek, 'Tümü', 'All', 'Hamısı') },
        { seo: 'yorumlar', baslik: dilde(istek, 'Yorumlar', 'Comments', 'Şərhlər') },
        { seo: 'bahsetmeler', baslik: dilde(istek, 'Bahsetmeler', 'Mentions', 'Qeydlər') },
      ],
      takiplerItem: {
        uyeler: yeniler.map(({ uye }) => uye),
        yazi: yeniler.map(({ uye }) => uye.adi).join(', '),
        sayi: yeniler.length,
        nokta: yeniler.length ? 1 : 0,
      },
    };
  }),
  bildirimGoruldu: girisli((istek) => ({
    bildirim: (bildirimler(istek) as { id: number }[]).find(
      ({ id }) => id === Number(istek.alanlar.bildirimId),
    ),
  })),
  tokenKaydet: girisli(() => ({})),
};
