import { nu } from '../../base/nu';
import type { useCeviri } from '../../lang/useCeviri';
import {
  type FormConfig,
  type FormDegeri,
  type FormDegerleri,
  type SutunConfig,
  sayiMi,
} from './formConfig';

type Sutunlar = FormConfig['sutunlar'];
type Metinler = ReturnType<typeof useCeviri<'ortak'>>;

/** How a field holds a value: numbers as the text of a whole number. */
export const degeriIsle = (sutun: SutunConfig | undefined, deger: FormDegeri): FormDegeri =>
  sutun && sayiMi(sutun) ? String(nu(deger) || 0) : deger;

/** One value for each field; what is missing comes from the fields themselves, if it may. */
export const degerleriYap = (
  sutunlar: Sutunlar,
  degerler: FormDegerleri = {},
  sutunlardanMi = true,
): FormDegerleri =>
  Object.fromEntries(
    Object.entries(sutunlar).map(([ad, sutun]) => [
      ad,
      degeriIsle(sutun, degerler[ad] || (sutunlardanMi && sutun.initialValue) || ''),
    ]),
  );

function hatasi(ad: string, sutun: SutunConfig, deger: FormDegeri, required: boolean, m: Metinler) {
  const bosMu = !String(deger || '').trim() || (sayiMi(sutun) && !nu(deger));
  if (bosMu) {
    if (!(sutun.required ?? required)) return undefined;
    return sutun.onBosMesaj || m.lutenAlanDoldurun(sutun.baslik ?? ad);
  }
  if (sutun.type !== 'text') return undefined;
  const { minUzunluk = 0, maxUzunluk = 0 } = sutun;
  const { length } = String(deger);
  const etiket = sutun.baslik || ad;
  if (minUzunluk > 0 && length < minUzunluk) {
    return sutun.minUzunlukMesaj || m.minKarakterUyarisi(etiket, minUzunluk);
  }
  if (maxUzunluk > 0 && length > maxUzunluk) {
    return sutun.maxUzunlukMesaj || m.maxKarakterUyarisi(etiket, maxUzunluk);
  }
  return undefined;
}

/** The first field that can't be sent as it is, and why. */
export function ilkHata(
  { sutunlar, required = false }: Pick<FormConfig, 'sutunlar' | 'required'>,
  degerler: FormDegerleri,
  m: Metinler,
) {
  for (const [ad, sutun] of Object.entries(sutunlar)) {
    const mesaj = hatasi(ad, sutun, degerler[ad], required, m);
    if (mesaj) return { ad, mesaj };
  }
  return undefined;
}

/** What is sent, under the names that the service knows. */
export const gonderilecekler = (sutunlar: Sutunlar, degerler: FormDegerleri): FormDegerleri =>
  Object.fromEntries(
    Object.entries(sutunlar).map(([ad, { apiSutunAdi }]) => [apiSutunAdi || ad, degerler[ad]]),
  );

/** What may be printed: everything but what is typed hidden. */
export const yazdirilabilenler = (sutunlar: Sutunlar, degerler: FormDegerleri): FormDegerleri =>
  Object.fromEntries(Object.entries(degerler).filter(([ad]) => !sutunlar[ad]?.tipSifre));
