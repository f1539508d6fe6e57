/*
 * Keeps the requests that readers send to librarians and turns them into the records the client
 * shows. The list starts from the samples and is then changed in place: istekEkle puts a new
 * request at the front, and istegeAdimEkle appends a step and moves the state. izinliIslemler
 * decides from role, ownership, state and kind what a member may do, and istekKaydi sends that
 * along with the steps.
 */
import type { IstekIslemi, KutuphaneciIstegi } from '../../src/records/kutuphaneciIstegi';
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitapBul, yazarlar } from '../books/kitaplar';
import { durumParcasi } from '../durumParcasi';
import { dilde, type Istek } from '../istek';
import { metinKaydi } from '../posts/metinKaydi';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import { type IstekDurumu, ornekIstekler } from './istekOrnekleri';
import { kutuphaneciler, kutuphaneciMi } from './kutuphaneciler';

const SAAT = 3600;
const simdi = () => Math.floor(Date.now() / 1000);

type Adim = { okurId: number; tarihsaat: number; islem: IstekIslemi | 'istek'; aciklama: string };

/** The newest first. */
export const istekler = durumParcasi(() =>
  ornekIstekler.map(({ saat, not, durum = 'bekliyor', ...ornek }, sira) => {
    const tarihsaat = simdi() - saat * SAAT;
    // Picks the librarian who answered a sample, leaving out the one who sent it so that nobody
    // answers their own request. The sample at index 3, from reader 14, gets index 3 of the list,
    // which is reader 8.
    const kutuphaneci = kutuphaneciler.filter((id) => id !== ornek.okurId)[sira % 4] ?? 2;
    // The reverse of yeniDurumlar: the action that brings a request into each state. A note leaves
    // the state alone, so it stands for a request that still waits.
    const islemler: Record<IstekDurumu, IstekIslemi> = {
      bekliyor: 'notEkle',
      ilgileniliyor: 'ilgileniyorum',
      moderatorde: 'moderatoreYonlendir',
      cozuldu: 'istekTamamla',
      geriAlindi: 'geriAl',
    };
    const adimlar: Adim[] = [
      { okurId: ornek.okurId, tarihsaat, islem: 'istek', aciklama: ornek.aciklama },
    ];
    if (not) {
      // The answer falls a third of the way from the request to now, so it can't lie in the
      // future. For a request 7 hours old that is 8400 seconds after it was sent.
      const sonra = tarihsaat + Math.floor((saat * SAAT) / 3);
      adimlar.push({
        okurId: kutuphaneci,
        tarihsaat: sonra,
        islem: islemler[durum],
        aciklama: not,
      });
    }
    // Ids fall with the position, from 4120 for the newest sample, so the highest id plus one is
    // free for the next request.
    return { ...ornek, id: 4120 - sira, tarihsaat, durum, adimlar };
  }),
);
export type OrnekIstek = ReturnType<typeof istekler>[number];

/**
 * Accepts the raw form value; a missing or non-numeric id becomes NaN, which equals no id, and the
 * result is undefined.
 */
export const istekBul = (id: unknown) => istekler().find((istek) => istek.id === Number(id));

/**
 * Every id other than 1 and 2 gets the last title, 4 among them.
 */
export const turAdi = (istek: Istek, turId: number) =>
  turId === 1
    ? dilde(istek, 'Eksik kitap', 'Missing book', 'Çatışmayan kitab')
    : turId === 2
      ? dilde(istek, 'Eksik baskı', 'Missing edition', 'Çatışmayan nəşr')
      : dilde(istek, 'Eksik veya hatalı bilgi', 'Wrong information', 'Səhv məlumat');

const durumBilgisi = (istek: Istek, durum: IstekDurumu) =>
  ({
    bekliyor: { turu: 'turuncu', yazi: dilde(istek, 'Bekliyor', 'Waiting', 'Gözləyir') },
    ilgileniliyor: {
      turu: 'mavi',
      yazi: dilde(istek, 'İlgileniliyor', 'Being looked into', 'Baxılır'),
    },
    moderatorde: {
      turu: 'siyah',
      yazi: dilde(istek, 'Moderatörlerde', 'With the moderators', 'Moderatorlarda'),
    },
    cozuldu: { turu: 'success', yazi: dilde(istek, 'Çözümlendi', 'Solved', 'Həll edildi') },
    geriAlindi: { turu: 'dark', yazi: dilde(istek, 'Geri alındı', 'Taken back', 'Geri götürüldü') },
  })[durum];

const islemAdi = (istek: Istek, islem: Adim['islem']) =>
  ({
    istek: dilde(istek, 'istek gönderdi', 'sent the request', 'istək göndərdi'),
    ilgileniyorum: dilde(istek, 'ilgileniyor', 'looks into it', 'baxır'),
    notEkle: dilde(istek, 'not ekledi', 'added a note', 'qeyd əlavə etdi'),
    moderatoreYonlendir: dilde(
      istek,
      'moderatörlere yönlendirdi',
      'handed it to the moderators',
      'moderatorlara yönləndirdi',
    ),
    istekTamamla: dilde(istek, 'çözümledi', 'solved it', 'həll etdi'),
    geriAl: dilde(istek, 'geri aldı', 'took it back', 'geri götürdü'),
    kitapEkle: dilde(istek, 'kitabı ekledi', 'added the book', 'kitabı əlavə etdi'),
    baskiyiEkle: dilde(istek, 'baskıyı ekledi', 'added the edition', 'nəşri əlavə etdi'),
    kitapDuzenle: dilde(istek, 'kitabı düzenledi', 'edited the book', 'kitabı düzəltdi'),
    yazarDuzenle: dilde(istek, 'yazarı düzenledi', 'edited the author', 'müəllifi düzəltdi'),
  })[islem];

/**
 * Both solving and taking back close a request; the other three states count as open.
 */
export const acikMi = ({ durum }: OrnekIstek) => durum !== 'cozuldu' && durum !== 'geriAlindi';
/** How many requests of readers, or of librarians, wait. */
export const bekleyenSayisi = (kutuphanecilerinMi: boolean) =>
  istekler().filter(
    (istek) => acikMi(istek) && kutuphaneciMi({ id: istek.okurId }) === kutuphanecilerinMi,
  ).length;

/** What the member may do with a request; nobody else gets the field. */
export function izinliIslemler(kayit: OrnekIstek, uye: Istek['uye']) {
  const sahibiMi = uye?.id === kayit.okurId;
  // Someone who is not a librarian may act only on their own request, and only while it is open.
  // For anyone else the result is undefined, which istekKaydi turns into a missing field and the
  // routes into a refusal.
  if (!kutuphaneciMi(uye)) return sahibiMi && acikMi(kayit) ? { notEkle: 1, geriAl: 1 } : undefined;
  // Once closed, a request takes nothing but notes, even from a librarian who sent it.
  if (!acikMi(kayit)) return { notEkle: 1 };
  // For a request about an author that is being looked into, a librarian who didn't send it gets
  // notEkle, yazarDuzenle, moderatoreYonlendir and istekTamamla.
  return {
    ...(kayit.durum === 'bekliyor' && { ilgileniyorum: 1 }),
    notEkle: 1,
    ...(kayit.turId === 1 && { kitapEkle: 1 }),
    ...(kayit.turId === 2 && { baskiyiEkle: 1 }),
    ...(kayit.turId === 4 && (kayit.yazarId ? { yazarDuzenle: 1 } : { kitapDuzenle: 1 })),
    ...(kayit.durum !== 'moderatorde' && { moderatoreYonlendir: 1 }),
    istekTamamla: 1,
    ...(sahibiMi && { geriAl: 1 }),
  };
}

/** What the reader has filled in, in front of their own words. */
function istekMetni({ baslik, yazar, yayinevi, sayfa, aciklama }: OrnekIstek) {
  // Empty fields drop out before joining, so no stray commas appear. Title Jane Eyre, publisher
  // Random House and 344 pages give "**Jane Eyre**, Random House, 344 s." on the first line.
  const bilgiler = [baslik && `**${baslik}**`, yazar, yayinevi, sayfa && `${sayfa} s.`];
  return [bilgiler.filter(Boolean).join(', '), aciklama].filter(Boolean).join('\n');
}

export function istekKaydi(istek: Istek, kayit: OrnekIstek): KutuphaneciIstegi {
  const kitap = kayit.kitapId ? kitapBul(kayit.kitapId) : undefined;
  const yazar = yazarlar().find(({ id }) => id === kayit.yazarId);
  const islemler = izinliIslemler(kayit, istek.uye);
  return {
    id: kayit.id,
    tarihsaat: kayit.tarihsaat,
    turBaslik: turAdi(istek, kayit.turId),
    durumBilgi: durumBilgisi(istek, kayit.durum),
    icerikId: kayit.kitapId ?? kayit.yazarId ?? 0,
    ilgiliKitap: kitap && kitapKaydi(istek, kitap),
    ilgiliYazar: yazar && yazarKaydi(istek, yazar),
    ...(islemler && { islemler }),
    modlog: kayit.adimlar.map(({ okurId, tarihsaat, islem, aciklama }, sira) => {
      // The opening step shows the text built from the request's fields, not its own aciklama;
      // later steps show theirs. The index in the metinKaydi key stays fixed because steps are
      // only appended.
      const okur = okurBul(okurId);
      const yazi = islem === 'istek' ? istekMetni(kayit) : aciklama;
      return {
        okur: okur && okurKaydi(istek, okur),
        tarihsaat,
        islemBaslik: islemAdi(istek, islem),
        aciklamaParse: metinKaydi(istek, yazi, `istek-${kayit.id}-${sira}`)[1],
      };
    }),
    renderTuru: 'istek',
  };
}

/**
 * Actions missing here, such as notEkle or kitapEkle, leave the state as it is.
 */
const yeniDurumlar: { [Ad in IstekIslemi]?: IstekDurumu } = {
  ilgileniyorum: 'ilgileniliyor',
  moderatoreYonlendir: 'moderatorde',
  istekTamamla: 'cozuldu',
  geriAl: 'geriAlindi',
};

/**
 * Doesn't check permission: the caller must have tested the action against izinliIslemler first. A
 * note on a solved request keeps it solved.
 */
export function istegeAdimEkle(
  kayit: OrnekIstek,
  uye: { id: number },
  islem: IstekIslemi,
  aciklama: string,
) {
  kayit.adimlar.push({ okurId: uye.id, tarihsaat: simdi(), islem, aciklama });
  kayit.durum = yeniDurumlar[islem] ?? kayit.durum;
}

type YeniIstek = Omit<OrnekIstek, 'id' | 'tarihsaat' | 'durum' | 'adimlar'>;

export function istekEkle(yeni: YeniIstek) {
  const tarihsaat = simdi();
  const { okurId, aciklama } = yeni;
  // Goes in front to keep the newest first. The id is worked out before the insertion, and an
  // empty list would give 1.
  istekler().unshift({
    ...yeni,
    id: 1 + Math.max(0, ...istekler().map(({ id }) => id)),
    tarihsaat,
    durum: 'bekliyor',
    adimlar: [{ okurId, tarihsaat, islem: 'istek', aciklama }],
  });
}
