/**
 * The shape that the phone's `analitik` and the browser's both fulfil.
 */
export type Analitik = {
  olay: (ad: string, degerler: Record<string, unknown>) => void;
  kullaniciOzelligi: (ad: string, deger: string) => void;
};
