/** The company behind the product, as legal texts name it: settings of the build. */
export const sirket = {
  tamAdi: process.env.EXPO_PUBLIC_SIRKET_ADI || 'Lirevo',
  ticSicilNo: process.env.EXPO_PUBLIC_TICARET_SICIL_NO || '-',
  eposta: process.env.EXPO_PUBLIC_REKLAM_EPOSTA || '-',
  telefon: process.env.EXPO_PUBLIC_TELEFON || '-',
};
