/*
 * Serves the request pages: the filtered list, a single request, the check before an action, the
 * action itself, and sending a new request. The routes read form strings, convert them and leave
 * the state to istekKaydi. What a member may do is asked of izinliIslemler both before the form
 * opens and again when it is sent, since the request may have changed in between.
 */
import type { IstekIslemi } from '../../src/records/kutuphaneciIstegi';
import { bulunamadi, dilde, girisli, type Istek, sayfala, type Yollar } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import {
  acikMi,
  istegeAdimEkle,
  istekBul,
  istekEkle,
  istekKaydi,
  istekler,
  izinliIslemler,
  turAdi,
} from './istekKaydi';
import { kutuphaneciMi } from './kutuphaneciler';

const izinYok = (istek: Istek) => ({
  hata: 1,
  hataMesaji: dilde(
    istek,
    'Bu istekte işlem yapamazsınız.',
    "You can't act on this request.",
    'Bu istəkdə əməliyyat edə bilməzsiniz.',
  ),
});

export const yollar: Yollar = {
  'kutuphanecilik/istekler': girisli((istek) => {
    const { turu, turId, okurId, kutuphaneci } = istek.alanlar;
    const sahip = okurBul(Number(okurId));
    // An okurId overrides the other filters, so that reader's open and closed requests come
    // together. Otherwise state, kind and sender must all match; any turu but "cozumlenenler"
    // means open ones, and a turId of 0 means every kind.
    const liste = istekler().filter((kayit) => {
      if (Number(okurId)) return kayit.okurId === Number(okurId);
      return (
        acikMi(kayit) === (turu !== 'cozumlenenler') &&
        (!Number(turId) || kayit.turId === Number(turId)) &&
        kutuphaneciMi({ id: kayit.okurId }) === (kutuphaneci === '1')
      );
    });
    return {
      ...sayfala(
        liste.map((kayit) => istekKaydi(istek, kayit)),
        istek,
        8,
      ),
      istekTurleri: [
        { id: 0, baslik: dilde(istek, 'Bütün istekler', 'All kinds', 'Bütün istəklər') },
        ...[1, 2, 4].map((id) => ({ id, baslik: turAdi(istek, id) })),
      ],
      ...(sahip && { okur: okurKaydi(istek, sahip) }),
    };
  }),
  'kutuphanecilik/istek': girisli((istek) => {
    const kayit = istekBul(istek.alanlar.id);
    return kayit ? { istek: istekKaydi(istek, kayit) } : bulunamadi;
  }),
  'kutuphanecilik/istekler/islem-oncesi': girisli((istek) => {
    const kayit = istekBul(istek.alanlar.id);
    if (!kayit) return bulunamadi;
    // Only asks whether any action is allowed; which one is checked when the form is sent.
    return izinliIslemler(kayit, istek.uye) ? {} : izinYok(istek);
  }),
  'kutuphanecilik/istekler/islem-tamam': girisli((istek) => {
    const { id, islem, aciklama = '' } = istek.alanlar;
    const kayit = istekBul(id);
    if (!kayit) return bulunamadi;
    // hasOwn keeps inherited names such as "toString" from passing as actions. A member without
    // rights has an empty object here, and a missing islem becomes "", which is no key, so both
    // are refused.
    if (!Object.hasOwn(izinliIslemler(kayit, istek.uye) ?? {}, islem ?? '')) return izinYok(istek);
    if (!aciklama.trim()) {
      return {
        hata: 1,
        hataMesaji: dilde(
          istek,
          'Lütfen ne yaptığınızı kısaca yazın.',
          'Please write a few words about what you did.',
          'Zəhmət olmasa nə etdiyinizi qısaca yazın.',
        ),
      };
    }
    // The cast holds because islem was found among the allowed actions above.
    istegeAdimEkle(kayit, istek.uye, islem as IstekIslemi, aciklama);
    return { tamam: 1 };
  }),
  istekAciklama: girisli((istek) =>
    istek.alanlar.turId === '4'
      ? {}
      : {
          mesaj: dilde(
            istek,
            'Lütfen önce kitabın adıyla ve ISBN numarasıyla arayın: kitap başka bir baskıyla eklenmiş olabilir.',
            'Please search by title and ISBN first: the book may be here in another edition.',
            'Zəhmət olmasa əvvəlcə kitabın adı və ISBN nömrəsi ilə axtarın: kitab başqa nəşrlə əlavə edilmiş ola bilər.',
          ),
        },
  ),
  istekEkle: girisli(({ uye, alanlar }) => {
    const { baslik, yazar, yayinevi, sayfa, aciklama = '' } = alanlar;
    const turId = Number(alanlar.turId);
    // A missing, zero or non-numeric id becomes undefined, so the request counts as having no book
    // or author.
    const icerikId = Number(alanlar.icerikId) || undefined;
    // Any kind other than 2 or 4, NaN included, is stored as 1. The tabloId says what icerikId
    // points to: "1" a book, "2" an author; with icerikId 12 and tabloId "2" only yazarId is 12.
    istekEkle({
      okurId: uye.id,
      turId: turId === 2 || turId === 4 ? turId : 1,
      kitapId: alanlar.tabloId === '1' ? icerikId : undefined,
      yazarId: alanlar.tabloId === '2' ? icerikId : undefined,
      aciklama,
      baslik,
      yazar,
      yayinevi,
      sayfa,
    });
    return {};
  }),
};
