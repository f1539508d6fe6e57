export type Splash = {
  /** Keeps the start picture up until `gizle`. */
  tut: (solmaSuresi: number) => void;
  gizle: () => void;
};
