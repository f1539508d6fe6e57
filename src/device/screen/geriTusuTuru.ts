export type GeriTusu = {
  /** Hears each press of the system's back button, newest first; the first that answers true takes it. */
  dinle: (basildi: () => boolean) => () => void;
  /** What a press does that nobody takes. */
  yedek: (geri: () => void) => () => void;
};
