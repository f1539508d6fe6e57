/** Texts that the tables lack, one line each: Turkish, English, Azerbaijani. */
export const ekMetinler = {
  gonderiResmi: ['Gönderi Resmi', 'Photo of the post', 'Paylaşımın şəkli'],
  fotograflarAcik: [
    'Gönderilerde fotoğraflar açık olsun',
    'Show photos in posts',
    'Paylaşımlarda şəkillər açıq olsun',
  ],
  fotograflarAcikBilgi: [
    "Bu ayarı kapatırsanız, fotoğraflı gönderilerde fotoğrafların küçük sürümleri gösterilmez. Fotoğrafları görmek için 'Fotoğrafları göster' düğmesine tıklamanız gerekecek.",
    "If you turn this off, posts don't show their photos until you press 'Show photo'.",
    "Bu ayarı bağlasanız, paylaşımlardakı şəkillər göstərilmir. Onları görmək üçün 'Şəkli göstər' düyməsinə toxunmalı olacaqsınız.",
  ],
} satisfies Record<string, [tr: string, en: string, az: string]>;
