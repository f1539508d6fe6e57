/*
 * Gives the menu of a post and carries out what its rows offer. `menu` chooses the rows by who
 * asks: a visitor, the writer or another member. The handlers mostly come from `gonderide`, its
 * stricter form `yazarinda`, and `sil`, which differ in whose press counts and what is answered.
 * They write to the same settings and selections that `menu` reads, so the next menu shows the
 * change.
 */
import { bulunamadi, dilde, girisli, type Isleyici, type Istek, type Yollar } from '../istek';
import {
  akistaGizlenenler,
  bildirimAlanlar,
  gonderiAyarla,
  gonderiAyarlari,
  sabitlenenler,
} from './gonderiAyarlari';
import { arti1lenenler, gonderiDurumu } from './gonderiKaydi';
import { gonderiBul, gonderiler, type OrnekGonderi } from './gonderiler';

/**
 * The request as `girisli` hands it to its handler, taken from its signature so that the two can't
 * drift apart.
 */
type Uyeli = Parameters<Parameters<typeof girisli>[0]>[0];

/** The two states of a menu switch. */
const durumNo = (acik: number) => (acik ? 2 : 1);

/** The rows to delete and to edit: the app has no editor for a post that quotes another, nor for a reading record. */
function duzenlemeSatirlari(istek: Istek, { turu: kayittaki, ek }: OrnekGonderi) {
  // The kind from `ek` wins over the stored one, as it does in the finished record.
  const { turu } = { turu: kayittaki, ...ek?.(istek) };
  if (turu === 'okumalar') return {};
  return {
    kaldir: dilde(istek, 'Gönderiyi sil', 'Delete post', 'Paylaşımı sil'),
    ...(turu !== 'gonderi_alintilamalar' && {
      duzenle: dilde(istek, 'Düzenle', 'Edit', 'Düzəliş et'),
    }),
  };
}

function menu(istek: Istek, gonderi: OrnekGonderi) {
  const { uye } = istek;
  const { id, uyeId, konuId } = gonderi;
  const { yorumAyari = '2', problem = 0, suphe = 0 } = gonderiAyarlari(id);
  // Without a member there are no switches to show, so only reporting is left. The code below
  // relies on `uye` being set.
  if (!uye) return { bildir: 1 };
  // A post is either the member's own, with pinning, comment and archive settings, or another's,
  // with reporting and hiding. The rows for the administrator's account come on top in both cases.
  return {
    bildirimDurumu: durumNo(bildirimAlanlar.varMi(uye, id)),
    ...(uye.id === uyeId
      ? {
          sabitDurumu: durumNo(sabitlenenler.varMi(uye, id)),
          yorumAyari,
          isKonuAyariVar: konuId ? 1 : 0,
          isArsivButonu: 1,
          ...duzenlemeSatirlari(istek, gonderi),
        }
      : { bildir: 1, akistaGizle: durumNo(akistaGizlenenler.varMi(uye, id)) }),
    ...(uye.kadi === 'mehmet' && {
      gecmis: 1,
      spamKontrolIsProblemli: problem,
      spamKontrolIsSupheli: suphe,
    }),
  };
}

/** A member's press on a post: what it changes, and the post as it is then. */
const gonderide = (islem: (gonderi: OrnekGonderi, istek: Uyeli) => void): Isleyici =>
  girisli((istek) => {
    const gonderi = gonderiBul(istek.alanlar.id);
    if (!gonderi) return bulunamadi;
    // The change comes before the answer is built, so the app gets the new counts and buttons. An
    // `islem` that decides to do nothing still leads to a normal answer with the state as it was.
    islem(gonderi, istek);
    return { gonderi: { [gonderi.id]: gonderiDurumu(istek, gonderi) } };
  });

/**
 * A press by anyone but the writer changes nothing, and the answer is the post's current state,
 * not an error.
 */
const yazarinda = (islem: (gonderi: OrnekGonderi, istek: Uyeli) => void) =>
  gonderide((gonderi, istek) => {
    if (gonderi.uyeId === istek.uye.id) islem(gonderi, istek);
  });

const sil = (bul: (gonderi: OrnekGonderi, id: number) => boolean): Isleyici =>
  girisli(({ uye, alanlar }) => {
    // The writer is part of the search, not a check after it: several readers may have reviewed
    // the same book, and the member's own review must be the one found.
    const sira = gonderiler().findIndex(
      (gonderi) => gonderi.uyeId === uye.id && bul(gonderi, Number(alanlar.id)),
    );
    // `findIndex` gives -1 when nothing fits, and `splice(-1, 1)` would remove the last post of
    // the list, hence the test. Deleting works on the array that `gonderiler()` returns, so that
    // must be the stored list itself.
    const [silinen] = sira < 0 ? [] : gonderiler().splice(sira, 1);
    return silinen ? { gonderi: { id: silinen.id, gizleRender: true } } : bulunamadi;
  });

export const yollar: Yollar = {
  // Not wrapped in `girisli`, because visitors get a menu too.
  gonderiMenu: (istek) => {
    const gonderi = gonderiBul(istek.alanlar.id);
    return gonderi ? { menu: menu(istek, gonderi) } : bulunamadi;
  },
  gonderi_takipet: gonderide(({ id }, { uye }) => bildirimAlanlar.cevir(uye, id)),
  gonderi_sabitle: yazarinda(({ id }, { uye }) => sabitlenenler.cevir(uye, id)),
  // Its cards give way to what the reader can do about it.
  gonderi_gizle: girisli(({ uye, alanlar }) => {
    // One lookup serves as the check that the post exists; `oneriGizle` is read after the change
    // and so tells the new state.
    const id = gonderiBul(alanlar.id)?.id;
    if (!id) return bulunamadi;
    akistaGizlenenler.cevir(uye, id);
    return { gonderi: { id, oneriGizle: akistaGizlenenler.varMi(uye, id) } };
  }),
  'v2/yonetim/gonderiler/spamKontrolGuncelle': gonderide(({ id }, { uye, alanlar }) => {
    if (uye.kadi !== 'mehmet') return;
    const istenen = Number(alanlar.istenen);
    // One route sets either mark. `gonderiAyarla` merges, so the mark that isn't named keeps its
    // value.
    gonderiAyarla(id, alanlar.isProblemDuzelt === '1' ? { problem: istenen } : { suphe: istenen });
  }),
  'v2/gonderiler/diger/arsivAyarla': yazarinda(({ id }, { alanlar }) =>
    gonderiAyarla(id, { isArsiv: Number(alanlar.yeniDurum) }),
  ),
  'v2/gonderiler/diger/konuyaOzguAyarla': yazarinda(({ id }, { alanlar }) =>
    gonderiAyarla(id, { isKonuyaOzgu: Number(alanlar.yeniDurum) }),
  ),
  'v2/gonderiler/yorumlar/ayarAyarla': yazarinda(({ id }, { alanlar }) =>
    gonderiAyarla(id, { yorumAyari: alanlar.ayar }),
  ),
  'v2/gonderiler/diger/arti1Ekle': gonderide(({ id }, { uye, alanlar }) => {
    // The app names the wanted state.
    if (alanlar.ekle === '1') arti1lenenler.kumesi(uye).add(id);
    else arti1lenenler.kumesi(uye).delete(id);
  }),
  'v2/okurlar/okurluk/bilgicik': (istek) => ({
    sikiOkurluk: dilde(
      istek,
      'Son üç ayda en az beş kitap bitirenler',
      'Finished at least five books in the last three months',
      'Son üç ayda ən azı beş kitab bitirənlər',
    ),
    sikiTakipcilik: dilde(
      istek,
      'Gönderilerinize sık sık yorum yapanlar',
      'Often comment on your posts',
      'Paylaşımlarınıza tez-tez şərh yazanlar',
    ),
  }),
  alintiKaldir: sil(({ id }, istenen) => id === istenen),
  iletiKaldir: sil(({ id }, istenen) => id === istenen),
  // A review is named by its book.
  kitapIncelemeSil: sil(({ turu, kitapId }, istenen) => turu === 'yorumlar' && kitapId === istenen),
};
