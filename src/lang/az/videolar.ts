/*
 * Azerbaijani texts for videos: their states, the prompt before deletion, and the form that adds
 * or edits one. The title limit is passed in by the caller, so the message itself sets no maximum.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/videolar';

/**
 * The button texts in capitals are stored that way. Upper-casing 'yenilə' in code without an
 * Azerbaijani locale would give 'YENILƏ', without the dot that 'YENİLƏ' needs.
 */
const tablo: CeviriTablosu<typeof tr> = {
  video_yok: 'Hələ video yüklənməyib',
  konu: 'Mövzu',
  sil: 'Sil',
  duzenle: 'Redaktə Et',
  video_sil_onay_baslik: 'Videonu sil',
  video_sil_onay_bilgi: 'Videonu silmək istədiyinizə əminsiniz?',
  gonderiye_git: 'Paylaşıma Keç',
  durumlar: {
    gonderiArsiv: 'Paylaşım Arxivdə',
    noVideo: 'Video yoxdur',
    red: 'Rədd edildi',
    onayBekliyor: 'Təsdiq gözləyir',
    silindi: 'Silindi',
    noYayin: 'Yayımda deyil',
    yayinda: 'Yayımda',
  },
  ekleForm: {
    baslikYok: 'Zəhmət olmasa video başlığını daxil edin',
    // Pass the same limit that the form enforces, or the message will mislead: 100 gives 'Başlıq
    // ən çox 100 simvol ola bilər.'
    baslikSinir: (sinir: Deger) => `Başlıq ən çox ${sinir} simvol ola bilər.`,
    videoyuGuncelle: 'Videonu Yenilə',
    videoEkle: 'Video Əlavə Et',
    videoSec: 'Video Seç',
    GONDER: 'GÖNDƏR',
    GUNCELLE: 'YENİLƏ',
    PAYLAS: 'PAYLAŞ',
    inputBaslikBaslik: 'Başlıq',
    aciklama: 'Açıqlama',
    aciklamaPlaceholder: 'Videonuzu bir neçə cümlə ilə açıqlayarsınızmı?',
    kimlerYorumYapabilir: 'Kimlər şərh yaza bilər?',
    birSorunOlustu: 'Problem yarandı',
    degistir: 'Dəyiş',
    videoYukleniyor: 'Video yüklənir',
    videoYuklenmedi: 'Video yüklənmədi',
    videoSeciniz: 'Zəhmət olmasa bir video seçin',
  },
};

export default tablo;
