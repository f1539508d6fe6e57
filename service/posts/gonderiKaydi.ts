/*
 * Builds the record in which the app receives a post. `gonderiKaydi` puts it together from
 * `gonderiDurumu`, the part that a member's press can change, and `gonderiGovdesi`, the body that
 * depends on the kind. The press handlers answer with `gonderiDurumu` alone. The exported
 * selections hold what members have liked, reposted and saved; they are read here and changed by
 * those handlers.
 */
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitapBul, type OrnekKitap } from '../books/kitaplar';
import { konular } from '../feed/konular';
import { type Istek, tamAdres } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import { uyeSecimleri } from '../uyeSecimleri';
import { analizSayisi } from './gonderiAnalizi';
import { gonderiAyarlari } from './gonderiAyarlari';
import { gonderiDebug } from './gonderiDebug';
import type { OrnekGonderi } from './gonderiler';
import { metinKaydi } from './metinKaydi';
import { oneCikanYorum } from './yorumKaydi';
import { yorumSayisi } from './yorumlar';

export const begenilenler = uyeSecimleri([2, 5]);
export const paylasilanlar = uyeSecimleri([3]);
export const arti1lenenler = uyeSecimleri<number>();
/** Kind and id of whatever was saved: "sozler:12". */
export const kaydedilenler = uyeSecimleri([
  'uyeler:3',
  'yazarlar:1',
  'kitaplar:7',
  'yorumlar:6',
  'kitaplar:2',
  'duvar:4',
  'sozler:2',
]);

/** What a post is saved under: a video by its own id, a quoting post by that kind. */
export function kayitAnahtari(istek: Istek, { id, turu, ek }: OrnekGonderi) {
  // `ek` can replace the kind and the id, so the key follows what the app sees in the record and
  // not what is stored. Building one record thus runs `ek` twice, here and in `gonderiKaydi`.
  const asil = { turu, icerikid: id, ...ek?.(istek) };
  return `${asil.turu}:${asil.icerikid}`;
}

/** A book as posts carry it. */
export const gonderiKitabi = (istek: Istek, kitap: OrnekKitap) => ({
  ...kitapKaydi(istek, kitap),
  ilkYazar: kitap.yazar?.adi ?? '',
  baskiBilgileriArray: kitap.baskilar[0],
});

/**
 * Quotations and reviews carry their book. Every other kind falls through to the wall form at the
 * end, including kinds whose `ek` then puts its own `alt` in place of this one.
 */
function gonderiGovdesi(istek: Istek, gonderi: OrnekGonderi) {
  const [kisa, uzun] = metinKaydi(istek, gonderi.yazi, `gonderi-${gonderi.id}`);
  const kitap = gonderi.kitapId ? kitapBul(gonderi.kitapId) : undefined;
  // Without a book this is `undefined`, and spreading that adds no field.
  const kitabi = kitap && { kitaplar: gonderiKitabi(istek, kitap) };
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
  // Picture ids are the post's id times ten plus the position: the third picture of post 3006 is
  // 30062. An eleventh would get 30070, the id of the first picture of post 3007.
  return {
    duvar: { durumParse: kisa, durumUzunParse: uzun },
    resimler: gonderi.resimler.map((yol, no) => ({
      id: gonderi.id * 10 + no,
      resim: tamAdres(istek, yol),
      width: 800,
      height: 600,
      genislikKontrol: 1,
    })),
  };
}

/** What others have done with a sample post by now. */
const simdiyeKadar = ({ yeniMi }: OrnekGonderi, sayi: number) => (yeniMi ? 0 : sayi);

/** What a member's press changes of a post. */
export function gonderiDurumu(istek: Istek, gonderi: OrnekGonderi) {
  const { uye } = istek;
  const { id, begeniSayisi } = gonderi;
  const { isKonuyaOzgu = 0, isArsiv = 0 } = gonderiAyarlari(id);
  // The remainders give each sample post steady numbers without storing them: post 3004 starts
  // with 7 reposts, 0 quotes and 1 for `arti1Sayisi`. A new post starts these at 0. Members' own
  // presses come on top through `fark`.
  return {
    id,
    isKonuyaOzgu,
    isArsiv,
    isArsivGizlendi: isArsiv,
    begeniSayisi: begeniSayisi + begenilenler.fark(id),
    paylasimSayisi: simdiyeKadar(gonderi, id % 9) + paylasilanlar.fark(id),
    alintiSayisi: simdiyeKadar(gonderi, id % 4),
    arti1Sayisi: simdiyeKadar(gonderi, id % 3) + arti1lenenler.fark(id),
    buton: {
      begeni: begenilenler.varMi(uye, id),
      paylas: paylasilanlar.varMi(uye, id),
      arti1: arti1lenenler.varMi(uye, id),
      kaydetDurum: kaydedilenler.varMi(uye, kayitAnahtari(istek, gonderi)) ? '2' : '1',
    },
  };
}

export function gonderiKaydi(istek: Istek, gonderi: OrnekGonderi) {
  const { id, turu, uyeId, puan, konuId, kitapId } = gonderi;
  const yazan = okurBul(uyeId);
  const konu = konular().find((biri) => biri.id === konuId);
  // Later spreads win, so `ek` has the last word over every field above it. Fields in conditional
  // spreads are missing altogether when there is nothing to tell; a `puan` of 0 is left out like a
  // missing one. The views begin between 90 and 9089: post 3001 gives 1839613, remainder 3613, so
  // 3703.
  return {
    ...gonderiDurumu(istek, gonderi),
    turu,
    ...(turu === 'yorumlar' && { turualt: 'kitaplar' }),
    icerikid: id,
    icerikidalt: kitapId,
    uye: yazan && okurKaydi(istek, yazan),
    tarihsaat: gonderi.tarihsaat,
    ...(konu && { konu: { id: konu.id, adi: konu.adi, seo_adi: konu.seo_adi } }),
    alt: gonderiGovdesi(istek, gonderi),
    ...(puan && { govde: [{ baslik: '', puan, max: 10, isPuan: 1 }] }),
    yorumSayisi: yorumSayisi(id),
    yorum: oneCikanYorum(istek, id),
    gosterimSayisi: simdiyeKadar(gonderi, 90 + ((id * 613) % 9000)) + analizSayisi(id, 'stats'),
    istatistikButonu: 1,
    istatistikButonuDetaylar: istek.uye?.id === uyeId ? 1 : 0,
    renderTuru: 'gonderi',
    ...gonderiDebug(istek, gonderi),
    ...gonderi.ek?.(istek),
  };
}
