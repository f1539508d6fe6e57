/*
 * Answers the search boxes. Each kind in kayitlar has a function that gives its candidates,
 * already in the form the reader gets; bul then filters and sorts them by the request, cuts the
 * number and wraps each as a search item. With no kind named, a query goes through five kinds and
 * an empty query through none.
 */
import type { AramaItem } from '../../src/forms/search/AramaItem';
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitaplar, yazarlar } from '../books/kitaplar';
import { raftaVarMi } from '../books/shelf/kitaplik';
import { izlenenKonular, konuKaydi } from '../feed/konuKaydi';
import { konular } from '../feed/konular';
import { dilde, type Istek, type Yollar } from '../istek';
import { okurKaydi, takipler } from '../readers/okurKaydi';
import { okurlar } from '../readers/okurlar';
import { dilindekilerOnce, suzVeSirala } from '../siralama';
import { hikayeKaydi } from '../stories/hikayelerKaydi';
import { bulunanHikayeler } from '../stories/hikayelerYollari';
import { diller, kitapTurleri, ulkeler } from './ornekSecenekler';

const EN_COK = 12;

type Kayit = AramaItem['icerik'] & { id: number | string; adi: string };

/** What can be searched, by kind. */
export const kayitlar: Record<string, (istek: Istek) => Kayit[]> = {
  // Books for which raftaVarMi holds are left out, and the author's name is added to the record.
  kitap: (istek) =>
    dilindekilerOnce(kitaplar(), istek)
      .filter(({ id }) => !raftaVarMi(istek, id))
      .map((kitap) => ({ ...kitapKaydi(istek, kitap), yazarAdi: kitap.yazar?.adi })),
  yazar: (istek) => dilindekilerOnce(yazarlar(), istek).map((yazar) => yazarKaydi(istek, yazar)),
  okur: (istek) => {
    const { uye, alanlar } = istek;
    const sadeceTakip = !!Number(alanlar.sadeceKarsilikliTakiplestiklerim);
    // An empty field splits into one empty string, which becomes 0, so the set then holds just 0.
    const haric = new Set((alanlar.haricUyeler ?? '').split(',').map(Number));
    // With sadeceTakip set, a visitor finds no one, as there is no follow list to look in.
    return okurlar()
      .filter(({ id, silinme }) => !silinme && id !== uye?.id && !haric.has(id))
      .filter(({ id }) => !sadeceTakip || (!!uye && takipler(uye).has(id)))
      .map((okur) => okurKaydi(istek, okur));
  },
  konu: (istek) => dilindekilerOnce(konular(), istek).map((konu) => konuKaydi(istek, konu)),
  // id and adi come after the spread so that they win; a story's title serves as its name, which
  // bul reads.
  hikaye: (istek) =>
    bulunanHikayeler(istek).map((hikaye) => ({
      ...hikayeKaydi(istek, hikaye),
      id: hikaye.id,
      adi: hikaye.baslik,
    })),
  tur: (istek) =>
    kitapTurleri.map(([seo_adi, ...adlar], sira) => ({
      id: sira + 1,
      seo_adi,
      adi: dilde(istek, ...adlar),
    })),
  dil: (istek) =>
    diller.map(([kod, ...adlar], sira) => {
      const adi = dilde(istek, ...adlar);
      return { id: sira + 1, kod, adi, baslik: adi };
    }),
  ulke: (istek) =>
    ulkeler.map(([kod, ...adlar], sira) => {
      const adi = dilde(istek, ...adlar);
      return { id: sira + 1, kod, adi, baslik: adi };
    }),
};
/**
 * tur, dil and ulke are not listed here, so ara searches them only when sadece names them.
 */
const hepsi = ['kitap', 'yazar', 'okur', 'konu', 'hikaye'];

/**
 * The cut comes after the filter, or matches past the first few would be lost.
 */
const bul = (istek: Istek, turu: string, enCok: number): AramaItem[] =>
  suzVeSirala((kayitlar[turu]?.(istek) ?? []) as (Kayit & { id: number })[], istek)
    .slice(0, enCok)
    .map((icerik) => ({
      turu,
      id: icerik.id,
      icerik,
      ...(turu !== 'okur' && { name: icerik.adi }),
    }));

export const yollar: Yollar = {
  ara: (istek) => {
    const { alanlar } = istek;
    const { q = '', sadece = '' } = alanlar;
    // A named kind is listed even without a query, up to 12 items. Across the five kinds each
    // gives at most 4, so 20 in total.
    const turler = Object.hasOwn(kayitlar, sadece) ? [sadece] : q ? hepsi : [];
    const yeniGrupMu = alanlar.yeniGrupLusturLinki === '1' && !q;
    return {
      kelime: q,
      sonuclar: [
        ...(yeniGrupMu ? [{ turu: 'yeniGrup', id: 'yeniGrup', icerik: { id: 'yeniGrup' } }] : []),
        ...turler.flatMap((turu) => bul(istek, turu, turler.length > 1 ? 4 : EN_COK)),
      ],
    };
  },
  konularV2: (istek) => ({
    konular: dilindekilerOnce(konular(), istek)
      .slice(0, 8)
      .map((konu) => konuKaydi(istek, konu)),
  }),
  konuArama: (istek) => ({
    liste: suzVeSirala(dilindekilerOnce(konular(), istek), istek).map((konu) => ({
      ...konuKaydi(istek, konu),
      ...(izlenenKonular.varMi(istek.uye, konu.id) && {
        kaynak: dilde(istek, 'Takip ettiğiniz konu', 'You follow it', 'İzlədiyiniz mövzu'),
      }),
    })),
  }),
};
