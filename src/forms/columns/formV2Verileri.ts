/*
 * Plain functions behind useFormV2 that check the columns, fill the values and look for what keeps
 * a form from being sent. A loaded record goes through bilgilerdenVeriler, which ends in
 * tamVeriler; before sending, tamVeriler completes the values once more and ilkSorun goes through
 * them. They change none of their arguments.
 */
import { nu } from '../../base/nu';
import type { useCeviri } from '../../lang/useCeviri';
import type { FormV2Sutun, Veriler } from './formV2Sutun';

type Metinler = Pick<
  ReturnType<typeof useCeviri<'ortak'>>,
  'lutenAlanDoldurun' | 'minKarakterUyarisi' | 'maxKarakterUyarisi'
>;

/** What is wrong with the columns themselves. */
export function sutunHatasi(liste: FormV2Sutun[]): string | undefined {
  if (!liste.length) return 'İşlenmiş Sütünlar yok.';
  const gorulenler = new Set<string>();
  for (const { sutun, defaultValue } of liste) {
    if (!sutun && defaultValue) return `Default value var, sütün yok. (${defaultValue})`;
    if (sutun && gorulenler.has(sutun)) return ` Sütün tekrar ediyor. (${sutun})`;
    if (sutun) gorulenler.add(sutun);
  }
  return undefined;
}

/** What belongs to no column, then the value that each of them shows. */
export function tamVeriler(liste: FormV2Sutun[], veriler: Veriler): Veriler {
  // Defaults count just for names that the values lack. A column adi with the default "A" and the
  // values { kid: 3 } give { kid: 3, adi: "A" }; with { adi: null, kid: 3 } adi becomes an empty
  // text.
  const sutunlar = new Map(liste.map(({ sutun, defaultValue }) => [sutun ?? '', defaultValue]));
  sutunlar.delete('');
  const sutunsuzlar = Object.entries(veriler).filter(([ad]) => !sutunlar.has(ad));
  const hepsi = { ...Object.fromEntries([...sutunsuzlar, ...sutunlar]), ...veriler };
  return Object.fromEntries(Object.entries(hepsi).map(([ad, deger]) => [ad, deger ?? '']));
}

/** The values after a record has been loaded: its fields fill the columns of the same names. */
export function bilgilerdenVeriler(liste: FormV2Sutun[], bilgiler: Veriler, veriler: Veriler) {
  // A field that the record lacks leaves the value alone. One that is there but null becomes an
  // empty text, so the column's default doesn't come back.
  const gelenler = liste.flatMap(({ sutun, sutunBilgi }) => {
    const ad = sutunBilgi || sutun;
    return sutun && ad && Object.hasOwn(bilgiler, ad) ? [[sutun, bilgiler[ad] ?? '']] : [];
  });
  return tamVeriler(liste, { ...veriler, ...Object.fromEntries(gelenler) });
}

function uzunlukHatasi(s: FormV2Sutun, uzunluk: number, m: Metinler): string | undefined {
  // Without a message of its own, a column needs a title to be named by; lacking both is an error
  // in the form's setup and throws.
  const yaz = (mesaj: string | undefined, metin: typeof m.minKarakterUyarisi, sinir: number) => {
    if (mesaj) return mesaj;
    if (!s.baslik) throw new Error('Config error');
    return metin(s.baslik, sinir);
  };
  if (s.minUzunluk && uzunluk < s.minUzunluk) {
    return yaz(s.minUzunlukMesaj, m.minKarakterUyarisi, s.minUzunluk);
  }
  if (s.maxUzunluk && uzunluk > s.maxUzunluk) {
    return yaz(s.maxUzunlukMesaj, m.maxKarakterUyarisi, s.maxUzunluk);
  }
  return undefined;
}

/** The first column that can't be sent as it is, and why. */
export function ilkSorun(liste: FormV2Sutun[], veriler: Veriler, m: Metinler) {
  for (const [sira, s] of liste.entries()) {
    if (!s.sutun) continue;
    const deger = veriler[s.sutun];
    // Spaces alone count as missing, yet the length below is measured with them.
    const bosMu = typeof deger === 'string' ? !deger.trim() : !deger;
    if (s.required && (bosMu || (s.sayi && !nu(deger)))) {
      const mesaj =
        typeof s.required === 'string' ? s.required : m.lutenAlanDoldurun(s.baslik || s.sutun);
      // sadeceBu keeps the cursor from going to the next row when this one can't take it.
      return { sira, mesaj, sadeceBu: true };
    }
    const mesaj = uzunlukHatasi(s, String(deger || '').length, m);
    if (mesaj) return { sira, mesaj, sadeceBu: false };
  }
  return undefined;
}
