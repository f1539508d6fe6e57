/*
 * Lets a signed-in member load, draft and publish a review of a book. A published review is a post
 * found by member and book, while a draft sits in a map of the member's own until publishing
 * removes it. Loading prefers the published text, then the draft, then a blank form. Each handler
 * first resolves the id sent through kitapBul, so all editions of a book share one review and one
 * draft.
 */
import { uyeParcasi } from '../durumParcasi';
import { bulunamadi, dilde, girisli, type Istek, type Yollar } from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiEkle, gonderiler } from '../posts/gonderiler';
import { ekler, ekYaz, konuBul, seciliKonu, yorumAyariYaz } from '../posts/yazma';
import { kitapKaydi } from './kitapKaydi';
import { kitapBul } from './kitaplar';
import { okumalar } from './sheet/okumalar';

type IncelemeTaslagi = { inceleme: string; baslik: string; konuId: string };

/** Unpublished reviews of a member, by book. */
const taslaklar = uyeParcasi(() => new Map<number, IncelemeTaslagi>());

/**
 * Publishing looks here first and edits what it finds, which keeps a member to one review per
 * book.
 */
const incelemeBul = (uyeId: number, kitapId: number) =>
  gonderiler().find(
    (biri) => biri.turu === 'yorumlar' && biri.uyeId === uyeId && biri.kitapId === kitapId,
  );

/**
 * Missing fields become empty strings, so calling this with an empty object also gives the blank
 * form.
 */
const alanlari = ({ inceleme = '', baslik = '', konuId = '' }: Istek['alanlar']) => ({
  inceleme,
  baslik,
  konuId,
});

export const yollar: Yollar = {
  'v2/uye/kitap/inceleme': girisli((istek) => {
    const kitap = kitapBul(Number(istek.alanlar.kitapId));
    if (!kitap) return bulunamadi;
    const yayindaki = incelemeBul(istek.uye.id, kitap.id);
    const { inceleme, baslik, konuId } = yayindaki
      ? {
          inceleme: yayindaki.yazi,
          baslik: ekler().get(yayindaki.id)?.baslik,
          konuId: yayindaki.konuId,
        }
      : (taslaklar(istek.uye).get(kitap.id) ?? alanlari({}));
    return {
      incelemeVeri: {
        inceleme,
        baslik,
        konuId,
        seciliKonu: seciliKonu(istek, konuId),
        islemId: yayindaki?.id ?? '',
        aciklama: yayindaki
          ? ''
          : dilde(
              istek,
              'Kitabın sonunu ele veren cümlelerden kaçının.',
              'Please do not give away the ending.',
              'Kitabın sonunu açıqlayan cümlələrdən qaçının.',
            ),
        kitap: kitapKaydi(istek, kitap),
      },
    };
  }),
  'v2/uye/kitap/incelemeTaslakGuncelle': girisli(({ uye, alanlar }) => {
    const kitap = kitapBul(Number(alanlar.kitapId));
    if (!kitap) return bulunamadi;
    // The key is the book's own id, not the one sent: a draft saved from edition 3019 is found
    // again from book 19.
    taslaklar(uye).set(kitap.id, alanlari(alanlar));
    return {};
  }),
  kitapIncelemeKaydet: girisli((istek) => {
    const { uye } = istek;
    const kitap = kitapBul(Number(istek.alanlar.kitapId));
    const { inceleme: yazi, baslik, konuId } = alanlari(istek.alanlar);
    // An empty text is refused like an unknown book, before any post or draft is touched.
    if (!kitap || !yazi) return bulunamadi;
    const eski = incelemeBul(uye.id, kitap.id);
    const gonderi =
      eski ?? gonderiEkle({ turu: 'yorumlar', uyeId: uye.id, yazi, kitapId: kitap.id });
    // A rating of 0 counts as none, so the post then keeps the rating it has.
    const puan = okumalar(uye).get(kitap.id)?.puan || gonderi.puan;
    // An unknown or empty topic is written as undefined, which clears one chosen earlier.
    Object.assign(gonderi, { yazi, puan, konuId: konuBul(konuId)?.id });
    ekYaz(gonderi, { baslik, ekbilgi: '' });
    // Comment settings are taken only on first publication; a later edit leaves them as they are.
    if (!eski) yorumAyariYaz(gonderi.id, istek.alanlar);
    taslaklar(uye).delete(kitap.id);
    return { gonderi: gonderiKaydi(istek, gonderi) };
  }),
};
