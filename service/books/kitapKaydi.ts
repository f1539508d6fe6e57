/*
 * Turns stored authors and books into the records that the app displays, with texts, numbers and
 * picture addresses fitted to the request. A book record describes one edition: its id is that
 * edition's, while ustBaskiId leads back to the book. The author record is nested in the book
 * record, and the reading button is looked up by edition id.
 */
import type { Kitap } from '../../src/records/kitap';
import type { Yazar } from '../../src/records/yazar';
import { azSira } from '../azSira';
import { dilde, type Istek, tamAdres } from '../istek';
import type { OrnekBaski, OrnekKitap, OrnekYazar } from './kitaplar';
import { yazarTurleri } from './ornekKitaplar';
import { okumaDurumuButonu } from './sheet/okumalar';

/** "7,1", in English "7.1". */
function puanYazisi(istek: Istek, puan: string) {
  const virgullu = puan.replace('.', ',');
  return dilde(istek, virgullu, puan, virgullu);
}

export function yazarKaydi(istek: Istek, yazar: OrnekYazar) {
  // An author without a genre gets empty names instead of a failed table lookup.
  const [en, az] = yazar.turu ? yazarTurleri[yazar.turu] : ['', ''];
  return {
    id: yazar.id,
    adi: yazar.adi,
    seo_adi: yazar.seo_adi,
    resim: tamAdres(istek, yazar.resim),
    puan: puanYazisi(istek, yazar.puan),
    turlerAdi: dilde(istek, yazar.turu, en, az),
    okudu: yazar.okudu,
    renderTuru: 'yazar',
  } satisfies Yazar;
}

/** A book, or one of its editions. */
export function kitapKaydi(istek: Istek, kitap: OrnekKitap, baski?: OrnekBaski) {
  // Without a chosen edition the first one stands in; its id equals the book's, so the record
  // still points to the book.
  const secili = baski ?? kitap.baskilar[0];
  const id = secili?.id ?? kitap.id;
  const no = secili?.baskiNo ?? 1;
  // The cover path takes the edition's id: for edition 3019, /resimler/kitaplar/19.svg becomes
  // /resimler/kitaplar/3019.svg. A book without a picture keeps its empty path, as the pattern
  // does not match.
  return {
    id,
    adi: kitap.adi,
    seo_adi: kitap.seo_adi,
    resim: tamAdres(istek, kitap.resim.replace(/^(\/resimler\/kitaplar\/)\d+/, `$1${id}`)),
    puan: puanYazisi(istek, kitap.puan),
    okudu: kitap.okuduDuz.toLocaleString(dilde(istek, 'tr', 'en', 'az')),
    okuduDuz: kitap.okuduDuz,
    yazarlar: kitap.yazar ? [yazarKaydi(istek, kitap.yazar)] : [],
    okumaDurumuButon: okumaDurumuButonu(istek, id),
    ustBaskiId: kitap.id,
    baskiBilgileriArray: {
      okunmaSayisi: secili?.okunmaSayisi,
      yayinevi: secili?.yayinevi,
      baskiYazi: dilde(istek, `${no}. Baskı`, `Edition ${no}`, `${azSira(no)} nəşr`),
      sayfaSayisi: secili?.sayfaSayisi,
    },
    renderTuru: 'kitap',
  } satisfies Kitap;
}
