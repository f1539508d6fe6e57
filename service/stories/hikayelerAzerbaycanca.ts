/*
 * Holds the sample stories in Azerbaijani as plain data. hikayeMetinleri puts them after the
 * Turkish and English ones, and from there they become stories and chapters.
 */
import type { HikayeMetni } from './hikayelerMetni';

/**
 * As this list comes last, a story added at its end leaves the starting ids of all others alone.
 * yazan has to be the kadi of a reader, or the story goes to the reader with id 1. Chapters are a
 * title and a text; a third, truthy item would make one a draft.
 */
export const azerbaycancaHikayeler: HikayeMetni[] = [
  {
    yazan: 'nigar',
    baslik: 'Köhnə Evin Pəncərəsi',
    aciklama:
      'İçərişəhərdəki evin pəncərəsindən hər səhər başqa bir küçə görünür. Səbinə günlərin birində tanış bir həyət görür.',
    kategoriId: 5,
    sahne: 'ev',
    bolumler: [
      [
        'Birinci Səhər',
        `Nənəm evi mənə verəndə tək bir şərt qoydu: pəncərəni günortadan əvvəl bağlama. Səbəbini soruşdum, gülümsədi. “Qonaq gələr,” dedi, “qapını tapa bilməz.”

İlk səhər pərdəni çəkəndə dənizi gördüm. Ev isə dənizdən üç küçə yuxarıda idi.

Qayıqların birində oturan kişi əlini yellədi. Mən də yellədim. İnsan səhər-səhər kobud ola bilməz.`,
      ],
      [
        'Qar',
        `İyulun on yeddisində pəncərənin o tayında qar yağırdı. Mən limonad içirdim.

Ağ həyətdə bir qız uşağı qardan adam düzəldirdi. Başındakı qırmızı papağı tanıdım. Onu nənəm toxumuşdu. Mənim üçün.`,
      ],
    ],
  },
  {
    yazan: 'leyla',
    baslik: 'Xəzərin Səsi',
    aciklama: 'Radio ustası Kərim gecələr heç bir stansiyanın yaymadığı bir mahnı eşidir.',
    kategoriId: 1,
    sahne: 'deniz',
    bolumler: [
      [
        'Boş Dalğa',
        `Radionun şkalasında iki stansiyanın arasında bir barmaq enində boşluq var. Usta Kərim qırx il o boşluğu səssiz bilmişdi.

Çərşənbə axşamı, saat ikidə, boşluqda bir qadın oxumağa başladı. Mahnının sözləri yox idi, amma Kərim hamısını əzbər bilirdi.`,
      ],
    ],
  },
];
