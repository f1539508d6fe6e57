/*
 * Holds the Azerbaijani texts for writing a post: buttons, labels, page titles and errors, with
 * keys fixed by the Turkish table.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/iletiler';

const tablo: CeviriTablosu<typeof tr> = {
  buton_gonder: 'GÖNDƏR',
  buton_paylas: 'PAYLAŞ',
  genel_hata: 'Problem yarandı',
  // The limit comes from the caller, so the text can't drift from it: 50 gives "Başlıq ən çox 50
  // simvol ola bilər."
  form_hata_baslik_sinir: (sinir: Deger) => `Başlıq ən çox ${sinir} simvol ola bilər.`,
  form_hata_bos_ileti: 'Zəhmət olmasa bir yazı yazın',
  form_label_baslik: 'Başlıq',
  form_placeholder_ileti: 'Nə düşünürsünüz?',
  form_label_ileti: 'Yazı',
  kimler_yorum_yapabilir: 'Kimlər şərh yaza bilər?',
  sayfa_baslik_duzenle: 'Yazını Yenilə',
  sayfa_baslik_gonderi_alintila: 'Paylaşımdan Sitat Gətir',
  sayfa_baslik_yeni: 'Yeni Yazı',
  hata_gonderi_alintilayamazsiniz: 'Bu paylaşımdan sitat gətirə bilməzsiniz',
};

export default tablo;
