/*
 * Holds the Turkish texts of the form that writes, edits or quotes a post, with its labels, titles
 * and error messages.
 */
import type { Deger } from '../CeviriTablosu';

export default {
  buton_gonder: 'GÖNDER',
  buton_paylas: 'PAYLAŞ',
  genel_hata: 'Bir sorun oluştu',
  // The limit comes from the caller, so the message follows it: 100 gives "en fazla 100 karakter".
  form_hata_baslik_sinir: (sinir: Deger) => `Başlık en fazla ${sinir} karakter olabilir.`,
  form_hata_bos_ileti: 'Lütfen bir ileti yazınız',
  form_label_baslik: 'Başlık',
  form_placeholder_ileti: 'Ne düşünüyorsunuz?',
  form_label_ileti: 'İleti',
  kimler_yorum_yapabilir: 'Kimler yorum yapabilir?',
  sayfa_baslik_duzenle: 'İletiyi Güncelle',
  sayfa_baslik_gonderi_alintila: 'Gönderiyi Alıntıla',
  sayfa_baslik_yeni: 'Yeni İleti',
  hata_gonderi_alintilayamazsiniz: 'Bu gönderiyi alıntılayamazsınız',
};
