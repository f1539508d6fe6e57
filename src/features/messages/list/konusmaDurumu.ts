/*
 * Reduces a conversation to one line of text and a flag about its time. The cases are tried in a
 * fixed order and the first that fits wins: typing, a newer notice, an own message, a failed one,
 * something unread, and at last the content of the message. Everything comes in through the input,
 * texts included, so the functions use no hooks and can be tested as they are.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import type { Konusma, Mesaj } from '../../../records/konusma';

type Metinler = {
  yaziyor: string;
  fotografGonderdi: string;
  videoGonderdi: string;
  mesajGonderilemedi: string;
  goruldu: string;
  gonderiliyor: string;
  grup: string;
  xMesajGonderiliyor: (sayi: number) => string;
  gonderildi: (zaman: string) => string;
  yeniMesajSayisi: (sayi: string) => string;
  yeniMesaj: string;
};

type Girdi = {
  konusma: Konusma;
  uyeId: unknown;
  yaziyorMu: boolean;
  bekleyenSayisi: number;
  /** "3 dk önce" */
  onceZaman: string;
  sesliMesaj: string;
  m: Metinler;
};

/**
 * Own messages leave `zamanMi` out; the text for a sent one contains the time already.
 */
type Satir = { yazi: string; zamanMi?: boolean };

const SAYILAN = 4;

/**
 * Runs of two or more blanks, line breaks among them, become one space: "iyi  \n  geceler" gives
 * "iyi geceler". A single line break stays, and a value that is not a string comes back as it is.
 */
export const metin_bosluk_temizle = <T>(deger: T): T =>
  (typeof deger === 'string' ? deger.replace(/\s{2,}/g, ' ') : deger) as T;

/**
 * One of three signs is enough: a zero in either counter, or a notice that has a time and was not
 * seen.
 */
export const okunmadiMi = ({ gorulme, okunma, sonBildirim }: Konusma) =>
  !nu(gorulme) || !nu(okunma) || (!!sonBildirim?.tarihsaatTime && !sonBildirim.goruldu);

function yeniMesajYazisi({ konusma, uyeId, m }: Girdi): string {
  // Counts what others wrote and this member has not seen; rows of the kind 'zaman' are no
  // messages and are left out.
  const sayi = doluOgeler(konusma.sonMesajlar).filter((satir) => {
    const { renderTuru, uye, durum } = satir as Partial<Mesaj>;
    return renderTuru !== 'zaman' && nu(uye?.id) !== nu(uyeId) && !nu(durum);
  }).length;
  // The conversation can be unread with nothing to count in the list, so the text then names no
  // number.
  if (!sayi) return m.yeniMesaj;
  // 4 gives "4", 5 gives "4+".
  return m.yeniMesajSayisi(sayi > SAYILAN ? `${SAYILAN}+` : `${sayi}`);
}

function benimMesajim(mesaj: Partial<Mesaj>, { bekleyenSayisi, onceZaman, m }: Girdi): string {
  // Seen comes before waiting: with status 1 and two messages on their way the line still says
  // seen.
  if (String(mesaj.durum) === '1') return m.goruldu;
  // Nothing will ever send it again.
  if (nu(mesaj.silindi) && mesaj.isGonderiliyor) return m.mesajGonderilemedi;
  // Other waiting messages also hold back "sent", even if this one has gone out.
  if (!mesaj.isGonderiliyor && !bekleyenSayisi) return m.gonderildi(onceZaman);
  return bekleyenSayisi > 1 ? m.xMesajGonderiliyor(bekleyenSayisi) : m.gonderiliyor;
}

function okunmusMesaj(mesaj: Partial<Mesaj>, { konusma, sesliMesaj, m }: Girdi): Satir {
  const turler: Partial<Record<string, string>> = {
    video: m.videoGonderdi,
    resim: m.fotografGonderdi,
    ses: sesliMesaj,
  };
  // A kind that is not in the table gives undefined and falls through to the text.
  const turu = turler[mesaj.turu ?? ''];
  if (turu) return { yazi: turu, zamanMi: true };
  if (nu(konusma.isGrup) && !mesaj.mesaj) return { yazi: konusma.grup?.uyeler || m.grup };
  return { yazi: metin_bosluk_temizle(mesaj.mesaj ?? ''), zamanMi: !!mesaj.tarihsaat };
}

/** The line that sums a conversation up. */
export function konusmaDurumu(girdi: Girdi): Satir {
  const { konusma, uyeId, m } = girdi;
  const { sonBildirim, isGrup } = konusma;
  const mesaj: Partial<Mesaj> = konusma.mesaj ?? {};
  if (girdi.yaziyorMu) return { yazi: m.yaziyor };
  // The notice must be strictly later: 200 beats 100, while a tie leaves the message. Without a
  // last message the time counts as 0, so a dated notice wins.
  if (sonBildirim?.tarihsaatTime && sonBildirim.tarihsaatTime > (mesaj.tarihsaatTime ?? 0)) {
    const kim = nu(isGrup) ? `${metni(sonBildirim.gonderenUye?.adi)} ` : '';
    return { yazi: `${kim}${metni(sonBildirim.mesaj)}` };
  }
  // `uyeId` is tested first because two missing ids would both turn into "undefined" and make an
  // empty message look like an own one.
  if (uyeId && String(mesaj.uye?.id) === String(uyeId)) return { yazi: benimMesajim(mesaj, girdi) };
  if (nu(mesaj.silindi)) return { yazi: m.mesajGonderilemedi };
  if (okunmadiMi(konusma)) return { yazi: yeniMesajYazisi(girdi), zamanMi: true };
  return okunmusMesaj(mesaj, girdi);
}
