/** A player of one recording. Times in seconds; 0 while the phone doesn't know them. */
export type SesOynatici = {
  /** False while it loads. */
  hazirMi: boolean;
  oynuyorMu: boolean;
  sure: number;
  konum: number;
  oynat: () => void;
  duraklat: () => void;
  basaSar: () => Promise<void>;
};

/** The address holds for the life of the view; the player ends with it. */
export type UseSesOynatici = (adres: string) => SesOynatici;
