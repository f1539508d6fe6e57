type Satir = [seo_adi: string, tr: string, en: string, az: string];

/** Categories of topics; a topic names them by their places here, from 1. */
export const konuKategorileri: Satir[] = [
  ['edebiyat', 'Edebiyat', 'Literature', 'Ədəbiyyat'],
  ['sanat', 'Sanat', 'Art', 'İncəsənət'],
  ['bilim', 'Bilim', 'Science', 'Elm'],
  ['tarih', 'Tarih', 'History', 'Tarix'],
  ['gunluk-yasam', 'Günlük yaşam', 'Everyday life', 'Gündəlik həyat'],
  ['kisiler', 'Kişiler', 'People', 'Şəxslər'],
];
