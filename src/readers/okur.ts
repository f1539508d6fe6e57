/** The state of the follow button, as the service sends it. */
export type TakipDurumu = {
  /** "1": follows, "0": doesn't, "2": asked to follow a private account. */
  durum?: string | number;
  yazi?: string;
  yazi2?: string;
  [alan: string]: unknown;
};

/** A reader, as every row, message and conversation carries one. */
export type Okur = {
  id: string | number;
  /** The user name, which fills the profile's address. */
  kadi: string;
  adi: string;
  resim: string;
  resimB: string;
  kapak_resim: string;
  kapak_resimB: string;
  isGizli: number;
  beniEngelledi: number;
  engelledimMi: number;
  seniTakipEdiyor: number;
  susturdumMu: number;
  takipButon?: TakipDurumu;
  isSpam: boolean | number;
  /** Number of books read. */
  okudu: string | number;
  onay: number;
  premium: number;
  /** Non-zero: the account is closed. */
  silinme: string | number;
  renderTuru?: string;
};
