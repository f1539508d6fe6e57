/** A date as its fields hold it. */
export type TarihParcalari = {
  gun: string;
  ay: string;
  yil: string;
  saat: string;
  dakika: string;
};

type Sinirlar = { minDate?: string | null; maxDate?: string | null };
type Sonuc = { tarih: string } | { hata: 'yanlis' } | { hata: 'min' | 'max'; sinir: Date };

/**
 * Only the time has a default, so an untouched date still counts as empty.
 */
export const bosTarih: TarihParcalari = { gun: '', ay: '', yil: '', saat: '00', dakika: '00' };

const tarih = /^(\d{1,2})\.(\d{1,2})\.(\d{4})(?: (\d{2}):(\d{2}))?/;
const ikiHane = (sayi: string) => sayi.padStart(2, '0');

/** The day that the parts mean; missing when the calendar has none such. */
function gunuBul({ gun, ay, yil }: Pick<TarihParcalari, 'gun' | 'ay' | 'yil'>): Date | undefined {
  // Four digits without a leading zero, because `Date` reads the years 0 to 99 as 1900 to 1999.
  if (!/^[1-9]\d{3}$/.test(yil)) return undefined;
  const bulunan = new Date(Number(yil), Number(ay) - 1, Number(gun));
  // `Date` rolls over a day that does not exist: 31.4.2024 becomes 1 May, whose month index 4 is
  // not the expected 3.
  return bulunan.getMonth() === Number(ay) - 1 ? bulunan : undefined;
}

/** Reads "05.03.2024" or "05.03.2024 18:30". */
export function tarihiAyir(yazi: string | null | undefined): TarihParcalari | undefined {
  // A text that does not match leaves each part at its default. The empty year then fails in
  // `gunuBul`, so null ends as undefined.
  const [, gun = '', ay = '', yil = '', saat = '00', dakika = '00'] = tarih.exec(yazi ?? '') ?? [];
  // "05" becomes "5", while hour and minute keep both digits.
  const parcalar = { gun: String(Number(gun)), ay: String(Number(ay)), yil, saat, dakika };
  return gunuBul(parcalar) && parcalar;
}

const sinirGunu = (yazi: string | null | undefined) => {
  const parcalar = tarihiAyir(yazi);
  return parcalar && gunuBul(parcalar);
};

/** What the parts say: nothing while one is empty. The bounds themselves are allowed. */
export function tarihiDenetle(
  parcalar: TarihParcalari,
  { minDate, maxDate }: Sinirlar,
  saatli = false,
): Sonuc | undefined {
  const { gun, ay, yil, saat, dakika } = parcalar;
  if (!gun || !ay || !yil) return undefined;
  const secilen = gunuBul(parcalar);
  if (!secilen) return { hata: 'yanlis' };
  // A bound is cut to midnight like the chosen day, so a `maxDate` of "29.02.2024 12:00" still
  // allows 29 February at 18:30.
  const enSon = sinirGunu(maxDate);
  if (enSon && enSon < secilen) return { hata: 'max', sinir: enSon };
  const enErken = sinirGunu(minDate);
  if (enErken && enErken > secilen) return { hata: 'min', sinir: enErken };
  const gunu = `${ikiHane(gun)}.${ikiHane(ay)}.${yil}`;
  return { tarih: saatli ? `${gunu} ${ikiHane(saat)}:${ikiHane(dakika)}` : gunu };
}
