import { nu } from '../../../base/nu';
import type { ListeSatiri } from '../../../lists/listeTurleri';
import type { Mesaj } from '../../../records/konusma';

type Satir = ListeSatiri & Partial<Mesaj>;

const ayirici = 'zaman';
const mesajMi = (satir: Satir) => satir.renderTuru === 'mesajOkuOge';
const ayniMesaj = (a: Satir, b: Satir) => mesajMi(a) && mesajMi(b) && `${a.id}` === `${b.id}`;

/** A row keeps the key that it first had, so that it is not built anew when the service has stored it. */
export function mesajAnahtari(satir: ListeSatiri): string {
  const { eskiId, id, renderTuru, tarihsaat } = satir as Satir;
  return mesajMi(satir) ? `m${eskiId || id}` : `${renderTuru}${tarihsaat ?? id}`;
}

/** By the times of the service; within a second the later one has the greater id. */
const sonraMi = (a: Satir, b: Satir) => {
  const fark = a.tarihsaatTime && b.tarihsaatTime ? a.tarihsaatTime - b.tarihsaatTime : 0;
  return fark > 0 || (fark === 0 && nu(a.id) > nu(b.id));
};

const yerlesikMi = (satir: Satir) => mesajMi(satir) && !satir.isGonderiliyor;

/** The messages that the service had when a page was asked for. */
export const yerlesikler = (satirlar: ListeSatiri[]) =>
  new Set(satirlar.filter(yerlesikMi).map(mesajAnahtari));

/** A photo, video or recording on its way: it may take minutes. */
const yukleniyorMu = (satir?: Satir) => !!satir?.isGonderiliyor && satir.turu !== 'yazi';

/**
 * One that comes late stands before newer ones, and all before a text that is just being sent. Uploads would hide what
 * comes meanwhile: it stands after them.
 */
function sirayaKoy(satirlar: ListeSatiri[], mesaj: ListeSatiri): ListeSatiri[] {
  const yeri = satirlar.findIndex((satir) => yerlesikMi(satir) && !sonraMi(satir, mesaj));
  let sira = yeri < 0 ? satirlar.length : yeri;
  while (yukleniyorMu(satirlar[sira - 1])) sira--;
  return [...satirlar.slice(0, sira), mesaj, ...satirlar.slice(sira)];
}

type SayfaBilgisi = { istenirken?: ReadonlySet<string>; sonSayfaMi?: boolean };

/** Lays the newest page over the thread: what is still being sent, or has come since, stays. */
export function sayfayiBirlestir(
  eski: ListeSatiri[],
  gelen: ListeSatiri[],
  { istenirken, sonSayfaMi }: SayfaBilgisi = {},
) {
  const eskiMesajlar = new Map(
    eski.filter(mesajMi).map((satir) => [`${satir.id}`, satir as Satir]),
  );
  const gelenMesajlar = gelen.filter(mesajMi) as Satir[];
  const gelenIdler = new Set(gelenMesajlar.map(({ id }) => `${id}`));
  const yeniler = gelen.map((satir) => {
    const eskiId = eskiMesajlar.get(`${satir.id}`)?.eskiId;
    return mesajMi(satir) && eskiId ? { ...satir, eskiId } : satir;
  });
  const [enYeni] = gelenMesajlar;
  // What the page should have held, and does not, was deleted elsewhere.
  const sonraGeldiMi = (satir: Satir) =>
    !istenirken?.has(mesajAnahtari(satir)) && (!enYeni || sonraMi(satir, enYeni));
  const ustte = (eski as Satir[]).filter(
    (satir) =>
      mesajMi(satir) &&
      !gelenIdler.has(`${satir.id}`) &&
      (satir.isGonderiliyor || sonraGeldiMi(satir)),
  );
  const enEski = sonSayfaMi ? undefined : gelenMesajlar.at(-1);
  const yeri = enEski ? eski.findIndex((satir) => ayniMesaj(satir, enEski)) : -1;
  const sonrakiler = yeri < 0 ? [] : eski.slice(yeri + 1);
  // The page may end with the separator that the older rows begin with.
  const [ilk] = sonrakiler;
  const sonu = yeniler.at(-1);
  const tekrarMi = ilk?.renderTuru === ayirici && sonu?.renderTuru === ayirici;
  const satirlar = [
    ...ustte.filter((satir) => !yukleniyorMu(satir)),
    ...yeniler,
    ...(tekrarMi ? sonrakiler.slice(1) : sonrakiler),
  ];
  return {
    satirlar: ustte.filter(yukleniyorMu).reduceRight<ListeSatiri[]>(sirayaKoy, satirlar),
    devamVar: sonrakiler.some(mesajMi),
  };
}

/** Adds a message; what is only now being sent stands last. */
export const mesajiKoy = (satirlar: ListeSatiri[], mesaj: ListeSatiri): ListeSatiri[] =>
  yerlesikMi(mesaj) ? sirayaKoy(satirlar, mesaj) : [mesaj, ...satirlar];

/** Moves a message that has just been stored, if others were stored before it meanwhile. */
export function yerineAl(satirlar: ListeSatiri[], id: unknown): ListeSatiri[] {
  const sira = satirlar.findIndex((satir) => mesajMi(satir) && `${satir.id}` === `${id}`);
  const satir = satirlar[sira];
  if (!satir || !yerlesikMi(satir)) return satirlar;
  const ustu = satirlar.slice(0, sira).findLast(yerlesikMi);
  const alti = satirlar.slice(sira + 1).find(yerlesikMi);
  const yerindeMi = !(ustu && sonraMi(satir, ustu)) && !(alti && sonraMi(alti, satir));
  return yerindeMi
    ? satirlar
    : mesajiKoy(
        satirlar.filter((biri) => biri !== satir),
        satir,
      );
}

export const satirVarMi = (satirlar: ListeSatiri[], mesaj: Mesaj) =>
  satirlar.some((satir) => mesajMi(satir) && `${satir.id}` === `${mesaj.id}`);

/**
 * No message stands twice, whichever of page, connection and confirmation came first. Removed ones go, and with them
 * the times that stood for them alone.
 */
export function ayikla(satirlar: ListeSatiri[]): ListeSatiri[] {
  const gorulen = new Set<string>();
  const kalan: ListeSatiri[] = [];
  for (const satir of satirlar) {
    if (mesajMi(satir)) {
      const id = `${satir.id}`;
      if (gorulen.has(id) || nu(satir.silindi)) continue;
      gorulen.add(id);
    } else if (satir.renderTuru === ayirici && (kalan.at(-1) ?? satir).renderTuru === ayirici) {
      continue;
    }
    kalan.push(satir);
  }
  return kalan.length === satirlar.length ? satirlar : kalan;
}

/** How many rows the service has lost with the messages that are gone: each may have taken a time along. */
export function cikanSayisi(eski: ListeSatiri[], yeni: ListeSatiri[]) {
  const kalanlar = new Set(yeni.filter(yerlesikMi).map(({ id }) => `${id}`));
  return 2 * eski.filter((satir) => yerlesikMi(satir) && !kalanlar.has(`${satir.id}`)).length;
}

export const sonMesaj = (satirlar: ListeSatiri[]) =>
  satirlar.find((satir) => mesajMi(satir) && !nu(satir.silindi)) as Mesaj | undefined;

/** Two rows of one sender touch, unless a time stands between them. */
export function bitisikMi(a: ListeSatiri | undefined, b: ListeSatiri | undefined): boolean {
  if (!a || !b || !mesajMi(a) || !mesajMi(b)) return false;
  return `${(a as Satir).uye?.id}` === `${(b as Satir).uye?.id}`;
}
