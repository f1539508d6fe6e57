/*
 * Turns a time into text. The input is first brought to Unix seconds, and a value that can't be
 * read gives an error result instead of throwing. A named form is then written with its pattern;
 * anything else runs through a chain of cases: far enough in the future, about now, a counted age,
 * yesterday, and last a plain date. The order matters, as each case relies on the earlier ones
 * having been ruled out.
 */
import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/az';
import 'dayjs/locale/tr';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import type { Dil } from '../../lang/diller';
import { relatifTarih, type ZamanIstenen, zamanBicimleri } from './tarihBicimleri';
import { tarihsaatToSayi, type ZamanDegeri } from './tarihsaatToSayi';

export type ZamanSonucu = { yazi: string; zamanFarki: number; isHata: boolean };

export type ZamanMetinleri = Record<
  'simdi' | 'sn' | 'dk' | 'dkKisa' | 'sa' | 'saatKisa' | 'g' | 'ha' | 'ay' | 'yil' | 'Dun' | 'once',
  string
>;

const DAKIKA = 60;
const SAAT = 60 * DAKIKA;
const GUN = 24 * SAAT;
const HAFTA = 7 * GUN;
/**
 * Months are a flat 30 days and a year is twelve of them, so an age turns into a year at 360 days,
 * not 365.
 */
const AY = 30 * GUN;
const YIL = 12 * AY;
/**
 * Seconds on either side of now: from -20 up to 19 the text is m.simdi.
 */
const YAKIN = 20;

/**
 * zamanFarki is 0 here without meaning "now", so look at isHata first.
 */
export const zamanHatasi = (girdi: unknown, ayrinti: string): ZamanSonucu => {
  const yazi = typeof girdi === 'string' ? girdi : '';
  return {
    yazi: derlemeBilgileri.beta ? `sayi yok: ${ayrinti}` : yazi,
    zamanFarki: 0,
    isHata: true,
  };
};

/**
 * Expects an age that isn't negative. The number is left unrounded for the caller to round down,
 * and undefined means that a date should be written instead.
 */
function sayilan(fark: number, m: ZamanMetinleri, mini: boolean): [number, string] | undefined {
  if (fark < DAKIKA) return [fark, m.sn];
  if (fark < SAAT) return [fark / DAKIKA, mini ? m.dkKisa : m.dk];
  if (fark < GUN) return [fark / SAAT, mini ? m.saatKisa : m.sa];
  if (!mini) return undefined;
  if (fark < HAFTA) return [fark / GUN, m.g];
  if (fark < 4 * HAFTA) return [fark / HAFTA, m.ha];
  // Four whole weeks read as a month.
  if (fark < AY) return [1, m.ay];
  // 59 days are 1.97 months and read as 1, 60 days read as 2.
  return fark < YIL ? [fark / AY, m.ay] : [fark / YIL, m.yil];
}

export type ZamanIstegi = {
  input?: ZamanDegeri | Dayjs;
  istenen?: ZamanIstenen | (string & {});
  mini?: boolean;
  onceEkle?: boolean;
  debug?: unknown;
};

/** The text of a time: how long ago it was, or a date in a named form. */
export function zamanHesapla(
  { input, istenen = 'normal', mini = false, onceEkle = false }: ZamanIstegi,
  m: ZamanMetinleri,
  dil: Dil,
): ZamanSonucu {
  const hata = () => zamanHatasi(input, `${input} - ${istenen}`);
  // 0 and '' stop here, so the start of Unix time counts as no time.
  if (!input) return hata();
  const sayi =
    typeof input === 'object' && 'unix' in input
      ? input.unix()
      : tarihsaatToSayi({ tarihSaat: input });
  if (!sayi) return hata();

  const simdi = dayjs();
  // The locale is set on this one date, which leaves the global dayjs locale alone.
  const tarih = dayjs.unix(sayi).locale(dil);
  const zamanFarki = simdi.unix() - sayi;
  const yaz = ([buYil, baskaYil]: readonly [string, string]) =>
    tarih.format(tarih.year() === simdi.year() ? buYil : baskaYil);
  const sonuc = (yazi: string) => ({ yazi, zamanFarki, isHata: false });

  // Named forms ignore mini and onceEkle. An unknown name isn't an error: it falls through to the
  // relative wording, as 'normal' does.
  if (Object.hasOwn(zamanBicimleri, istenen)) {
    return sonuc(yaz(zamanBicimleri[istenen as keyof typeof zamanBicimleri]));
  }
  // Taking out future times first keeps negative ages away from sayilan.
  if (zamanFarki < -YAKIN) return sonuc(yaz(relatifTarih));
  if (zamanFarki < YAKIN) return sonuc(m.simdi);
  const sayac = sayilan(zamanFarki, m, mini);
  if (sayac) {
    const [n, birim] = sayac;
    const once = onceEkle && birim ? ` ${m.once}` : '';
    return sonuc(`${Math.floor(n)}${mini ? '' : ' '}${birim}${once}`);
  }
  // Reached only in the long form, from one day on. It compares calendar days, not hours: at noon,
  // 30 hours ago is yesterday at 06:00, but 37 hours ago is already the day before that and gets a
  // date.
  if (tarih.isSame(simdi.subtract(1, 'day'), 'day'))
    return sonuc(`${m.Dun} ${tarih.format('HH:mm')}`);
  return sonuc(yaz(relatifTarih));
}
