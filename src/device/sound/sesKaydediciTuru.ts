export type SesKaydedici = {
  /** Asks for the microphone and records at once. Nothing happens when the reader says no. */
  baslat: () => Promise<void>;
  /** Seconds; phones forget them when the recording ends. */
  durum: () => { kaydediyorMu: boolean; saniye: number };
  /** Gives the address of the file; empty when nothing was recorded. */
  durdur: () => Promise<string>;
};

/** A recorder that ends with its view. */
export type UseSesKaydedici = () => SesKaydedici;
