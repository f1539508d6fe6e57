export type CokmeRaporu = {
  ad: string;
  mesaj: string;
  yigin?: string;
  bilesenler?: string;
  ortam: string;
  surum: string;
};

export type CokmeAyarlari = {
  /** Absent: nothing is sent. */
  adres?: string;
  /** The share of errors that is sent. */
  ornekleme: number;
  ortam: string;
  surum: string;
  filtre: (rapor: CokmeRaporu) => CokmeRaporu | null;
};
