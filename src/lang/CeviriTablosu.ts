/** What a text function takes: a name, a count, a year. */
export type Deger = string | number;

/** The shape of a Turkish table, which the other languages fill: the same keys, with the same kinds of entry. */
export type CeviriTablosu<T> = {
  [K in keyof T]: T[K] extends string
    ? string
    : T[K] extends (...args: infer A) => infer R
      ? (...args: A) => R
      : T[K] extends readonly unknown[]
        ? T[K]
        : CeviriTablosu<T[K]>;
};
