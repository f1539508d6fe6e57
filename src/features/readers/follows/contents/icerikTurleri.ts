/** The texts and the search of each kind; the texts stand in the table "okurlar". */
export const icerikTurleri = {
  kitaplar: {
    arama: 'kitap',
    takip: ['takipEttigimKitaplar', 'takipEdilecekKitapSecin', 'takipKitapMesaj'],
    sessiz: ['sessizeAldigimKitaplar', 'sessizeAlinacakKitapSecin', 'sessizKitapMesaj'],
  },
  yazarlar: {
    arama: 'yazar',
    takip: ['takipEttigimYazarlar', 'takipEdilecekYazarSecin', 'takipYazarMesaj'],
    sessiz: ['sessizeAldigimYazarlar', 'sessizeAlinacakYazarSecin', 'sessizYazarMesaj'],
  },
  konular: {
    arama: 'konu',
    takip: ['takipEttigimKonular', 'takipEdilecekKonuSecin', 'takipKonuMesaj'],
    sessiz: ['sessizeAldigimKonular', 'sessizeAlinacakKonuSecin', 'sessizKonuMesaj'],
  },
} as const;

export type IcerikTuru = keyof typeof icerikTurleri;
