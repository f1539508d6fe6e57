/*
 * Handles the writing of posts and book quotes: loading them into a form, adding, editing, and
 * keeping unfinished quotes as drafts. A new entry goes through gonderiEkle first, because ekYaz
 * and yorumAyariYaz need its id; the reply is built last so that it shows what they stored. Title,
 * extra facts and quoted post live in the ekler map, keyed by post id, and reach the reader
 * through the ek function that ekYaz hangs on the post. Drafts sit in a separate list until they
 * are published or removed.
 */
import { kitapKaydi } from '../books/kitapKaydi';
import { kitapBul } from '../books/kitaplar';
import { dosyaBul } from '../dosyalar';
import { durumParcasi } from '../durumParcasi';
import { konuKaydi } from '../feed/konuKaydi';
import { konular } from '../feed/konular';
import { bulunamadi, dilde, girisli, hatali, type Istek, type Yollar } from '../istek';
import { gonderiAyarla } from './gonderiAyarlari';
import { gonderiKaydi } from './gonderiKaydi';
import { gonderiBul, gonderiEkle, type OrnekGonderi } from './gonderiler';
import { metinKaydi } from './metinKaydi';

type EkAlanlar = { baslik: string; ekbilgi: string; alintilanan?: number };

/** What members write beside the text: titles, extra facts, the quoted post. */
export const ekler = durumParcasi(() => new Map<number, EkAlanlar>());

export type AlintiTaslagi = {
  id: number;
  uyeId: number;
  kitapId: number;
  soz: string;
  /**
   * Kept as typed; it is turned into a number only when the quote is published.
   */
  sayfa: string;
  konuId: string;
  baslik: string;
  ekbilgi: string;
  /** Unix seconds. */
  tarihsaat: number;
};
export const alintiTaslaklari = durumParcasi((): AlintiTaslagi[] => []);

const simdi = () => Math.floor(Date.now() / 1000);
/**
 * Accepts raw request values: a missing id becomes NaN, which equals nothing, so the result is
 * undefined.
 */
export const konuBul = (id: unknown) => konular().find((konu) => konu.id === Number(id));
export const seciliKonu = (istek: Istek, id: unknown) => {
  const konu = konuBul(id);
  return konu && konuKaydi(istek, konu);
};

/**
 * Stores the extra fields and wraps the post's ek function, so fields from an earlier ek survive
 * unless they are overridden here. Each edit adds another layer around the previous one.
 */
export function ekYaz(gonderi: OrnekGonderi, alanlar: EkAlanlar) {
  ekler().set(gonderi.id, alanlar);
  const onceki = gonderi.ek;
  gonderi.ek = (istek) => {
    // Read when the post is rendered, not when it is wrapped. Older layers thus see the newest
    // values too, and a title that was cleared does not come back through them.
    const { baslik, alintilanan, ekbilgi } = ekler().get(gonderi.id) ?? alanlar;
    // An earlier ek may have filled alt; its other entries are merged below instead of being
    // replaced.
    const eski = (onceki?.(istek) ?? {}) as { alt?: object };
    const gonderisi = gonderiBul(alintilanan);
    const [yorumParse, yorumUzunParse] = metinKaydi(istek, gonderi.yazi, `gonderi-${gonderi.id}`);
    return {
      ...eski,
      ...(baslik && { baslikItem: { id: gonderi.id, adi: baslik, seo_adi: 'baslik' } }),
      ...(ekbilgi && { ekbilgi }),
      ...(gonderisi && {
        turu: 'gonderi_alintilamalar',
        alt: {
          ...eski.alt,
          gonderi_alintilamalar: {
            gonderi: gonderiKaydi(istek, gonderisi),
            ...(gonderi.yazi && { yorumParse, yorumUzunParse }),
          },
        },
      }),
    };
  };
}

export const yorumAyariYaz = (id: number, { yorumAyari, konuyaOzgu }: Istek['alanlar']) =>
  gonderiAyarla(id, {
    // "0" says that nothing was chosen.
    ...(Number(yorumAyari) && { yorumAyari }),
    ...(Number(konuyaOzgu) && { isKonuyaOzgu: 1 }),
  });

/**
 * Gives the post only to its writer. A post of someone else and an unknown id both yield
 * undefined, so callers answer bulunamadi for either.
 */
const kendiGonderisi = (istek: Istek, id: unknown) => {
  const gonderi = gonderiBul(id);
  return gonderi?.uyeId === istek.uye?.id ? gonderi : undefined;
};

export const yollar: Yollar = {
  'v2/gonderiler/iletiler/bilgiler': girisli((istek) => {
    const gonderi = kendiGonderisi(istek, istek.alanlar.id);
    if (!gonderi) return bulunamadi;
    const { baslik = '', alintilanan } = ekler().get(gonderi.id) ?? {};
    const alintilananGonderi = gonderiBul(alintilanan);
    return {
      konu: seciliKonu(istek, gonderi.konuId),
      konuId: gonderi.konuId ?? '',
      ileti: gonderi.yazi,
      baslik,
      ...(alintilananGonderi && {
        gonderi: gonderiKaydi(istek, alintilananGonderi),
        gonderiId: alintilanan,
      }),
    };
  }),
  iletiEkle: girisli((istek) => {
    const { ileti = '', baslik = '', konuId, gonderiId, resimIdler = '' } = istek.alanlar;
    // Resolved to the id of an existing post, so a made-up gonderiId counts as no quote and cannot
    // excuse an empty text.
    const alintilanan = gonderiBul(gonderiId)?.id;
    if (!ileti && !alintilanan)
      return hatali(
        istek,
        'Lütfen bir ileti yazınız',
        'Please write something',
        'Zəhmət olmasa bir ileti yazın',
      );
    // Image ids come as one comma-separated string. An id with no file yields an empty array,
    // which flatMap drops: with "3,99,5" and no file 99, two paths remain.
    const gonderi = gonderiEkle({
      turu: 'duvar',
      uyeId: istek.uye.id,
      yazi: ileti,
      konuId: konuBul(konuId)?.id,
      resimler: resimIdler.split(',').flatMap((id) => dosyaBul(Number(id))?.yol ?? []),
    });
    ekYaz(gonderi, { baslik, alintilanan, ekbilgi: '' });
    yorumAyariYaz(gonderi.id, istek.alanlar);
    return { gonderi: gonderiKaydi(istek, gonderi) };
  }),
  iletiDuzenle: girisli((istek) => {
    const { id, ileti = '', baslik = '', konuId } = istek.alanlar;
    const gonderi = kendiGonderisi(istek, id);
    if (!gonderi) return bulunamadi;
    // An unknown or missing konuId takes the post out of its topic.
    Object.assign(gonderi, { yazi: ileti, konuId: konuBul(konuId)?.id });
    // The order matters: the empty ekbilgi is only a default, the stored fields come next so that
    // the quoted post is kept, and the new title wins last.
    ekYaz(gonderi, { ekbilgi: '', ...ekler().get(gonderi.id), baslik });
    return { gonderi: gonderiKaydi(istek, gonderi) };
  }),

  'v2/konular/secili': (istek) => ({
    konuSecili: seciliKonu(istek, istek.alanlar.konuId),
    konuId: istek.alanlar.konuId,
  }),
  'v2/kitaplar/jsonCek': (istek) => {
    const kitap = kitapBul(Number(istek.alanlar.id));
    return kitap ? { kitap: kitapKaydi(istek, kitap) } : bulunamadi;
  },
  alintiCek: girisli((istek) => {
    const { id, taslakId } = istek.alanlar;
    // Matches the owner as well as the id, so another member's draft is not found and the search
    // goes on to posts.
    const taslak = alintiTaslaklari().find(
      (biri) => biri.id === Number(taslakId) && biri.uyeId === istek.uye.id,
    );
    if (taslak) {
      const { kitapId, konuId, soz, sayfa, baslik, ekbilgi } = taslak;
      const konuSecili = seciliKonu(istek, konuId);
      return { kitapid: kitapId, konuSecili, konuId, soz, sayfa, baslik, ekbilgi };
    }
    const gonderi = kendiGonderisi(istek, id);
    if (!gonderi) return bulunamadi;
    const { baslik = '', ekbilgi = '' } = ekler().get(gonderi.id) ?? {};
    return {
      kitapid: gonderi.kitapId,
      konuSecili: seciliKonu(istek, gonderi.konuId),
      konuId: gonderi.konuId ?? '',
      soz: gonderi.yazi,
      sayfa: gonderi.sayfa ?? '',
      baslik,
      ekbilgi,
    };
  }),
  alintiEkBilgiCek: girisli((istek) => ({
    ekBilgi:
      Number(istek.alanlar.kitapId) % 2
        ? dilde(istek, 'Can Yayınları', 'Penguin Classics', 'Qanun Nəşriyyatı')
        : '',
  })),
  alintiEkle: girisli((istek) => {
    const { soz = '', kitapid, sayfa = '', konuId = '', baslik = '', ekbilgi = '' } = istek.alanlar;
    const kitap = kitapBul(Number(kitapid));
    // The text needs at least 10 characters, for drafts as well: 9 are refused.
    if (!kitap || soz.length < 10) return bulunamadi;
    const taslaklar = alintiTaslaklari();
    const sira = taslaklar.findIndex((biri) => biri.id === Number(istek.alanlar.taslakId));
    // "1" saves a draft and stops before any post is made; "0" or a missing value goes on to
    // publish.
    if (Number(istek.alanlar.taslak)) {
      // A draft that was found keeps its id. Otherwise the id is one above the highest, and at
      // least 701: after 701 to 712 comes 713.
      const taslak = {
        id: taslaklar[sira]?.id ?? Math.max(700, ...taslaklar.map(({ id }) => id)) + 1,
        uyeId: istek.uye.id,
        kitapId: kitap.id,
        soz,
        sayfa,
        konuId,
        baslik,
        ekbilgi,
        tarihsaat: simdi(),
      };
      if (sira < 0) taslaklar.push(taslak);
      else taslaklar[sira] = taslak;
      return {};
    }
    // Publishing uses up the draft. The check is needed because splice(-1, 1) would remove the
    // last draft of the list.
    if (sira >= 0) taslaklar.splice(sira, 1);
    const gonderi = gonderiEkle({
      turu: 'sozler',
      uyeId: istek.uye.id,
      yazi: soz,
      kitapId: kitap.id,
      sayfa: Number(sayfa) || undefined,
      konuId: konuBul(konuId)?.id,
    });
    ekYaz(gonderi, { baslik, ekbilgi });
    yorumAyariYaz(gonderi.id, istek.alanlar);
    return { gonderi: gonderiKaydi(istek, gonderi) };
  }),
  alintiDuzenle: girisli((istek) => {
    const { id, soz = '', sayfa, konuId, baslik = '', ekbilgi = '' } = istek.alanlar;
    const gonderi = kendiGonderisi(istek, id);
    if (!gonderi) return bulunamadi;
    // A page that is empty, "0" or not a number is stored as undefined.
    Object.assign(gonderi, {
      yazi: soz,
      sayfa: Number(sayfa) || undefined,
      konuId: konuBul(konuId)?.id,
    });
    ekYaz(gonderi, { baslik, ekbilgi });
    return { gonderi: gonderiKaydi(istek, gonderi) };
  }),
  taslakKaldir: girisli(({ uye, alanlar }) => {
    const taslaklar = alintiTaslaklari();
    const sira = taslaklar.findIndex(
      (biri) => biri.id === Number(alanlar.id) && biri.uyeId === uye.id,
    );
    // Also keeps the -1 of a failed search away from splice, which would count it from the end of
    // the list.
    if (sira < 0) return bulunamadi;
    taslaklar.splice(sira, 1);
    return {};
  }),
};
