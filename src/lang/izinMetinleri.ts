/**
 * Builds the iOS permission texts in Turkish, English and Azerbaijani. The helper maps four
 * strings to the Info.plist keys by position: camera, choosing photos, saving photos, microphone.
 * Since all four are plain strings, the type checker cannot notice two that are swapped, so the
 * order must be kept in each language. Going through one helper also gives the languages the same
 * set of keys.
 */
const metinler = (kamera: string, fotograflar: string, kayit: string, mikrofon: string) => ({
  NSCameraUsageDescription: kamera,
  NSPhotoLibraryUsageDescription: fotograflar,
  NSPhotoLibraryAddUsageDescription: kayit,
  NSMicrophoneUsageDescription: mikrofon,
});

/** What an iPhone says when it asks whether the app may use the camera, the photos or the microphone. */
export const izinMetinleri = {
  tr: metinler(
    'Fotoğraf ve video çekip paylaşabilmeniz, karekod okutabilmeniz için.',
    'Fotoğraflarınızdan seçip paylaşabilmeniz için.',
    'Hazırladığınız görselleri fotoğraflarınıza kaydedebilmeniz için.',
    'Videolarınızda ve sesli mesajlarınızda sesiniz duyulsun diye.',
  ),
  en: metinler(
    'To take photos and videos that you can share, and to scan QR codes.',
    'To choose photos that you can share.',
    'To save the pictures that you make to your photos.',
    'So that your voice is heard in your videos and voice messages.',
  ),
  az: metinler(
    'Şəkil və video çəkib paylaşa bilməyiniz, QR kod oxuda bilməyiniz üçün.',
    'Şəkillərinizdən seçib paylaşa bilməyiniz üçün.',
    'Hazırladığınız şəkilləri qalereyanızda saxlaya bilməyiniz üçün.',
    'Videolarınızda və səsli mesajlarınızda səsiniz eşidilsin deyə.',
  ),
};
