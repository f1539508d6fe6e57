/**
 * Makes names fit for paths: "Araba Sevdası" becomes "araba-sevdasi", cut to 80 characters.
 */
const harfler: Record<string, string> = {
  ı: 'i',
  ğ: 'g',
  ş: 's',
  ç: 'c',
  ö: 'o',
  ü: 'u',
  ə: 'e',
  ë: 'e',
};

export const seoAdi = (adi: string) =>
  adi
    .toLocaleLowerCase('tr')
    .replace(/[ığşçöüəë]/g, (harf) => harfler[harf] ?? harf)
    .normalize('NFD')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
    .slice(0, 80);
