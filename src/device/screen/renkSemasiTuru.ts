export type Sema = 'dark' | 'light';

export type RenkSemasi = {
  oku: () => Sema;
  /** Gives the function that stops listening. */
  dinle: (degisti: (sema: Sema) => void) => () => void;
};
