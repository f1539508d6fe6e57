/*
 * Turns whatever was thrown into a filtered report, records it and sends a share of them. `baslat`
 * must come first: until then `bildir` drops everything.
 */
import { kaydet } from '../system/kayit';
import type { CokmeAyarlari } from './cokmeBildiriciTuru';
import { gonder } from './gonder';
import { hatalariDinle } from './hatalariDinle';

let ayarlar: CokmeAyarlari | undefined;

/** Gives the sending, if the error is sent. */
function bildir(hata: unknown, bilesenler?: string): Promise<void> | undefined {
  if (!ayarlar) return undefined;
  const { adres, ornekleme, ortam, surum, filtre } = ayarlar;
  const { name, message, stack } = hata instanceof Error ? hata : new Error(String(hata));
  const rapor = filtre({ ad: name, mesaj: message, yigin: stack, bilesenler, ortam, surum });
  if (!rapor) return undefined;
  kaydet('cokmeBildirici', 'bildir', rapor);
  // The record above is made even when the draw fails. A share of 0.25 sends about one in four.
  return adres && Math.random() < ornekleme ? gonder(adres, rapor) : undefined;
}

export const cokmeBildirici = {
  baslat: (yeni: CokmeAyarlari) => {
    ayarlar = yeni;
    hatalariDinle(bildir);
  },
  bildir,
  /** Reports leave the phone. */
  acikMi: () => !!ayarlar?.adres,
};
