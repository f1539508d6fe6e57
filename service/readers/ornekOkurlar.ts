import type { Dil } from '../books/ornekKitaplar';

/** What a reader's picture shows: a face with this hair, or a thing. */
export type Gorunus =
  | 'uzun'
  | 'kisa'
  | 'kivircik'
  | 'topuz'
  | 'kakul'
  | 'ortulu'
  | 'sakal'
  | 'gozluk'
  | 'kedi'
  | 'fincan'
  | 'bitki';

/** Sample readers. The first four can be signed in from the preview's page. */
export const okurAdlari: [kadi: string, adi: string, dil: Dil, gorunus: Gorunus][] = [
  ['ayse', 'Ayşe Yıldız', 'tr', 'uzun'],
  ['mehmet', 'Mehmet Kaya', 'tr', 'gozluk'],
  ['emily', 'Emily Carter', 'en', 'kakul'],
  ['nigar', 'Nigar Əliyeva', 'az', 'topuz'],
  ['zeynep_okur', 'Zeynep Demir', 'tr', 'ortulu'],
  ['can.aksoy', 'Can Aksoy', 'tr', 'sakal'],
  ['thomas', 'Thomas Reed', 'en', 'kisa'],
  ['leyla', 'Leyla Məmmədova', 'az', 'kivircik'],
  ['deniz', 'Deniz Şahin', 'tr', 'kedi'],
  ['elif_su', 'Elif Su Arslan', 'tr', 'kakul'],
  ['oliver', 'Oliver Hughes', 'en', 'gozluk'],
  ['rauf', 'Rauf Quliyev', 'az', 'sakal'],
  ['burak', 'Burak Çelik', 'tr', 'kisa'],
  ['sude', 'Sude Öztürk', 'tr', 'topuz'],
  ['grace', 'Grace Bennett', 'en', 'fincan'],
  ['aysel', 'Aysel Həsənova', 'az', 'uzun'],
  ['kerem', 'Kerem Aydın', 'tr', 'sakal'],
  ['nazli', 'Nazlı Koç', 'tr', 'kivircik'],
  ['henry', 'Henry Walsh', 'en', 'sakal'],
  ['tural', 'Tural İsmayılov', 'az', 'kisa'],
  ['defne', 'Defne Polat', 'tr', 'bitki'],
  ['emre', 'Emre Kurt', 'tr', 'gozluk'],
  ['chloe', 'Chloe Murphy', 'en', 'uzun'],
  ['gunel', 'Günel Rzayeva', 'az', 'kakul'],
  ['ozan', 'Ozan Erdoğan', 'tr', 'sakal'],
  ['irem', 'İrem Güneş', 'tr', 'ortulu'],
  ['samuel', 'Samuel Price', 'en', 'kisa'],
  ['orxan', 'Orxan Bağırov', 'az', 'gozluk'],
  ['melis', 'Melis Yalçın', 'tr', 'uzun'],
  ['tolga', 'Tolga Ünal', 'tr', 'kisa'],
  ['lucy', 'Lucy Foster', 'en', 'topuz'],
  ['sevinc', 'Sevinc Abbasova', 'az', 'ortulu'],
  ['arda', 'Arda Kılıç', 'tr', 'kisa'],
  ['selin', 'Selin Taş', 'tr', 'kakul'],
  ['jack', 'Jack Morgan', 'en', 'sakal'],
  ['elvin', 'Elvin Nəsirov', 'az', 'kisa'],
  ['ece', 'Ece Bulut', 'tr', 'kedi'],
  ['kaan', 'Kaan Doğan', 'tr', 'gozluk'],
  ['amelia', 'Amelia Wright', 'en', 'kivircik'],
  [
    'kitap_kurdu_uzun_bir_ad',
    'Muhammed Abdülkadir Selahattin Karaosmanoğlu-Hacıibrahimoğulları',
    'tr',
    'fincan',
  ],
  ['sessiz', 'Sessiz Okur', 'tr', 'kisa'],
  ['kapali', 'Kapalı Hesap', 'tr', 'kisa'],
];

/** Who has signed up since the start has done nothing so far. */
export const yeniUyeMi = (id: number) => id > okurAdlari.length;
