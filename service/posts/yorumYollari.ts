/*
 * Serves the discussion under a post: its sorted comments, the replies to one comment, and the
 * actions of writing, editing, deleting, liking, following and collapsing. Routes look up the post
 * or comment first and mostly answer bulunamadi when it is absent. Changes go to the shared
 * comment store before the reply is built, so the records and counts sent back already include
 * them.
 */
import { bulunamadi, dilde, girisli, type Istek, sayfala, type Yollar } from '../istek';
import { gonderiKaydi } from './gonderiKaydi';
import { gonderiBul, type OrnekGonderi } from './gonderiler';
import { yorumBegenisi, yorumKaydi, yorumSatiri } from './yorumKaydi';
import {
  begenilenYorumlar,
  gonderininYorumlari,
  kucultulenYorumlar,
  type OrnekYorum,
  takipEdilenYorumlar,
  yanitlari,
  yorumBul,
  yorumEkle,
  yorumSayisi,
  yorumSil,
} from './yorumlar';

/**
 * The position is the value of the sirala field and must match the order of siralaBasliklar: 0
 * most liked, 1 newest, 2 oldest. Age is judged by id, not by time.
 */
const siralamalar: ((a: OrnekYorum, b: OrnekYorum) => number)[] = [
  (a, b) => b.begeniSayisi - a.begeniSayisi,
  (a, b) => b.id - a.id,
  (a, b) => a.id - b.id,
];

/** The discussion of the fifth post has ended; the fourth warns its readers. */
function tartismaDurumu(istek: Istek, { id }: OrnekGonderi) {
  // Spreading false adds no field, so other posts give an empty object.
  return {
    ...(id === 5 && {
      yorumYapDisable: dilde(
        istek,
        'Bu gönderi yeni yorumlara kapatıldı.',
        'This post is closed to new comments.',
        'Bu paylaşım yeni şərhlərə bağlanıb.',
      ),
    }),
    ...(id === 4 && {
      yorumYapBilgi: dilde(
        istek,
        'Bu gönderi kitabın sonunu anlatıyor. Yorumlarda da sürprizbozan olabilir.',
        'This post tells the end of the book. The comments may too.',
        'Bu paylaşım kitabın sonunu danışır. Şərhlərdə də sonu yazıla bilər.',
      ),
    }),
  };
}

const gonderiSayisi = (gonderiId: number) => ({
  gonderi: { id: gonderiId, yorumSayisi: yorumSayisi(gonderiId) },
});

/**
 * Undefined for an unknown comment as well as for one that somebody else wrote.
 */
const kendiYorumu = ({ alanlar, uye }: Istek) => {
  const yorum = yorumBul(alanlar.yorumid);
  return yorum?.uyeId === uye?.id ? yorum : undefined;
};

export const yollar: Yollar = {
  gonderi: (istek) => {
    const gonderi = gonderiBul(istek.alanlar.islemid);
    if (!gonderi) return bulunamadi;
    // A missing or unknown value, such as "7", falls back to most liked.
    const sirala = siralamalar[Number(istek.alanlar.sirala)] ?? siralamalar[0];
    const liste = gonderininYorumlari(gonderi.id).toSorted(sirala);
    // Paging comes before rendering, so records and their replies are built only for the comments
    // of the requested page.
    const { gonderiler: sayfadakiler, ...sayfa } = sayfala(liste, istek);
    const satirlar = (sayfadakiler as OrnekYorum[]).map((yorum) => yorumSatiri(istek, yorum));
    return {
      ...sayfa,
      gonderiler: liste.length ? satirlar : [{ id: 'bos', renderTuru: 'bosYorum' }],
      gonderi: { ...gonderiKaydi(istek, gonderi), yorum: undefined },
      siralaBasliklar: [
        dilde(istek, 'Öne çıkanlar', 'Most liked', 'Seçilmişlər'),
        dilde(istek, 'En yeni', 'Newest', 'Ən yeni'),
        dilde(istek, 'En eski', 'Oldest', 'Ən köhnə'),
      ],
      ...tartismaDurumu(istek, gonderi),
    };
  },
  'v2/gonderiler/yorumlar/yanitlar/butunListe': (istek) => {
    // Finding the post through the comment covers both failures: without a comment, gonderi is
    // undefined too.
    const yorum = yorumBul(istek.alanlar.ustYorumId);
    const gonderi = yorum && gonderiBul(yorum.gonderiId);
    if (!gonderi) return bulunamadi;
    const yanitlar = yanitlari(yorum.id).map((yanit) => yorumKaydi(istek, yanit));
    return {
      ...sayfala(yanitlar, istek, 20),
      gonderi: { ...gonderiKaydi(istek, gonderi), yorum: undefined },
      yorum: yorumKaydi(istek, yorum),
    };
  },
  gonderi_yorum_kaydet: girisli(({ uye, alanlar }) => {
    const gonderi = gonderiBul(alanlar.islemid);
    if (!gonderi || !alanlar.yorum) return bulunamadi;
    yorumEkle({ gonderiId: gonderi.id, uyeId: uye.id, yazi: alanlar.yorum });
    return {};
  }),
  'v2/gonderiler/yorumlar/yanitlar/kaydet': girisli((istek) => {
    const { uye, alanlar } = istek;
    const yorum = yorumBul(alanlar.yorumId);
    if (!yorum || !alanlar.yanit) return bulunamadi;
    // Threads stay one level deep. Answering reply 12, which stands under comment 9, stores the
    // new reply under 9 as well.
    const yanit = yorumEkle({
      gonderiId: yorum.gonderiId,
      ustYorumId: yorum.ustYorumId || yorum.id,
      uyeId: uye.id,
      yazi: alanlar.yanit,
    });
    return { yanit: yorumKaydi(istek, yanit) };
  }),
  gonderi_yorum_duzenle: girisli((istek) => {
    const yorum = kendiYorumu(istek);
    if (!yorum || !istek.alanlar.yorum) return bulunamadi;
    // The duzenlendi mark makes yorumKaydi set gecmis to 1 in the comment's menu.
    Object.assign(yorum, { yazi: istek.alanlar.yorum, duzenlendi: true });
    return { yorum: yorumKaydi(istek, yorum) };
  }),
  gonderi_yorum_sil: girisli((istek) => {
    const yorum = yorumBul(istek.alanlar.yorumid);
    // Either the comment's writer or the owner of the post may delete it.
    const benimMi = [yorum?.uyeId, gonderiBul(yorum?.gonderiId)?.uyeId].includes(istek.uye.id);
    if (!yorum || !benimMi) return bulunamadi;
    yorumSil(yorum);
    // Looked up after the removal, so the parent's reply count no longer includes the deleted
    // reply. A top-level comment has no parent, and the yorum field is then left out.
    const ust = yorumBul(yorum.ustYorumId);
    return { ...gonderiSayisi(yorum.gonderiId), ...(ust && { yorum: yorumKaydi(istek, ust) }) };
  }),
  gonderi_yorum_begen: girisli((istek) => {
    const yorum = yorumBul(istek.alanlar.id);
    if (!yorum) return bulunamadi;
    // Must come before yorumBegenisi, which reads the member's like and the new total. The answer
    // is keyed by comment id.
    begenilenYorumlar.cevir(istek.uye, yorum.id);
    return { yorum: { [yorum.id]: yorumBegenisi(istek, yorum) } };
  }),
  gonderi_yorum_takipet: girisli(({ uye, alanlar }) => {
    takipEdilenYorumlar.cevir(uye, Number(alanlar.id));
    return {};
  }),
  'v2/gonderiler/yorumlar/kucult': girisli(({ uye, alanlar }) => {
    kucultulenYorumlar.cevir(uye, Number(alanlar.id));
    return {};
  }),
};
