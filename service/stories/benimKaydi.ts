/*
 * Builds the records that writers get of their own stories and chapters. Unlike the records for
 * readers, these include drafts, with the flags for published, finished and deleted. hikayemKaydi
 * collects the chapters in their order and passes each one through bolumumKaydi.
 */
import type { HikayeBolumOzet, HikayemItem } from '../../src/records/hikaye';
import { dilde, type Istek, tamAdres } from '../istek';
import { hikayeninBolumleri, hikayeYayindaMi, kelimeSayisi, type OrnekBolum } from './bolumler';
import type { OrnekHikaye } from './hikayeler';
import { hikayeSayilari, htmldenYazi } from './hikayelerKaydi';

/**
 * Characters of the preview. A text of exactly 110 stays whole; a longer one is cut there and gets
 * an ellipsis.
 */
const ILK_SOZLER = 110;

/** A chapter as its writer sees it. */
export function bolumumKaydi(
  istek: Istek,
  bolum: OrnekBolum,
  { id, seo_adi }: OrnekHikaye,
): HikayeBolumOzet {
  // Folds line breaks and the asterisks of bold and italics into single spaces, so 'Ağ **qar**
  // yağdı' reads 'Ağ qar yağdı'.
  const yazi = htmldenYazi(bolum.metinHtml).replace(/[*\s]+/g, ' ');
  return {
    id: bolum.id,
    seo_adi: bolum.seo_adi,
    hikayeId: id,
    hikayeSeoAdi: seo_adi,
    baslik: bolum.baslik || dilde(istek, 'Adsız bölüm', 'Untitled chapter', 'Adsız bölüm'),
    isYayin: Number(bolum.yayinMi),
    tarihsaat_d: bolum.tarihsaat_d,
    sayiKelime: kelimeSayisi(bolum),
    metinFirst: yazi.length > ILK_SOZLER ? `${yazi.slice(0, ILK_SOZLER).trimEnd()}…` : yazi,
  };
}

/** A story as its writer manages it. */
export function hikayemKaydi(istek: Istek, hikaye: OrnekHikaye): HikayemItem {
  const bolumler = hikayeninBolumleri(hikaye.id);
  // The other chapters count as drafts: of 3 chapters with 2 published, sayiTaslak is 1.
  const sayiBolum = bolumler.filter(({ yayinMi }) => yayinMi).length;
  return {
    id: hikaye.id,
    seo_adi: hikaye.seo_adi,
    baslik: hikaye.baslik,
    resim: tamAdres(istek, hikaye.resim),
    tarihsaat_d: hikaye.tarihsaat_d,
    isTaslak: Number(hikaye.taslakMi),
    isYayin: Number(hikayeYayindaMi(hikaye)),
    isFinal: Number(hikaye.bittiMi),
    silinme: Number(hikaye.silindiMi),
    sayiBolum,
    sayiTaslak: bolumler.length - sayiBolum,
    sayiToplamBolum: bolumler.length,
    ...hikayeSayilari(hikaye),
    redSebepBaslik: hikaye.red?.[0] ?? '',
    redSebepAciklama: hikaye.red?.[1] ?? '',
    bolumler: bolumler.map((bolum) => bolumumKaydi(istek, bolum, hikaye)),
  };
}
