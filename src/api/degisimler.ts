/*
 * Lays one published change over whatever holds the record: a post, a comment, a list of rows or a
 * whole reply. The change goes from degisimCevap or degisimListe through satiraUygula, which picks
 * a handler by the kind of the row, down to the helpers that compare ids and merge fields. Steps
 * answer with a DegisimSonucu, whose first entry says whether anything changed. Nothing is altered
 * in place: a changed record is copied along with the records around it, and an unchanged one
 * stays the same object, which callers rely on to see that nothing happened.
 */
import { objectEsitMi } from '../base/objectEsitMi';
import { gonderiSadelestir } from '../records/gonderiSadelestir';
import type { DegisimKaydi, DegisimSonucu } from './DegisimKaydi';
import { getRenderTuru } from './getRenderTuru';

type Kayit = Record<string, unknown>;
type Tablo = { yeniItem: unknown; eskiItem: unknown };
type GonderiTablosu = { yeniItem: unknown; eskiGonderi: unknown };
type GenelTablo = { yeniTuru: string; yeniItem: unknown; mevcutGonderi: unknown };

/**
 * Shared by all cases without an effect. Its new value is undefined, so a caller must look at the
 * flag first and keep its old record.
 */
const ayni: DegisimSonucu<never> = [false, undefined, { message: 'unchanged' }];
const degisti = <T>(yeni: T): DegisimSonucu<T> => [true, yeni, { message: 'changed' }];

const kayitMi = (deger: unknown): deger is Kayit => !!deger && typeof deger === 'object';
const ic = (kayit: unknown, alan: string) => (kayitMi(kayit) ? kayit[alan] : undefined);

/** Ids come as text in some replies, as numbers in others. A missing one matches nothing. */
function idEslesir(a: unknown, b: unknown) {
  // Zero and the empty string count as missing, too.
  if (!a || !b) return false;
  // Numbers are compared only when the types differ: '10' matches 10, while 'y1' against a number
  // becomes NaN and matches nothing. Two texts have to be equal as they stand.
  return a === b || (typeof a !== typeof b && Number(a) === Number(b));
}

function birlestir(degisim: Kayit, hedef: Kayit): DegisimSonucu<Kayit> {
  // Only the fields that the change brings are compared. One that the record holds already
  // therefore counts as no change, and laying it over twice does no harm.
  const yeniMi = Object.keys(degisim).some((alan) => !objectEsitMi(degisim[alan], hedef[alan]));
  return yeniMi ? degisti({ ...hedef, ...degisim }) : ayni;
}

/** Lays a change over the record with the same id. */
function kaydaUygula(degisim: unknown, hedef: unknown, alanlar = ['id'], hedefAlani = 'id') {
  if (!kayitMi(degisim) || !kayitMi(hedef)) return ayni;
  // The names in alanlar are fields of the change, each held against one field of the target. With
  // 'id' and 'eskiId', the change { id: '9', eskiId: 'y1' } finds the record 'y1', and the merge
  // then gives it the id '9'.
  const uyuyorMu = alanlar.some((alan) => idEslesir(degisim[alan], hedef[hedefAlani]));
  return uyuyorMu ? birlestir(degisim, hedef) : ayni;
}

/** The same for a record inside another: every record on the way is a new one. */
function iceUygula(
  [alan = '', ...kalan]: string[],
  ust: unknown,
  uygula: (hedef: unknown) => DegisimSonucu<Kayit>,
): DegisimSonucu<Kayit> {
  if (!kayitMi(ust) || !ust[alan]) return ayni;
  // Takes one name off the path at each level. For 'alt', 'kitaplar' it goes from the post to alt
  // to the book, and on the way back copies alt and the post only if the book changed.
  const [oldu, yeni] = kalan.length ? iceUygula(kalan, ust[alan], uygula) : uygula(ust[alan]);
  return oldu ? degisti({ ...ust, [alan]: yeni }) : ayni;
}

/**
 * A bare id stands for a removal. It must have the same type as the id in the record, as idEslesir
 * is not used here.
 */
const silinenMi = (degisim: unknown, hedef: unknown) =>
  !!degisim && !kayitMi(degisim) && degisim === ic(hedef, 'id');
/**
 * The record keeps its place and its fields and gains a flag, so the other rows of a list do not
 * move.
 */
const sil = (hedef: unknown) => degisti({ ...(hedef as Kayit), gizleRender: true });

export function degisimGonderi(degisim: unknown, gonderi: unknown): DegisimSonucu<Kayit> {
  if (silinenMi(degisim, gonderi)) return sil(gonderi);
  if (!kayitMi(degisim) || !kayitMi(gonderi)) return ayni;
  // The ids are read from the change as it came; gonderiSadelestir is applied only to what gets
  // merged. Fields that belong to the place of the post in a list, such as kaynak, thus keep the
  // row's own value.
  const uyuyorMu = idEslesir(degisim.id, gonderi.id) || idEslesir(degisim.eskiId, gonderi.id);
  return uyuyorMu ? birlestir(gonderiSadelestir(degisim), gonderi) : ayni;
}

export const degisimYorum = (degisim: unknown, satir: unknown) =>
  silinenMi(degisim, satir) ? sil(satir) : kaydaUygula(degisim, satir, ['id', 'eskiId']);
export const degisimOkur = (degisim: unknown, satir: unknown) => kaydaUygula(degisim, satir);
export const degisimKitap = degisimOkur;
const degisimKonu = degisimOkur;
export const degisimTakipItem = degisimOkur;

export function degisimMesaj({ yeniItem, eskiItem }: Tablo): DegisimSonucu<Kayit> {
  // The row itself is tried first. The message that it quotes is looked at only if that changed
  // nothing, so one call changes one of the two.
  const kendisi = kaydaUygula(yeniItem, eskiItem, ['eskiId', 'id']);
  if (kendisi[0]) return kendisi;
  // Its answers quote it.
  return iceUygula(['cevapVerilenMesaj'], eskiItem, (mesaj) => kaydaUygula(yeniItem, mesaj));
}
/** As many as the service sends along. */
const SON_MESAJ_SAYISI = 12;
/** A new message stands among the last ones, too: there the unread ones are counted. */
function sonlaraEkle(degisim: unknown, konusma: unknown) {
  const sonlar = ic(konusma, 'sonMesajlar');
  if (!kayitMi(degisim) || !kayitMi(degisim.mesaj) || !Array.isArray(sonlar)) return degisim;
  const { id } = degisim.mesaj;
  // A list that the change brings itself goes first, and a message that is already there is not
  // added again. With 55 in the list, a new 56 gives 56, 55; the same change once more finds 56
  // and leaves the list alone.
  if (degisim.sonMesajlar || sonlar.some((son) => idEslesir(ic(son, 'id'), id))) return degisim;
  // The newest stands in front, so a thirteenth message pushes out the oldest.
  return { ...degisim, sonMesajlar: [degisim.mesaj, ...sonlar].slice(0, SON_MESAJ_SAYISI) };
}
/**
 * The longer list is prepared before the ids are compared. For another conversation it is thrown
 * away, because kaydaUygula then finds no match.
 */
export const degisimKonusma = ({ yeniItem, eskiItem }: Tablo) =>
  kaydaUygula(sonlaraEkle(yeniItem, eskiItem), eskiItem, ['konusmaid'], 'konusmaid');
export const degisimKonusmaMesaj = (tablo: { yeniItem: unknown; eskiKonusma: unknown }) =>
  iceUygula(['mesaj'], tablo.eskiKonusma, (mesaj) =>
    kaydaUygula(tablo.yeniItem, mesaj, ['id', 'eskiId']),
  );

/**
 * Makes a handler for the record at a fixed path below the row. A row that lacks a step of the
 * path is left unchanged.
 */
const okurUygula =
  (...yol: string[]) =>
  ({ yeniItem, eskiGonderi }: GonderiTablosu) =>
    iceUygula(yol, eskiGonderi, (okur) => kaydaUygula(yeniItem, okur));

export const degisimKonusmaOkur = okurUygula('uye');
export const degisimBildirimOkur = okurUygula('uye');
export const degisimGonderiOkur = okurUygula('uye');
export const degisimYorumOkur = okurUygula('uye');
export const degisimGonderiYorumOkur = okurUygula('yorum', 'uye');
export const degisimGonderiKitap = okurUygula('alt', 'kitaplar');

const yorumUygula =
  (alan: string) =>
  ({ yeniItem, eskiGonderi }: GonderiTablosu) =>
    iceUygula([alan], eskiGonderi, (yorum) =>
      silinenMi(yeniItem, yorum) ? sil(yorum) : kaydaUygula(yeniItem, yorum),
    );

export const degisimGonderiYorum = yorumUygula('yorum');
export const degisimYorumYanit = yorumUygula('yanit');

/** A change of any kind on one post. */
export function degisimGonderiGenel(tablo: GenelTablo): DegisimSonucu<Kayit> {
  const { yeniTuru, yeniItem, mevcutGonderi: eskiGonderi } = tablo;
  if (yeniTuru === 'gonderi') return degisimGonderi(yeniItem, eskiGonderi);
  if (yeniTuru === 'gonderiYorum') return degisimGonderiYorum({ yeniItem, eskiGonderi });
  if (yeniTuru === 'kitap') return degisimGonderiKitap({ yeniItem, eskiGonderi });
  if (yeniTuru !== 'okur') return ayni;
  // One reader can be both the author and the commenter, so the second step works on the result of
  // the first.
  const yazari = degisimGonderiOkur({ yeniItem, eskiGonderi });
  const yorumcu = degisimGonderiYorumOkur({
    yeniItem,
    eskiGonderi: yazari[0] ? yazari[1] : eskiGonderi,
  });
  // If the commenter changed, that result holds the author's change as well. Otherwise the
  // author's result stands, whether it is a change or not.
  return yorumcu[0] ? yorumcu : yazari;
}

/** A change of any kind on one comment row. */
export function degisimYorumGenel(tablo: GenelTablo): DegisimSonucu<Kayit> {
  const { yeniTuru, yeniItem, mevcutGonderi: eskiGonderi } = tablo;
  if (yeniTuru === 'okur') return degisimYorumOkur({ yeniItem, eskiGonderi });
  if (yeniTuru !== 'gonderiYorum') return ayni;
  // The comment itself comes before the reply below it, which is tried only when the comment did
  // not change.
  const satir = degisimYorum(yeniItem, eskiGonderi);
  return satir[0] ? satir : degisimYorumYanit({ yeniItem, eskiGonderi });
}

/** A change of any kind on one record of a known kind. */
export function degisimKayit(
  turu: string,
  [yeniTuru, yeniItem]: DegisimKaydi,
  kayit: unknown,
): DegisimSonucu<Kayit> {
  const tablo = { yeniTuru, yeniItem, mevcutGonderi: kayit };
  if (turu === 'gonderi') return degisimGonderiGenel(tablo);
  if (turu === 'gonderiYorum') return degisimYorumGenel(tablo);
  // Other kinds have no inner records to look into here: the kinds must be equal, and then the id
  // decides.
  return yeniTuru === turu ? degisimOkur(yeniItem, kayit) : ayni;
}

/**
 * Entries of a strip need no renderTuru of their own; the turu of the strip says what they are. In
 * a 'kitaplar' strip, { id: 3, adi: 'X' } takes a change of the book 3.
 */
function widgetOgesi(widgetTuru: unknown, [yeniTuru, yeniItem]: DegisimKaydi, oge: unknown) {
  const kitapMi = widgetTuru === 'kitaplar' || widgetTuru === 'kitapBaskilari';
  if (kitapMi && yeniTuru === 'kitap') return degisimKitap(yeniItem, oge);
  if (widgetTuru === 'okurlar' && yeniTuru === 'okur') return degisimOkur(yeniItem, oge);
  if (widgetTuru === 'konular' && yeniTuru === 'konu') return degisimKonu(yeniItem, oge);
  if (widgetTuru === 'gonderiler') {
    return degisimGonderiGenel({ yeniTuru, yeniItem, mevcutGonderi: oge });
  }
  return ayni;
}

function satiraUygula(kayit: DegisimKaydi, satir: Kayit): DegisimSonucu<Kayit> {
  const [yeniTuru, yeniItem] = kayit;
  // The cases name the kinds that getRenderTuru gives, not the raw renderTuru: a row marked
  // 'mesaj' lands in 'konusma', and one marked 'mesajOkuOge' in 'mesaj'.
  switch (getRenderTuru(satir)) {
    case 'gonderi':
      return degisimGonderiGenel({ yeniTuru, yeniItem, mevcutGonderi: satir });
    case 'gonderiYorum':
      return degisimYorumGenel({ yeniTuru, yeniItem, mevcutGonderi: satir });
    case 'okur':
      return yeniTuru === 'okur' ? degisimOkur(yeniItem, satir) : ayni;
    case 'takiplerListeItem': {
      if (yeniTuru === 'takiplerListeItem') return degisimTakipItem(yeniItem, satir);
      // The posts with which the channel opens again.
      const { ilkSayfa: eski } = satir;
      // The kept page has the shape of a reply, so it goes through degisimCevap, which returns the
      // same object when nothing in it changed. The comparison below depends on that.
      const ilkSayfa = kayitMi(eski) ? degisimCevap(kayit, eski) : eski;
      return ilkSayfa === eski ? ayni : degisti({ ...satir, ilkSayfa });
    }
    case 'kitap':
      return yeniTuru === 'kitap' ? degisimKitap(yeniItem, satir) : ayni;
    case 'konu':
      return yeniTuru === 'konu' ? degisimKonu(yeniItem, satir) : ayni;
    case 'hikayeBolumYorum': {
      if (yeniTuru !== 'hikayeBolumYorum') return ayni;
      const [oldu, yeniYanitlar] = listeyeUygula(satir.yeniYanitlar, (yanit) =>
        degisimYorum(yeniItem, yanit),
      );
      if (oldu) return degisti({ ...satir, yeniYanitlar });
      // The replies had nothing to change, so the row is now treated as a comment. The kind is
      // renamed because degisimYorumGenel acts on 'gonderiYorum' and would ignore this one.
      return degisimYorumGenel({ yeniTuru: 'gonderiYorum', yeniItem, mevcutGonderi: satir });
    }
    case 'benimHikayem':
      return yeniTuru === 'benimHikayem' ? degisimYorum(yeniItem, satir) : ayni;
    case 'mesaj':
      return yeniTuru === 'mesaj' ? degisimMesaj({ yeniItem, eskiItem: satir }) : ayni;
    case 'bildirim':
      return yeniTuru === 'okur' ? degisimBildirimOkur({ yeniItem, eskiGonderi: satir }) : ayni;
    case 'konusma':
      if (yeniTuru === 'konusma') return degisimKonusma({ yeniItem, eskiItem: satir });
      if (yeniTuru === 'mesaj') return degisimKonusmaMesaj({ yeniItem, eskiKonusma: satir });
      return yeniTuru === 'okur' ? degisimKonusmaOkur({ yeniItem, eskiGonderi: satir }) : ayni;
    case 'icerikWidgetV2': {
      const [oldu, liste] = listeyeUygula(satir.liste, (oge) =>
        widgetOgesi(satir.turu, kayit, oge),
      );
      return oldu ? degisti({ ...satir, liste }) : ayni;
    }
    default:
      return ayni;
  }
}

function listeyeUygula(
  liste: unknown,
  uygula: (satir: Kayit) => DegisimSonucu<Kayit>,
): DegisimSonucu<unknown[]> {
  // An empty list, or one whose first entry is missing, is returned as unchanged without looking
  // further.
  if (!Array.isArray(liste) || !liste[0]) return ayni;
  let olduMu = false;
  const yeniler = liste.map((satir) => {
    const [oldu, yeni] = uygula(satir);
    // Remembers a hit but does not stop at it: the same reader may stand in many rows, and each of
    // them needs the change.
    olduMu ||= oldu;
    return oldu ? yeni : satir;
  });
  return olduMu ? degisti(yeniler) : ayni;
}

/** One change on every row of a list; the rows that it doesn't concern stay the same records. */
export const degisimListe = (kayit: DegisimKaydi, liste: unknown) =>
  listeyeUygula(liste, (satir) => satiraUygula(kayit, satir));

/** Records that stand in a reply under the name of their kind. */
const adiylaGelenler = new Set(['okur', 'kitap', 'yazar', 'konu', 'takiplerListeItem']);

/** One change on all that a reply, or a kept copy of one, holds. */
export function degisimCevap(kayit: DegisimKaydi, ilk: object): Kayit {
  const [yeniTuru, veri] = kayit;
  // Starts as the reply itself and is replaced only when a field changed. Each later step reads
  // the latest copy, so several hits in one reply add up.
  let deger = ilk as Kayit;
  const alanaUygula = (alan: string, uygula: (eski: unknown) => DegisimSonucu<unknown>) => {
    if (!deger[alan]) return;
    const [oldu, yeni] = uygula(deger[alan]);
    if (oldu) deger = { ...deger, [alan]: yeni };
  };
  // Only one list is handled: gonderiler gets its turn when data is missing.
  alanaUygula(deger.data ? 'data' : 'gonderiler', (liste) => degisimListe(kayit, liste));
  alanaUygula('gonderi', (mevcutGonderi) =>
    degisimGonderiGenel({ yeniTuru, yeniItem: veri, mevcutGonderi }),
  );
  alanaUygula('yorum', (mevcutGonderi) =>
    degisimYorumGenel({ yeniTuru, yeniItem: veri, mevcutGonderi }),
  );
  // The kind doubles as the field name, so a change of 'kitap' is tried on the reply's own kitap
  // field.
  if (adiylaGelenler.has(yeniTuru)) alanaUygula(yeniTuru, (kayit) => degisimOkur(veri, kayit));
  if (yeniTuru === 'okur') {
    alanaUygula('uye', (uye) => degisimOkur(veri, uye));
    alanaUygula('konusma', (eskiGonderi) => degisimKonusmaOkur({ yeniItem: veri, eskiGonderi }));
  } else if (yeniTuru === 'konusma') {
    alanaUygula('konusma', (eskiItem) => degisimKonusma({ yeniItem: veri, eskiItem }));
  } else if (yeniTuru === 'benimHikayem') {
    alanaUygula('itemim', (hikayem) => degisimYorum(veri, hikayem));
  }
  // The newer roads carry all that under one name.
  alanaUygula('_sonuc', (eski) => {
    // The inner object is handled like a reply of its own. Getting the same object back means no
    // change, and the outer reply is then not copied either.
    const yeni = kayitMi(eski) ? degisimCevap(kayit, eski) : eski;
    return yeni === eski ? ayni : degisti(yeni);
  });
  return deger;
}

/** A change of a reader counts only when it says which reader. */
export const eklemeOkur = (okur: unknown): DegisimSonucu<unknown> =>
  kayitMi(okur) && 'id' in okur ? degisti(okur) : ayni;
