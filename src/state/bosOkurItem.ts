import type { Okur } from '../records/okur';

/** The reader record that every row starts from. */
export const bosOkurItem: Okur = {
  isGizli: 0,
  beniEngelledi: 0,
  engelledimMi: 0,
  seniTakipEdiyor: 0,
  susturdumMu: 0,
  takipButon: undefined,
  adi: '',
  id: '',
  isSpam: false,
  kadi: '',
  kapak_resim: '',
  kapak_resimB: '',
  okudu: '',
  onay: 0,
  premium: 0,
  resim: '',
  resimB: '',
  silinme: '',
};
