/*
 * Lets members list their own stories and publish, finish, delete or reorder them and their
 * chapters. hikayemde and bolumumde carry the shared path: find the record, check that the story
 * belongs to the member, apply the change, stamp the story's time and answer with its fresh
 * record. The changes are made directly on the objects in the shared lists of hikayeler and
 * bolumler, so later requests see them.
 */
import { bulunamadi, type Cevap, dilde, girisli, type Istek, sayfala, type Yollar } from '../istek';
import type { OrnekOkur } from '../readers/okurlar';
import { hikayemKaydi } from './benimKaydi';
import { bolumBul, bolumler, hikayeYayindaMi, type OrnekBolum } from './bolumler';
import { hikayeBul, hikayeler, type OrnekHikaye } from './hikayeler';
import { hikayeSayilari } from './hikayelerKaydi';

export type UyeIstegi = Istek & { uye: OrnekOkur };
export const simdi = () => Math.floor(Date.now() / 1000);

/**
 * Gives undefined for somebody else's story as well as for a missing or deleted one, so callers
 * answer all three alike.
 */
export const hikayemiBul = ({ uye }: UyeIstegi, id: unknown) => {
  const hikaye = hikayeBul(id);
  return hikaye?.uyeId === uye.id ? hikaye : undefined;
};

/** Changes one of the member's stories and answers with it. */
const hikayemde = (degistir: (hikaye: OrnekHikaye, istek: UyeIstegi) => Cevap | undefined) =>
  girisli((istek) => {
    const hikaye = hikayemiBul(istek, istek.alanlar.id);
    if (!hikaye) return bulunamadi;
    const ek = degistir(hikaye, istek);
    hikaye.tarihsaat_d = simdi();
    // Built after the change, so the answer carries the new state; what degistir returned is added
    // last.
    return { hikayemItem: hikayemKaydi(istek, hikaye), ...ek };
  });

/** The same for a chapter. */
const bolumumde = (degistir: (bolum: OrnekBolum, istek: UyeIstegi) => void) =>
  girisli((istek) => {
    const bolum = bolumBul(istek.alanlar.id);
    // Without a chapter the id is undefined, which matches no story, and the next line answers for
    // both.
    const hikaye = hikayemiBul(istek, bolum?.hikayeId);
    if (!bolum || !hikaye) return bulunamadi;
    degistir(bolum, istek);
    hikaye.tarihsaat_d = simdi();
    return { hikayemItem: hikayemKaydi(istek, hikaye) };
  });

/**
 * Swaps a chapter with its neighbour in the same story. The list holds the chapters of all
 * stories, so the neighbour may stand further away: in A1, B1, A2, moving A2 up gives A2, B1, A1
 * and leaves B1 alone.
 */
function siraTasi(bolum: OrnekBolum, yukariMi: boolean) {
  const hepsi = bolumler();
  const kardesler = hepsi.filter(({ hikayeId }) => hikayeId === bolum.hikayeId);
  const komsu = kardesler[kardesler.indexOf(bolum) + (yukariMi ? -1 : 1)];
  // The first chapter cannot go up nor the last one down; the index then falls outside the
  // siblings.
  if (!komsu) return;
  // Both places are looked up before either is written, as the first write would put komsu in the
  // list twice.
  const [yeri, komsuYeri] = [hepsi.indexOf(bolum), hepsi.indexOf(komsu)];
  hepsi[yeri] = komsu;
  hepsi[komsuYeri] = bolum;
}

const siralar: Record<string, (a: OrnekHikaye, b: OrnekHikaye) => number> = {
  populer: (a, b) => hikayeSayilari(b).sayiOkunma - hikayeSayilari(a).sayiOkunma,
  yeni: (a, b) => b.id - a.id,
  eski: (a, b) => a.id - b.id,
};

export const yollar: Yollar = {
  'v2/hikayeler/hikayelerim': girisli((istek) => {
    const { turu, sirala = '' } = istek.alanlar;
    // 'yayindakiler' keeps what readers can find and 'taslaklar' all the rest, including stories
    // without a published chapter; with another turu both stay. With no sirala, the latest change
    // comes first.
    const benimkiler = hikayeler()
      .filter(({ uyeId, silindiMi }) => uyeId === istek.uye.id && !silindiMi)
      .filter((hikaye) => turu !== 'yayindakiler' || hikayeYayindaMi(hikaye))
      .filter((hikaye) => turu !== 'taslaklar' || !hikayeYayindaMi(hikaye))
      .toSorted(siralar[sirala] ?? ((a, b) => b.tarihsaat_d - a.tarihsaat_d));
    return sayfala(
      benimkiler.map((hikaye) => ({
        ...hikayemKaydi(istek, hikaye),
        renderTuru: 'benimHikayem',
      })),
      istek,
    );
  }),
  'v2/hikayeler/benimItem': girisli((istek) => {
    const hikaye = hikayemiBul(istek, istek.alanlar.id);
    return hikaye ? { itemim: hikayemKaydi(istek, hikaye) } : bulunamadi;
  }),
  'v2/hikayeler/yayinla': hikayemde((hikaye, { alanlar }) => {
    // A missing or zero isYayinla makes it a draft again.
    hikaye.taslakMi = !Number(alanlar.isYayinla);
    return undefined;
  }),
  'v2/hikayeler/finalAyarla': hikayemde((hikaye, { alanlar }) => {
    hikaye.bittiMi = !!Number(alanlar.isBitir);
    return undefined;
  }),
  'v2/hikayeler/sil': hikayemde((hikaye, istek) => {
    // The story stays in the list, but hikayeBul passes over it from now on.
    hikaye.silindiMi = true;
    return {
      bilgiMesaji: dilde(istek, 'Hikaye silindi.', 'The story was deleted.', 'Hekayə silindi.'),
    };
  }),
  'v2/hikayeler/resimKaldir': hikayemde((hikaye) => {
    hikaye.resim = '';
    return undefined;
  }),
  'v2/hikayeler/bolumler/yayinla': bolumumde((bolum, { alanlar }) => {
    bolum.yayinMi = !!Number(alanlar.isYayinla);
    // Taking a chapter back keeps its old time; publishing it again starts a new one.
    if (bolum.yayinMi) bolum.tarihsaat = simdi();
  }),
  'v2/hikayeler/bolumler/siraTasi': bolumumde((bolum, { alanlar }) =>
    siraTasi(bolum, !!Number(alanlar.isYukari)),
  ),
  'v2/hikayeler/bolumler/sil': bolumumde((bolum) => {
    bolumler().splice(bolumler().indexOf(bolum), 1);
  }),
};
