/** The steps of one longer operation, printed as a whole. */
export type AdimKaydi = Record<string, unknown>;

export const dOlustur = (ad: string): AdimKaydi => ({ '0-islem': ad });

export function logD(kayit: AdimKaydi, etiket: string, deger: unknown) {
  // Numbered by the entries so far: after `dOlustur` there is one, so a first 'mesaj' becomes
  // '1-mesaj'.
  let ad = `${Object.keys(kayit).length}-${etiket}`;
  // While a truthy value holds the name, digits are added: '1-mesaj', '1-mesaj0', '1-mesaj01'.
  for (let i = 0; kayit[ad]; i++) ad += i;
  kayit[ad] = deger;
}

export const logMesaj = (kayit: AdimKaydi, mesaj: string) => logD(kayit, 'mesaj', mesaj);
export const logHataMesaj = (kayit: AdimKaydi, mesaj: string) => logMesaj(kayit, `❌${mesaj}`);
export const logBilgiMesaj = (kayit: AdimKaydi, mesaj: string) => logMesaj(kayit, `ℹ️${mesaj}`);
export const logBasariliMesaj = (kayit: AdimKaydi, mesaj: string) => logMesaj(kayit, `✅${mesaj}`);
