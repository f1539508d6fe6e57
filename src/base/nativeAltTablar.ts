/**
 * Keys and values are the same words, so AltTabAdi fits both.
 */
export const nativeAltTablar = {
  KitaplarUst: 'KitaplarUst',
  KonuUst: 'KonuUst',
  AkisUst: 'AkisUst',
  HikayelerUs2t: 'HikayelerUs2t',
  HesapUst: 'HesapUst',
  MesajlarAnaUst: 'MesajlarAnaUst',
} as const;

export type AltTabAdi = keyof typeof nativeAltTablar;
