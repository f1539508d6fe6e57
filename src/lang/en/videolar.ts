/*
 * Holds the English texts for videos: the delete confirmation, the publication states and the
 * upload form. State labels are nested under durumlar and form texts under ekleForm, so similar
 * words such as duzenle and degistir stay with their own context.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/videolar';

/**
 * ekleForm serves both adding and updating, which is why it has two titles and separate GUNCELLE
 * and PAYLAS labels.
 */
const tablo: CeviriTablosu<typeof tr> = {
  video_yok: 'No video uploaded yet',
  konu: 'Topic',
  sil: 'Delete',
  duzenle: 'Edit',
  video_sil_onay_baslik: 'Delete video',
  video_sil_onay_bilgi: 'Are you sure you want to delete the video?',
  gonderiye_git: 'Go to post',
  durumlar: {
    gonderiArsiv: 'Post in archive',
    noVideo: 'No video',
    red: 'Rejected',
    onayBekliyor: 'Waiting for approval',
    silindi: 'Deleted',
    noYayin: 'Not published',
    yayinda: 'Published',
  },
  ekleForm: {
    baslikYok: 'Please enter the video title',
    // The caller supplies the limit: 80 gives "The title can be up to 80 characters long."
    baslikSinir: (sinir: Deger) => `The title can be up to ${sinir} characters long.`,
    videoyuGuncelle: 'Update Video',
    videoEkle: 'Add Video',
    videoSec: 'Select Video',
    GONDER: 'SEND',
    GUNCELLE: 'UPDATE',
    PAYLAS: 'SHARE',
    inputBaslikBaslik: 'Title',
    aciklama: 'Description',
    aciklamaPlaceholder: 'Can you describe your video in a few sentences?',
    kimlerYorumYapabilir: 'Who can comment?',
    birSorunOlustu: 'An error occurred',
    degistir: 'Change',
    videoYukleniyor: 'Video is loading',
    videoYuklenmedi: 'Video not uploaded',
    videoSeciniz: 'Please select a video',
  },
};

export default tablo;
