const metinler = (kamera: string, fotograflar: string, mikrofon: string) => ({
  NSCameraUsageDescription: kamera,
  NSPhotoLibraryUsageDescription: fotograflar,
  NSMicrophoneUsageDescription: mikrofon,
});

/** What an iPhone says when it asks whether the app may use the camera, the photos or the microphone. */
export const izinMetinleri = {
  tr: metinler(
    'Fotoğraf ve video çekip paylaşabilmeniz için.',
    'Fotoğraflarınızdan seçip paylaşabilmeniz için.',
    'Videolarınızda ve sesli mesajlarınızda sesiniz duyulsun diye.',
  ),
  en: metinler(
    'To take photos and videos that you can share.',
    'To choose photos that you can share.',
    'So that your voice is heard in your videos and voice messages.',
  ),
  az: metinler(
    'Şəkil və video çəkib paylaşa bilməyiniz üçün.',
    'Şəkillərinizdən seçib paylaşa bilməyiniz üçün.',
    'Videolarınızda və səsli mesajlarınızda səsiniz eşidilsin deyə.',
  ),
};
