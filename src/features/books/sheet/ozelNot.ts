import { dbGetItem } from '../../../base/db';
import { dbYazici } from '../../../base/dbYazici';
import { metinBirlestir } from '../../../base/metinBirlestir';

type Islem = 'kaydet' | 'sil';
type Istekler = Record<Islem, (yazi: string) => Promise<{ hata?: unknown }>>;
export type NotDurumu = {
  yazi: string;
  /** What the service holds. */
  kayitli: string;
  /** On its way. */
  islem?: Islem;
};

// After the last key, in milliseconds.
const SESSIZLIK = 1000;

function notYap(anahtar: string) {
  let durum: NotDurumu = { yazi: '', kayitli: '' };
  let istekler: Istekler | undefined;
  let bekleyen: ReturnType<typeof setTimeout> | undefined;
  let giden: Promise<unknown> | undefined;
  let ardindan = false;
  let silinecekMi = false;
  let okunduMu = false;
  let sonCevap = 0;
  const dinleyiciler = new Set<() => void>();

  // Words that the service has not taken yet outlive the app.
  const sakla = dbYazici(anahtar, () => {
    const { yazi, kayitli } = durum;
    return yazi && yazi !== kayitli ? [yazi, kayitli] : null;
  });
  const degistir = (yeni: Partial<NotDurumu>) => {
    durum = { ...durum, ...yeni };
    for (const dinleyici of dinleyiciler) dinleyici();
    if (okunduMu) sakla();
  };

  const gonder = async (islem: Islem, yazi: string) => {
    degistir({ islem });
    const istek = istekler?.[islem](yazi);
    giden = istek;
    const cevap = await istek;
    giden = undefined;
    sonCevap = Date.now();
    const oldu = !!cevap && !cevap.hata;
    degistir({ islem: undefined, ...(oldu && { kayitli: yazi }) });
    return oldu;
  };

  /** Tells the service at once what stands in the field. */
  const kaydet = async (): Promise<void> => {
    clearTimeout(bekleyen);
    if (giden || silinecekMi) {
      ardindan = true;
      return;
    }
    const { yazi, kayitli } = durum;
    if (yazi === kayitli) return;
    await gonder(yazi ? 'kaydet' : 'sil', yazi);
    if (ardindan && !silinecekMi) {
      ardindan = false;
      await kaydet();
    }
  };
  const sonraKaydet = () => {
    clearTimeout(bekleyen);
    bekleyen = setTimeout(kaydet, SESSIZLIK);
  };

  /** False when a deletion is on its way already; else whether the note has gone and the field is empty. */
  const sil = async () => {
    clearTimeout(bekleyen);
    ardindan = false;
    silinecekMi = true;
    const silinen = durum.yazi;
    await giden;
    const oldu = !durum.kayitli || (await gonder('sil', ''));
    silinecekMi = false;
    ardindan = false;
    if (oldu && durum.yazi === silinen) {
      degistir({ yazi: '' });
      return true;
    }
    sonraKaydet();
    return false;
  };

  return {
    oku: () => durum,
    siliyorMu: () => silinecekMi || durum.islem === 'sil',
    dinle(dinleyici: () => void) {
      dinleyiciler.add(dinleyici);
      return () => void dinleyiciler.delete(dinleyici);
    },
    yaz(yazi: string) {
      degistir({ yazi });
      sonraKaydet();
    },
    kaydet,
    sil,
    /** Takes over the note as the service had it when it was asked, but for what the reader has typed since. */
    async ac(gelen: string, soruldu: number, yeniIstekler: Istekler) {
      istekler = yeniIstekler;
      const { yazi, kayitli, islem } = durum;
      // A save has ended since, or is still to end: this note is older.
      if (islem || soruldu < sonCevap) return;
      if (yazi === kayitli || (!yazi && gelen !== kayitli)) {
        degistir({ yazi: gelen, kayitli: gelen });
      } else if (gelen !== kayitli) {
        degistir({ yazi: metinBirlestir(gelen, yazi), kayitli: gelen });
      }
      if (!okunduMu) {
        const taslak = await dbGetItem<[yazi: string, kayitli: string]>(anahtar);
        okunduMu = true;
        if (Array.isArray(taslak)) {
          const [kalan, temel] = taslak;
          const eski = temel === durum.kayitli ? kalan : metinBirlestir(durum.kayitli, kalan);
          degistir({
            yazi: durum.yazi === durum.kayitli ? eski : metinBirlestir(eski, durum.yazi),
          });
        }
      }
      await kaydet();
    },
  };
}

export type OzelNot = ReturnType<typeof notYap>;
const notlar = new Map<string, OzelNot>();

/** A member's private note on a book, with what is still to be saved: it outlives every view of it. */
export function ozelNot(anahtar: string): OzelNot {
  const not = notlar.get(anahtar) ?? notYap(anahtar);
  notlar.set(anahtar, not);
  return not;
}
