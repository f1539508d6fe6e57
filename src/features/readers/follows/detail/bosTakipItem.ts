import type { TakiplerListeItem } from '../../../../records/takiplerListeItem';

/** Stands in until the service has told what is followed. */
export const bosTakipItem: TakiplerListeItem = {
  puan: 0,
  sayi: '',
  sonPaylasimId: '',
  uyeSonId: '',
  bilgi: '',
  id: '',
  icerik: { adi: '', id: '', resim: '' },
  renderTuru: 'takiplerListeItem',
  yeni: false,
};
