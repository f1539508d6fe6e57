/*
 * Builds a sample discussion under each post and keeps it, with later additions and removals, in
 * one shared array. yorumlariYap walks the posts and appends each comment followed directly by its
 * replies, so a comment's replies sit in the order they were made. The lookups filter that array
 * afresh on each call. yorumEkle and yorumSil change it in place, which relies on yorumlar()
 * handing back the same array every time.
 */
import { kitaplar } from '../books/kitaplar';
import { durumParcasi } from '../durumParcasi';
import { okurBul, okurlar } from '../readers/okurlar';
import { yeniUyeMi } from '../readers/ornekOkurlar';
import { uyeSecimleri } from '../uyeSecimleri';
import { gonderiler, type OrnekGonderi } from './gonderiler';
import { yanitMetinleri, yorumMetinleri } from './yorumMetinleri';

export type OrnekYorum = {
  id: number;
  gonderiId: number;
  /** For a reply: the comment that it answers; 0 for a comment. */
  ustYorumId: number;
  uyeId: number;
  yazi: string;
  /** Unix seconds. */
  tarihsaat: number;
  begeniSayisi: number;
  duzenlendi?: boolean;
};

export const begenilenYorumlar = uyeSecimleri<number>([3]);
export const takipEdilenYorumlar = uyeSecimleri<number>();
export const kucultulenYorumlar = uyeSecimleri<number>();

/** The first posts have a discussion of each kind. */
const sayilar: Record<number, [yorum: number, yanit: number]> = {
  1: [9, 3],
  2: [48, 34],
  3: [0, 0],
  4: [1, 0],
  5: [4, 1],
};
/**
 * Posts without an entry above get counts worked out from their id: post 6 gets 30 % 8 = 6
 * comments and 1 + 6 % 4 = 3 replies, post 7 gets 3 comments and 0 replies.
 */
const sayilari = ({ id }: OrnekGonderi) => sayilar[id] ?? [(id * 5) % 8, id % 3 ? 0 : 1 + (id % 4)];

/** Written the way the app writes it: a book is named by its id. */
const etiketle = (yazi: string) =>
  yazi.replace(/\{([^}]+)\}/g, (hepsi, adi) => {
    const kitap = kitaplar().find((biri) => biri.adi === adi);
    return kitap ? `#k:${kitap.id}` : hepsi;
  });

function yorumlariYap(): OrnekYorum[] {
  const simdi = Math.floor(Date.now() / 1000);
  const hepsi: OrnekYorum[] = [];
  for (const gonderi of gonderiler()) {
    const dil = okurBul(gonderi.uyeId)?.dil ?? 'tr';
    const yazanlar = okurlar().filter((okur) => okur.dil === dil && !yeniUyeMi(okur.id));
    const [yorumSayisi, yanitSayisi] = sayilari(gonderi);
    const ekle = (metinler: string[], no: number, ust?: OrnekYorum, onEk = '') => {
      // The parent's id shifts the choice, so replies under different comments don't all start
      // with the same reader. With no reader in the language the index is NaN, and the comment
      // falls to member 1.
      const yazan =
        yazanlar[(gonderi.id * 3 + no * 5 + (ust ? ust.id * 2 + 1 : 0)) % yazanlar.length];
      // Spread between what is answered and now, however young that is.
      const baslangic = ust?.tarihsaat ?? gonderi.tarihsaat;
      // The time moves (no + 1) / (no + 4) of the way to now: a quarter for the first, two fifths
      // for the second. It rises with no and stays short of now.
      const yorum = {
        id: hepsi.length + 1,
        gonderiId: gonderi.id,
        ustYorumId: ust?.id ?? 0,
        uyeId: yazan?.id ?? 1,
        yazi: onEk + etiketle(metinler[(gonderi.id + no) % metinler.length] ?? ''),
        tarihsaat: Math.round(baslangic + ((simdi - baslangic) * (no + 1)) / (no + 4)),
        begeniSayisi: (gonderi.id * 7 + no * 11) % 17,
        duzenlendi: no % 9 === 4,
      };
      hepsi.push(yorum);
      return yorum;
    };
    for (let no = 0; no < yorumSayisi; no++) {
      const yorum = ekle(yorumMetinleri[dil], no);
      // The second comment is the one that everybody answers.
      const kacYanit = no === 1 || yorumSayisi === 1 ? yanitSayisi : no % 4 === 3 ? 1 : 0;
      // Beyond the second comment, numbers 3, 7, 11 and so on get one reply each, so post 1 holds
      // 9 + 3 + 2 = 14 rows.
      for (let yanitNo = 0; yanitNo < kacYanit; yanitNo++) {
        // Must be read before ekle appends: the last row is then the previous reply, whose writer
        // every third reply addresses.
        const onceki = yanitNo % 3 === 2 ? okurBul(hepsi.at(-1)?.uyeId ?? 0) : undefined;
        ekle(yanitMetinleri[dil], yanitNo, yorum, onceki ? `@${onceki.kadi} ` : '');
      }
    }
  }
  return hepsi;
}

export const yorumlar = durumParcasi(yorumlariYap);

export const yorumBul = (id: unknown) => yorumlar().find((biri) => biri.id === Number(id));
/** Oldest first. */
export const yanitlari = (yorumId: number) =>
  yorumlar().filter(({ ustYorumId }) => ustYorumId === yorumId);
export const gonderininYorumlari = (gonderiId: number) =>
  yorumlar().filter((biri) => biri.gonderiId === gonderiId && !biri.ustYorumId);
/** Replies count too. */
export const yorumSayisi = (gonderiId: number) =>
  yorumlar().filter((biri) => biri.gonderiId === gonderiId).length;

export function yorumEkle(
  yorum: Pick<OrnekYorum, 'gonderiId' | 'uyeId' | 'yazi'> & { ustYorumId?: number },
): OrnekYorum {
  // The id comes from the highest one in use, not the length, because yorumSil leaves gaps. An
  // empty list gives 1.
  const yeni = {
    ustYorumId: 0,
    ...yorum,
    id: Math.max(0, ...yorumlar().map(({ id }) => id)) + 1,
    tarihsaat: Math.floor(Date.now() / 1000),
    begeniSayisi: 0,
  };
  yorumlar().push(yeni);
  return yeni;
}

/** A comment takes its replies with it. */
export function yorumSil(silinen: OrnekYorum) {
  const kalanlar = yorumlar().filter(
    ({ id, ustYorumId }) => id !== silinen.id && ustYorumId !== silinen.id,
  );
  // Refills the same array, since yorumlar() offers no way to put another in its place.
  yorumlar().splice(0, Number.POSITIVE_INFINITY, ...kalanlar);
}
