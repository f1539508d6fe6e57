/*
 * Builds the records that readers get: a story for lists, the same story with what its page adds,
 * and a chapter with its text. hikayeProfili extends hikayeKaydi, and both draw on the published
 * chapters and their summed counts. What depends on the member, such as reading progress and
 * ratings, comes from hikayelerOkunan and falls away when nobody is signed in. Chapter texts go
 * from the editor's HTML through htmldenYazi to metinKaydi.
 */
import type {
  Hikaye,
  HikayeBolum,
  HikayeBolumLinki,
  HikayeBolumOzet,
} from '../../src/records/hikaye';
import { durumParcasi } from '../durumParcasi';
import { dilde, type Istek, tamAdres } from '../istek';
import { metinKaydi } from '../posts/metinKaydi';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import { type OrnekBolum, yayindakiBolumler } from './bolumler';
import { hikayeBul, type OrnekHikaye } from './hikayeler';
import { okumaDurumu, okunanlar, puanlar } from './hikayelerOkunan';
import { bolumYorumlari, yorumKaydi, yorumSayisi } from './yorumlar';

/** Views counted since the start: "b12" of a chapter, "h3" of a story. */
export const gosterimler = durumParcasi(() => new Map<string, number>());

/** A chapter that was published today has no readers yet. */
const okunmasi = ({ id, tarihsaat }: OrnekBolum) =>
  Date.now() / 1000 - tarihsaat < 86_400 ? 0 : id === 1 ? 12_340 : (id * 733) % 4100;
/**
 * Reads are derived from the id, and ratings and views from the reads. Chapter 12, older than a
 * day, has 12 * 733 % 4100 = 596 reads, 66 ratings and 1788 views, plus the views counted under
 * 'b12'.
 */
const bolumSayilari = (bolum: OrnekBolum) => ({
  sayiOkunma: okunmasi(bolum),
  sayiPuan: Math.round(okunmasi(bolum) / 9),
  sayiGosterim: okunmasi(bolum) * 3 + (gosterimler().get(`b${bolum.id}`) ?? 0),
  sayiYorum: yorumSayisi(bolum.id),
});

/** What a story's chapters have together. */
export function hikayeSayilari({ id }: OrnekHikaye) {
  // Drafts are left out, so a story without a published chapter has 0 everywhere, except for views
  // of the story itself.
  const hepsi = yayindakiBolumler(id).map(bolumSayilari);
  const topla = (ad: 'sayiOkunma' | 'sayiPuan' | 'sayiGosterim' | 'sayiYorum') =>
    hepsi.reduce((toplam, sayilar) => toplam + sayilar[ad], 0);
  return {
    sayiOkunma: topla('sayiOkunma'),
    sayiPuan: topla('sayiPuan'),
    sayiGosterim: topla('sayiGosterim') + (gosterimler().get(`h${id}`) ?? 0),
    sayiYorum: topla('sayiYorum'),
  };
}

/** The record that opens a chapter from a card or from the chapter before it. */
const bolumLinki = ({ id, seo_adi }: OrnekBolum, hikaye: OrnekHikaye): HikayeBolumLinki => ({
  id,
  seo_adi,
  hikayeSeoAdi: hikaye.seo_adi,
});

/**
 * yuzdelik stays undefined without a member, or when okunanlar has nothing for the chapter.
 */
const bolumOzeti = (istek: Istek, bolum: OrnekBolum, hikaye: OrnekHikaye): HikayeBolumOzet => ({
  ...bolumLinki(bolum, hikaye),
  hikayeId: hikaye.id,
  baslik: bolum.baslik,
  tarihsaat: bolum.tarihsaat,
  yuzdelik: istek.uye && okunanlar(istek.uye).get(bolum.id),
});

/**
 * The prefix keeps the text of story 3, 'hikaye-3', apart from that of chapter 3, 'bolum-3'.
 */
const aciklamasi = (istek: Istek, { id, aciklama }: OrnekHikaye) =>
  metinKaydi(istek, aciklama, `hikaye-${id}`)[1];

/**
 * Nine days in seconds: how long a chapter counts as new.
 */
const YENI = 86_400 * 9;

/** A story as lists carry it. */
export function hikayeKaydi(istek: Istek, hikaye: OrnekHikaye): Hikaye {
  const bolumler = yayindakiBolumler(hikaye.id);
  // When no chapter is next, okuItem is left out of the record altogether.
  const { basladiMi, kalan, siradaki, sira } = okumaDurumu(istek, hikaye);
  const sinir = Date.now() / 1000 - YENI;
  // Young enough and not yet in the member's okunanlar. These are counted only for a story that
  // the member has begun; for others the number is 0.
  const yeniMi = ({ id, tarihsaat }: OrnekBolum) =>
    tarihsaat > sinir && !!istek.uye && !okunanlar(istek.uye).has(id);
  return {
    id: hikaye.id,
    seo_adi: hikaye.seo_adi,
    baslik: hikaye.baslik,
    resim: tamAdres(istek, hikaye.resim),
    aciklamaParse: aciklamasi(istek, hikaye),
    sayiBolum: bolumler.length,
    ...hikayeSayilari(hikaye),
    isFinal: Number(hikaye.bittiMi),
    kalanBolumSayisi: kalan,
    yeniBolumSayisi: basladiMi ? bolumler.filter(yeniMi).length : 0,
    ...(siradaki && { okuItem: { ...bolumLinki(siradaki, hikaye), sira } }),
    uyarilar: hikaye.yetiskinMi
      ? [dilde(istek, 'Yetişkin içeriği', 'Adult content', 'Yetkin məzmunu')]
      : [],
    redSebepBaslik: hikaye.red?.[0] ?? '',
    redSebepAciklama: hikaye.red?.[1] ?? '',
    renderTuru: 'hikaye',
  };
}

/** What its own page knows besides. */
export function hikayeProfili(istek: Istek, hikaye: OrnekHikaye): Hikaye {
  const yazan = okurBul(hikaye.uyeId);
  // 1 means all rights reserved; any other value is shown as public domain.
  const haklar = hikaye.telifId === 1;
  return {
    ...hikayeKaydi(istek, hikaye),
    ...(yazan && { uye: okurKaydi(istek, yazan) }),
    telifBaslik: haklar
      ? dilde(istek, 'Tüm hakları saklıdır', 'All rights reserved', 'Bütün hüquqlar qorunur')
      : dilde(istek, 'Kamu malı', 'Public domain', 'İctimai mülkiyyət'),
    telifAciklama: haklar
      ? dilde(
          istek,
          'Yazarın izni olmadan kopyalanamaz, çoğaltılamaz ve başka yerde yayınlanamaz.',
          'It may not be copied or published elsewhere without the writer’s consent.',
          'Müəllifin icazəsi olmadan köçürülə və başqa yerdə yayımlana bilməz.',
        )
      : dilde(
          istek,
          'Herkes özgürce kopyalayabilir ve paylaşabilir.',
          'Everyone may copy and share it freely.',
          'Hamı sərbəst köçürə və paylaşa bilər.',
        ),
    bolumler: yayindakiBolumler(hikaye.id).map((bolum) => bolumOzeti(istek, bolum, hikaye)),
    duzenleYetki: Number(istek.uye?.id === hikaye.uyeId),
  };
}

/**
 * Replaced in a single pass, so '&amp;lt;' becomes '&lt;' and not '<'. It happens after the tags
 * are removed, which keeps a written '&lt;b&gt;' as text. A new entry also has to be added to the
 * pattern in htmldenYazi.
 */
const varliklar: Record<string, string> = {
  '&nbsp;': ' ',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
  '&amp;': '&',
};

/** The editor's HTML as the text that sample texts are written in. */
export const htmldenYazi = (html: string) =>
  html
    .replace(/<(b|strong)>(.*?)<\/\1>/gs, '**$2**')
    .replace(/<(i|em)>(.*?)<\/\1>/gs, '*$2*')
    .replace(/<br\s*\/?>/g, '\n')
    .replace(/<\/(p|div|h\d|li|blockquote)>/g, '\n\n')
    .replace(/<[^>]*>/g, '')
    .replace(/&(?:nbsp|lt|gt|quot|#39|amp);/g, (varlik) => varliklar[varlik] ?? varlik)
    .replace(/\n{3,}/g, '\n\n')
    .trim();

/** A chapter with its text. */
export function bolumProfili(istek: Istek, bolum: OrnekBolum): HikayeBolum | undefined {
  // hikayeBul passes over deleted stories, so their chapters give undefined here.
  const hikaye = hikayeBul(bolum.hikayeId);
  if (!hikaye) return undefined;
  const { uye } = istek;
  const { id, seo_adi, baslik } = hikaye;
  const bolumler = yayindakiBolumler(id);
  // Looks for the very same object, so bolum has to come from the shared list; a draft gives -1.
  const sira = bolumler.indexOf(bolum);
  // Without the check, a draft's -1 would make the first published chapter the next one. After the
  // last chapter there is none, and sonraki is left out.
  const sonraki = sira < 0 ? undefined : bolumler[sira + 1];
  return {
    ...bolumLinki(bolum, hikaye),
    hikayeId: id,
    baslik: bolum.baslik,
    hikayeBaslik: baslik,
    hikaye: { id, seo_adi, baslik, resim: tamAdres(istek, hikaye.resim) },
    uye: { adi: okurBul(hikaye.uyeId)?.adi },
    uyeId: hikaye.uyeId,
    metinParse: metinKaydi(istek, htmldenYazi(bolum.metinHtml), `bolum-${bolum.id}`)[1],
    ...(sonraki && { sonraki: bolumLinki(sonraki, hikaye) }),
    bolumler: bolumler.map((biri) => bolumOzeti(istek, biri, hikaye)),
    duzenleYetki: Number(uye?.id === hikaye.uyeId),
    uyePuan: (uye && puanlar(uye).get(bolum.id)) ?? 0,
    ...bolumSayilari(bolum),
    yorumlar: bolumYorumlari(bolum.id)
      .slice(0, 1)
      .map((yorum) => yorumKaydi(istek, yorum)),
  };
}
