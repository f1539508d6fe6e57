/** The texts, the search and the page of each kind; the texts stand in the table "okurlar". */
export const icerikTurleri = {
  kitaplar: {
    arama: 'kitap',
    sayfaUrl: 'kitapCek',
    takip: ['takipEttigimKitaplar', 'takipEdilecekKitapSecin', 'takipKitapMesaj'],
    sessiz: ['sessizeAldigimKitaplar', 'sessizeAlinacakKitapSecin', 'sessizKitapMesaj'],
  },
  yazarlar: {
    arama: 'yazar',
    sayfaUrl: 'yazarCekV2',
    takip: ['takipEttigimYazarlar', 'takipEdilecekYazarSecin', 'takipYazarMesaj'],
    sessiz: ['sessizeAldigimYazarlar', 'sessizeAlinacakYazarSecin', 'sessizYazarMesaj'],
  },
  konular: {
    arama: 'konu',
    sayfaUrl: 'konu',
    takip: ['takipEttigimKonular', 'takipEdilecekKonuSecin', 'takipKonuMesaj'],
    sessiz: ['sessizeAldigimKonular', 'sessizeAlinacakKonuSecin', 'sessizKonuMesaj'],
  },
} as const;

export type IcerikTuru = keyof typeof icerikTurleri;
