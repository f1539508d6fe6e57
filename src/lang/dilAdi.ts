/** The name of a language by its code; a code without a name stands for itself. */
export const dilAdi = (adlar: Record<string, string>, kod: string): string =>
  Object.hasOwn(adlar, kod ?? '') ? (adlar[kod] ?? kod) : kod;
