/** The reply of every request. */
export type ApiCevabi<Sonuc = Record<string, unknown>> = {
  bilgi?: number;
  hata?: number;
  hataTuru?: string;
  hataMesaji?: string;
  bilgiMesaji?: string;
  alertBaslik?: string;
  alertMesaji?: string;
  reklamlariKaldir?: unknown;
  /** 1: the request was cancelled. */
  iptal?: number;
  /** 1: the service itself did not answer. What was sent may have arrived. */
  cevapsiz?: number;
  /** The payload of the newer roads; the older ones carry theirs beside these fields. */
  _sonuc?: Sonuc;
};

export type ApiHatasi = { hata: 1; hataTuru: string; hataMesaji: string; cevapsiz?: number };
