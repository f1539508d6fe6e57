import { dbGetItem } from '../base/db';
import { dbYazici } from '../base/dbYazici';

const boslukluMu = (bas: string, son: string) => /\s$/.test(bas) || /^\s/.test(son);
const birlestir = (eski: string, yeni: string) => eski + (boslukluMu(eski, yeni) ? '' : ' ') + yeni;

function taslakYap(anahtar: string) {
  let yazi = '';
  // What the app has put in front: it gives way to the draft and to the next one, and alone it is no draft.
  let onYazi = '';
  let cevapsiz = '';
  let okunduMu = false;
  const dinleyiciler = new Set<() => void>();

  const yaz = dbYazici(anahtar, () => {
    const yazilan = yazi === onYazi ? '' : yazi;
    return yazilan && yazilan === cevapsiz ? { cevapsiz } : yazilan;
  });
  const sakla = () => {
    if (okunduMu) yaz();
  };
  const degistir = (yeni: string, yeniOnYazi = onYazi) => {
    onYazi = yeni.startsWith(yeniOnYazi) ? yeniOnYazi : '';
    if (yeni === yazi) return;
    yazi = yeni;
    for (const dinleyici of dinleyiciler) dinleyici();
    sakla();
  };

  const okundu = dbGetItem<string | { cevapsiz?: unknown }>(anahtar).then((saklanan) => {
    okunduMu = true;
    const yazilan = yazi.slice(onYazi.length);
    const giden = typeof saklanan === 'object' && saklanan?.cevapsiz;
    const eski = giden || saklanan;
    if (typeof giden === 'string') cevapsiz = giden;
    if (typeof eski !== 'string' || !eski) {
      if (yazilan) sakla();
    } else if (yazilan) degistir(birlestir(eski, yazilan), '');
    else degistir(eski, '');
  });

  return {
    /** Until then `oku` lacks what an earlier run left. */
    okundu,
    oku: () => yazi,
    yaz: (yeni: string) => degistir(yeni),
    /** Fills a field that holds nothing of the member's own. */
    basla(verilen: string) {
      if (yazi === onYazi) degistir(verilen, verilen);
    },
    /** Puts a text before what was typed, in the place of the last one put there. */
    oneKoy(yeni: string) {
      const kalan = yazi.slice(onYazi.length);
      if (!kalan.startsWith(yeni)) degistir(yeni + kalan, yeni);
    },
    /** Takes away what has been sent; what came since stays. */
    gonderildi(gonderilen: string) {
      cevapsiz = '';
      degistir(yazi.replace(gonderilen, () => ''));
    },
    /** Sends the text that stands here. Until the service itself answers, it may have it: also if the app ends first. */
    async yolla<C extends { cevapsiz?: unknown } | undefined>(istek: () => Promise<C>) {
      const onceki = cevapsiz;
      cevapsiz = yazi;
      sakla();
      const cevap = await istek();
      // What was refused is not there. What left before it still may be.
      if (cevapsiz && !cevap?.cevapsiz) {
        cevapsiz = onceki;
        sakla();
      }
      return cevap;
    },
    /** Whether it has arrived is known now. */
    bakildi() {
      cevapsiz = '';
      sakla();
    },
    /** The text has left and nobody has answered: sent once more, it might be there twice. */
    ulasmisMi: (simdi: string) => !!simdi && simdi === cevapsiz,
    /** Leaves the place empty, and gives what was typed there. */
    bosalt() {
      const yazilan = yazi === onYazi ? '' : yazi;
      degistir('', '');
      return yazilan;
    },
    /** Puts a text after what was typed. */
    ekle(yeni: string) {
      if (yeni) degistir(yazi === onYazi ? yeni : birlestir(yazi, yeni), '');
    },
    dinle(dinleyici: () => void) {
      dinleyiciler.add(dinleyici);
      return () => void dinleyiciler.delete(dinleyici);
    },
  };
}

export type YaziTaslagi = ReturnType<typeof taslakYap>;
const taslaklar = new Map<string, YaziTaslagi>();

/** The unsent text of one place: the same for every view of it, and kept on the phone until it is sent. */
export function yaziTaslagi(anahtar: string): YaziTaslagi {
  const taslak = taslaklar.get(anahtar) ?? taslakYap(anahtar);
  taslaklar.set(anahtar, taslak);
  return taslak;
}
