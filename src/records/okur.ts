/** The member's follow state for a reader, as the service sends it. */
export type TakipButonu = {
  /** "takip": a follow toggle; "engelKaldir": lifts a block; "hata": following is not possible. */
  turu?: string;
  /** "1": doesn't follow, "2": follows, "3": has asked to follow. */
  takipDurumu?: string | number;
  seniTakipEdiyor?: unknown;
  /** Why the reader can't be followed. */
  mesaj?: string;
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
  /** The member may see the profile. */
  isGorunur?: unknown;
  beniEngelledi: number;
  engelledimMi: number;
  seniTakipEdiyor: number;
  susturdumMu: number;
  takipButon?: TakipButonu;
  /** The reader has asked to follow the member. */
  istekVarMi?: unknown;
  istekRedEdildi?: boolean;
  /** The member no longer wants the reader among their followers. */
  takipciCikarildi?: boolean;
  isSpam: boolean | number;
  /** Number of books read. */
  okudu: string | number;
  onay: number;
  premium: number;
  /** Non-zero: the account is closed. */
  silinme: string | number;
  ekBilgi?: string;
  /** The rank in a ranked list. */
  b?: string | number;
  renderTuru?: string;
};
