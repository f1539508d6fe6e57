/** What the feed asks for. */
export type AkisIstegi = {
  oneCikanMi: string;
  /** A variant that testers look at. */
  tur: string;
  isVideolar: number;
  kitapAyari: number;
  gonderiDebug?: string;
};

export const ilkAkisIstegi: AkisIstegi = {
  oneCikanMi: '1',
  tur: '',
  isVideolar: 0,
  kitapAyari: 0,
};
