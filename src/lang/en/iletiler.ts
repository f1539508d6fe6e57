/*
 * Holds the English texts for the form that writes, edits or quotes an update, including its
 * validation errors. Only the title limit is filled in at call time.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/iletiler';

const tablo: CeviriTablosu<typeof tr> = {
  buton_gonder: 'SEND',
  buton_paylas: 'SHARE',
  genel_hata: 'An error occurred',
  // The limit comes from the caller, so this text needs no edit when it changes: 100 gives "Title
  // can be at most 100 characters."
  form_hata_baslik_sinir: (sinir: Deger) => `Title can be at most ${sinir} characters.`,
  form_hata_bos_ileti: 'Please write an update',
  form_label_baslik: 'Title',
  form_placeholder_ileti: 'What do you think?',
  form_label_ileti: 'Update',
  kimler_yorum_yapabilir: 'Who can comment?',
  sayfa_baslik_duzenle: 'Update Post',
  sayfa_baslik_gonderi_alintila: 'Quote Post',
  sayfa_baslik_yeni: 'New Update',
  hata_gonderi_alintilayamazsiniz: 'You cannot quote this post',
};

export default tablo;
