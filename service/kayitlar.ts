/*
 * Turns the sample data into the records that the app reads, as they look to whoever asks. Records
 * nest: a post holds its writer and its body, and the body's text holds whole reader and book
 * records wherever it mentions one. The request travels through each call, as it carries the
 * address for pictures, the language and the asker's own follows, likes and blocks. Without a
 * signed-in state those fall back to plain defaults. Nothing here writes to the store.
 */
import type { Kitap } from '../src/api/kayit/kitap';
import type { Konu } from '../src/api/kayit/konu';
import type { Okur } from '../src/api/kayit/okur';
import type { Yazar } from '../src/api/kayit/yazar';
import type { MetinParse, ParseParcasi } from '../src/ui/text/metinParse';
import { yazarTurleri } from './data/kitaplar';
import {
  kitapBul,
  type OrnekBaski,
  type OrnekGonderi,
  type OrnekKitap,
  type OrnekKonu,
  type OrnekOkur,
  type OrnekYazar,
} from './depo';
import { dilde, type Istek } from './istek';

// Sample records in the form that the app reads, seen through the eyes of whoever asks.

const resmi = (istek: Istek, yol: string) => (yol ? `${istek.adres}${yol}` : '');
/**
 * Takes undefined as 0, so the durum?. lookups need no case of their own for a visitor without
 * state.
 */
const var01 = (durum: boolean | undefined) => (durum ? 1 : 0);

export function yazarKaydi(istek: Istek, yazar: OrnekYazar) {
  // The table holds just the English and Azerbaijani names, since turu itself is the Turkish one.
  // An author without a turu gets an empty text in each language.
  const [en, az] = yazar.turu ? yazarTurleri[yazar.turu] : ['', ''];
  return {
    id: yazar.id,
    adi: yazar.adi,
    seo_adi: yazar.seo_adi,
    resim: resmi(istek, yazar.resim),
    puan: yazar.puan,
    turlerAdi: dilde(istek, yazar.turu, en, az),
    okudu: yazar.okudu,
    renderTuru: 'yazar',
  } satisfies Yazar;
}

/** A book, or one of its editions. */
export function kitapKaydi(istek: Istek, kitap: OrnekKitap, baski?: OrnekBaski) {
  // Without a given edition the first one stands for the book, and a book with no editions falls
  // back to its own id and number 1.
  const secili = baski ?? kitap.baskilar[0];
  const id = secili?.id ?? kitap.id;
  const no = secili?.baskiNo ?? 1;
  // The id and the picture follow the edition while ustBaskiId keeps the book's own id. The first
  // run of digits in the picture's path is replaced, so /resimler/kitaplar/12.svg becomes 2012.svg
  // for edition 2012.
  return {
    id,
    adi: kitap.adi,
    seo_adi: kitap.seo_adi,
    resim: resmi(istek, kitap.resim.replace(/\d+/, String(id))),
    puan: kitap.puan,
    okudu: kitap.okuduDuz.toLocaleString(dilde(istek, 'tr', 'en', 'az')),
    okuduDuz: kitap.okuduDuz,
    yazarlar: kitap.yazar ? [yazarKaydi(istek, kitap.yazar)] : [],
    okumaDurumuButon: {
      yazi: dilde(istek, 'Okuma durumu', 'Reading status', 'Oxu vəziyyəti'),
      durum: 0,
    },
    ustBaskiId: kitap.id,
    baskiBilgileriArray: {
      okunmaSayisi: secili?.okunmaSayisi,
      yayinevi: secili?.yayinevi,
      baskiYazi: dilde(istek, `${no}. Baskı`, `Edition ${no}`, `${no}-ci nəşr`),
      sayfaSayisi: secili?.sayfaSayisi,
    },
    renderTuru: 'kitap',
  } satisfies Kitap;
}

export function okurKaydi(istek: Istek, okur: OrnekOkur) {
  // Here durum and uye belong to the asker, while okur is the reader being shown.
  const { durum, uye } = istek;
  const engelledimMi = var01(durum?.engellenen.has(okur.id));
  // A blocked reader's button offers to lift the block instead of following. With no entry in
  // takip the state is '1'. Whether the reader follows back is made up from the id: 8 does, 9 does
  // not.
  const takip = {
    turu: engelledimMi ? 'engelKaldir' : 'takip',
    takipDurumu: durum?.takip.get(okur.id) ?? '1',
    seniTakipEdiyor: okur.id % 4 === 0 ? 1 : 0,
  };
  // The follow button is left out of the asker's own record. Without a signed-in reader the ids
  // differ, so it stays in.
  return {
    id: okur.id,
    kadi: okur.kadi,
    adi: okur.adi,
    resim: resmi(istek, okur.resim),
    resimB: resmi(istek, okur.resim),
    kapak_resim: resmi(istek, okur.kapak),
    kapak_resimB: resmi(istek, okur.kapak),
    isGizli: okur.isGizli,
    onay: okur.onay,
    premium: okur.premium,
    silinme: okur.silinme,
    okudu: okur.okudu,
    isSpam: 0,
    beniEngelledi: 0,
    engelledimMi,
    susturdumMu: var01(durum?.sessiz.has(okur.id)),
    seniTakipEdiyor: takip.seniTakipEdiyor,
    ...(uye?.id !== okur.id && { takipButon: takip }),
    renderTuru: 'okur',
  } satisfies Okur;
}

/**
 * The member count is the sample figure plus the stored members who follow the topic: 120 and two
 * followers give 122.
 */
export const konuKaydi = (istek: Istek, konu: OrnekKonu) =>
  ({
    id: konu.id,
    adi: konu.adi,
    seo_adi: konu.seo_adi,
    resim: resmi(istek, konu.resim),
    uyeSayisi:
      konu.uyeSayisi + [...istek.depo.uyeler.values()].filter((u) => u.konular.has(konu.id)).length,
    gundemSayisi: konu.gundemSayisi,
    isTakip: var01(istek.durum?.konular.has(konu.id)),
    renderTuru: 'konu',
  }) satisfies Konu;

/**
 * Passing this length only sets a flag in metinKaydi; the text is not cut.
 */
const KISA = 280;
/**
 * Beyond this length the short form is really cut.
 */
const UZUN = 700;
/**
 * Each alternative has its own group, so a match fills exactly one of the four. The g flag is
 * required by matchAll.
 */
const isaretler = /@([\w.]+)|\{([^}]+)\}|\*\*([^*]+)\*\*|\*([^*]+)\*/g;

/** A sample text with its @readers, {books}, **bold** and *slanted* words. */
function parcala(istek: Istek, yazi: string): (string | ParseParcasi)[] {
  const parcalar: (string | ParseParcasi)[] = [];
  let son = 0;
  for (const bulunan of yazi.matchAll(isaretler)) {
    const [hepsi, kadi, kitapAdi, kalin, egik] = bulunan;
    const okur = istek.depo.okurlar.find((o) => o.kadi === kadi);
    const kitap = istek.depo.kitaplar.find((k) => k.adi === kitapAdi);
    // At most one branch applies, as only one group is filled. A name that no reader or book has
    // leaves parca undefined.
    const parca =
      (okur && { type: 'okurKadiler', item: okurKaydi(istek, okur) }) ??
      (kitap && { type: 'kitapIdler', item: kitapKaydi(istek, kitap) }) ??
      (kalin && { type: 'kalin', item: kalin }) ??
      (egik && { type: 'egik', item: egik });
    if (!parca) continue;
    // If the store has the book, "Oku {Emma} *hemen*" gives "Oku ", the book, " " and the slanted
    // word.
    parcalar.push(yazi.slice(son, bulunan.index), parca);
    son = bulunan.index + hepsi.length;
  }
  // Adds what follows the last mark and drops the empty strings that arise when marks touch each
  // other or an end of the text.
  return [...parcalar, yazi.slice(son)].filter((parca) => parca !== '');
}

/** The short and the full form of a text. */
function metinKaydi(istek: Istek, yazi: string, key: string): [MetinParse, MetinParse] {
  const uzunMu = yazi.length > UZUN;
  const uzun = { parse: parcala(istek, yazi), key, dolu: 1 };
  // Cuts at the last space at or before position 700, so no word is split. With that space at 694,
  // 694 characters stay.
  const kisa = uzunMu ? yazi.slice(0, yazi.lastIndexOf(' ', UZUN)) : yazi;
  // A text of 200 characters sets neither flag, 300 sets isKisaKisaltma with the text whole, and
  // 900 sets isUzunKisaltma with the text cut. Both forms carry the same key.
  return [
    {
      ...uzun,
      parse: parcala(istek, kisa),
      isUzunKisaltma: uzunMu,
      isKisaKisaltma: !uzunMu && yazi.length > KISA,
    },
    uzun,
  ];
}

function gonderiGovdesi(istek: Istek, gonderi: OrnekGonderi) {
  const { depo } = istek;
  const [kisa, uzun] = metinKaydi(istek, gonderi.yazi, `gonderi-${gonderi.id}`);
  const kitap = gonderi.kitapId ? kitapBul(depo, gonderi.kitapId) : undefined;
  // baskiBilgileriArray comes after the spread on purpose: it replaces the one from kitapKaydi
  // with the first edition as stored.
  const kitabi = kitap && {
    kitaplar: {
      ...kitapKaydi(istek, kitap),
      ilkYazar: kitap.yazar?.adi ?? '',
      baskiBilgileriArray: kitap.baskilar[0],
    },
  };
  // yazarlar is a single record here, unlike the list inside a book record, and is left out when
  // the book has no author.
  if (gonderi.turu === 'sozler') {
    return {
      sozler: { sozParse: kisa, sozUzunParse: uzun, sayfa: gonderi.sayfa },
      ...kitabi,
      ...(kitap?.yazar && { yazarlar: yazarKaydi(istek, kitap.yazar) }),
    };
  }
  if (gonderi.turu === 'yorumlar') {
    return { yorumlar: { yorumParse: kisa, yorumUzunParse: uzun }, ...kitabi };
  }
  // Other kinds of post take this form. Picture ids are the post's id times ten plus the position,
  // so post 12 with three pictures has 120 to 122; more than ten would run into the ids of post
  // 13.
  return {
    duvar: { durumParse: kisa, durumUzunParse: uzun },
    resimler: Array.from({ length: gonderi.resimSayisi }, (_, no) => ({
      id: gonderi.id * 10 + no,
      resim: resmi(istek, `/resimler/gonderiler/${gonderi.id * 10 + no}.svg`),
      width: 800,
      height: 600,
      genislikKontrol: 1,
    })),
  };
}

/** What a member's press changes of a post. */
export function gonderiDurumu({ depo, durum }: Istek, { id, turu, begeniSayisi }: OrnekGonderi) {
  // Likes of stored members are added to the sample figure, so begeniSayisi itself is not changed
  // by a press.
  const begenenler = [...depo.uyeler.values()].filter((u) => u.begenilenGonderiler.has(id));
  return {
    id,
    begeniSayisi: begeniSayisi + begenenler.length,
    buton: {
      begeni: var01(durum?.begenilenGonderiler.has(id)),
      paylas: 0,
      kaydetDurum: durum?.kaydedilenler.has(`${turu}:${id}`) ? '2' : '1',
    },
  };
}

export function gonderiKaydi(istek: Istek, gonderi: OrnekGonderi) {
  const { depo } = istek;
  const { id, turu, uyeId, puan, konuId, kitapId, yorumlar } = gonderi;
  const yazan = depo.okurlar.find((okur) => okur.id === uyeId);
  const konu = depo.konular.find((biri) => biri.id === konuId);
  // An unknown writer leaves uye undefined, while an unknown topic or a missing rating drops the
  // whole field. The share, quote and view counts are made up from the id and stay steady: post 12
  // gets 3 shares, 0 quotes and 90 + 7356 = 7446 views.
  return {
    ...gonderiDurumu(istek, gonderi),
    turu,
    ...(turu === 'yorumlar' && { turualt: 'kitaplar' }),
    icerikid: id,
    icerikidalt: kitapId,
    uye: yazan && okurKaydi(istek, yazan),
    tarihsaat: gonderi.tarihsaat,
    ...(konu && { konu: { id: konu.id, adi: konu.adi } }),
    alt: gonderiGovdesi(istek, gonderi),
    ...(puan && { govde: [{ baslik: '', puan, max: 10, isPuan: 1 }] }),
    paylasimSayisi: id % 9,
    alintiSayisi: id % 4,
    yorumSayisi: yorumlar.length,
    gosterimSayisi: 90 + ((id * 613) % 9000),
    renderTuru: 'gonderi',
  };
}
