/*
 * Keeps the comments under story chapters, generates the starting ones and shapes them for the
 * screens. Comments and replies share one flat list, told apart by `ustYorumId`, and the lookups
 * filter it afresh on each call. The list stays in the order of adding, on which the newest-first
 * and oldest-first views rely. A displayed like count joins the number stored in the comment with
 * what members' own choices in `begenilenHikayeYorumlari` add to it.
 */
import type { HikayeBolumYorum, YanitSayisi } from '../../src/records/hikayeBolumYorum';
import { durumParcasi } from '../durumParcasi';
import type { Istek } from '../istek';
import { metinKaydi } from '../posts/metinKaydi';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul, okurlar } from '../readers/okurlar';
import { yeniUyeMi } from '../readers/ornekOkurlar';
import { uyeSecimleri } from '../uyeSecimleri';
import { bolumBul, bolumler } from './bolumler';
import { hikayeBul } from './hikayeler';
import { hikayeYanitlari, hikayeYorumlari } from './yorumlarMetni';

export type OrnekHikayeYorumu = {
  id: number;
  bolumId: number;
  /** 0 for a comment, else the one that it answers. */
  ustYorumId: number;
  uyeId: number;
  yazi: string;
  /** Unix seconds. */
  tarihsaat: number;
  /**
   * The count that the comment starts with. Members' likes aren't written here; `begeniSayisi()`
   * adds them when the comment is shown.
   */
  begeniSayisi: number;
};

/**
 * Writers, texts and likes come from remainders of the chapter and comment numbers, not from
 * chance, so the same chapters and readers give the same comments at each build. Only the times
 * move, as they count back from now.
 */
const yorumlar = durumParcasi(() => {
  const simdi = Math.floor(Date.now() / 1000);
  const hepsi: OrnekHikayeYorumu[] = [];
  for (const { id: bolumId, hikayeId, yayinMi } of bolumler()) {
    const dil = hikayeBul(hikayeId)?.dil ?? 'tr';
    // Only active, established readers of the story's language write. If none fit, the remainder
    // by 0 is NaN, the lookup gives nothing, and the comment falls to reader 1.
    const yazanlar = okurlar().filter(
      (okur) => okur.dil === dil && !okur.silinme && !yeniUyeMi(okur.id),
    );
    // Adds one comment or reply and returns its id, so that replies can point to it. A higher `no`
    // means a later time: in chapter 1, `no` 0 lies 1 + 2 + 120 = 123 hours back and `no` 21 only
    // 60, which keeps a chapter's comments in time order. For chapter 2 and `no` 3 the likes are
    // (14 + 33) % 17 = 13.
    const ekle = (metinler: string[], no: number, ustYorumId = 0) => {
      const yorum = {
        id: hepsi.length + 1,
        bolumId,
        ustYorumId,
        uyeId: yazanlar[(bolumId * 3 + no * 5 + (ustYorumId ? 2 : 0)) % yazanlar.length]?.id ?? 1,
        yazi: metinler[(bolumId + no) % metinler.length] ?? '',
        tarihsaat: simdi - 3600 * (1 + bolumId * 2 + (40 - no) * 3),
        begeniSayisi: (bolumId * 7 + no * 11) % 17,
      };
      hepsi.push(yorum);
      return yorum.id;
    };
    // The first chapter is the one that everybody talks about.
    const sayi = !yayinMi ? 0 : bolumId === 1 ? 22 : (bolumId * 3) % 7;
    // Drafts get no comments, chapter 1 gets 22, and the others 0 to 6: chapter 2 has 6 and
    // chapter 7 has none, which shows the empty state.
    for (let no = 0; no < sayi; no++) {
      const id = ekle(hikayeYorumlari[dil], no);
      // In chapter 1 the second newest comment, `no` 20, gets 14 replies, enough for a long
      // thread. Elsewhere `no` 1, 4, 7 and so on get one each. Chapter 1 thus starts with 22
      // comments and 14 + 7 = 21 replies.
      const yanitSayisi = bolumId === 1 && no === sayi - 2 ? 14 : no % 3 === 1 ? 1 : 0;
      for (let yanit = 0; yanit < yanitSayisi; yanit++) ekle(hikayeYanitlari[dil], yanit, id);
    }
  }
  return hepsi;
});

export const begenilenHikayeYorumlari = uyeSecimleri<number>();

/**
 * Takes the raw request field, hence `unknown` and the conversion. It finds replies as well as
 * comments.
 */
export const yorumBul = (id: unknown) => yorumlar().find((yorum) => yorum.id === Number(id));
/** Newest first. */
export const bolumYorumlari = (bolumId: number) =>
  yorumlar()
    .filter((yorum) => yorum.bolumId === bolumId && !yorum.ustYorumId)
    .toReversed();
/**
 * Counts replies too, unlike `bolumYorumlari`: chapter 1 starts at 43 here, against 22 comments in
 * its list.
 */
export const yorumSayisi = (bolumId: number) =>
  yorumlar().filter((yorum) => yorum.bolumId === bolumId).length;
/** Oldest first. */
export const yanitlari = (yorumId: number) =>
  yorumlar().filter(({ ustYorumId }) => ustYorumId === yorumId);

export function yorumEkle(
  yorum: Pick<OrnekHikayeYorumu, 'bolumId' | 'ustYorumId' | 'uyeId' | 'yazi'>,
): OrnekHikayeYorumu {
  // One above the highest id, not the length plus one: after deleting 2 from ids 1 to 5, the
  // length would give 5 again. The 0 makes the first id 1 when the list is empty.
  const yeni = {
    ...yorum,
    id: Math.max(0, ...yorumlar().map(({ id }) => id)) + 1,
    tarihsaat: Math.floor(Date.now() / 1000),
    begeniSayisi: 0,
  };
  // Goes to the end, since `bolumYorumlari` finds the newest by reversing the list, not by sorting
  // on time.
  yorumlar().push(yeni);
  return yeni;
}

/** A comment takes its replies with it. */
export function yorumSil(silinen: OrnekHikayeYorumu) {
  const kalanlar = yorumlar().filter(
    ({ id, ustYorumId }) => id !== silinen.id && ustYorumId !== silinen.id,
  );
  // Empties and refills the same array, because `yorumlar()` hands out the stored one and
  // assigning a new array here would leave it unchanged. `splice` cuts the infinite count down to
  // the length.
  yorumlar().splice(0, Number.POSITIVE_INFINITY, ...kalanlar);
}

/** The member wrote it, or the chapter that it stands under. */
export const silebilirMi = ({ uye }: Istek, { uyeId, bolumId }: OrnekHikayeYorumu) =>
  !!uye && [uyeId, hikayeBul(bolumBul(bolumId)?.hikayeId)?.uyeId].includes(uye.id);

export const begeniSayisi = ({ id, begeniSayisi: ilk }: OrnekHikayeYorumu) =>
  ilk + begenilenHikayeYorumlari.fark(id);

/** A comment or a reply by itself. */
export function yorumKaydi(istek: Istek, yorum: OrnekHikayeYorumu): HikayeBolumYorum {
  const { uye } = istek;
  const { id, ustYorumId, uyeId, yazi, tarihsaat } = yorum;
  const yazan = okurBul(uyeId);
  // A comment whose writer can't be found goes out without the `uye` key. The two menu marks
  // differ on purpose in whom they admit: the story's author may also delete a comment under it,
  // but only its writer may edit it.
  return {
    id,
    ustYorumId: ustYorumId || '',
    ...(yazan && { uye: okurKaydi(istek, yazan) }),
    yorum: yazi,
    yorumParse: metinKaydi(istek, yazi, `hikaye-yorum-${id}-${yazi.length}`)[1],
    isBegenildi: begenilenHikayeYorumlari.varMi(uye, id),
    sayiBegeni: begeniSayisi(yorum),
    sayiYanit: yanitlari(id).length,
    tarihsaat,
    menuSil: Number(silebilirMi(istek, yorum)),
    menuDuzenle: Number(uye?.id === uyeId),
    renderTuru: 'hikayeBolumYorum',
  };
}

/** How many replies lie before or after one; nothing when there are none. */
export const kalanYanitlar = (sayi: number, yanitId?: number): YanitSayisi | undefined =>
  sayi > 0 && yanitId ? { sayi, yanitId } : undefined;

/** A comment as lists show it: with its most liked reply. */
export function yorumSatiri(istek: Istek, yorum: OrnekHikayeYorumu): HikayeBolumYorum {
  const yanitlar = yanitlari(yorum.id);
  // Sorts a copy, so that `yanitlar` stays oldest first for the position below; on a tie the older
  // reply wins, as sorting is stable. Without replies the result is undefined, and the comment
  // goes out alone.
  const secilen = yanitlar.toSorted((a, b) => b.begeniSayisi - a.begeniSayisi)[0];
  if (!secilen) return yorumKaydi(istek, yorum);
  // The position tells how many replies lie on either side. Among the 14 generated in chapter 1,
  // the one at index 7 has the most likes, (7 + 77) % 17 = 16, so 7 lie before it and 14 - 7 - 1 =
  // 6 after. A side with 0 is left undefined by `kalanYanitlar`.
  const sira = yanitlar.indexOf(secilen);
  return {
    ...yorumKaydi(istek, yorum),
    yanit: yorumKaydi(istek, secilen),
    oncekiSayi: kalanYanitlar(sira, secilen.id),
    sonrakiSayi: kalanYanitlar(yanitlar.length - sira - 1, secilen.id),
  };
}
