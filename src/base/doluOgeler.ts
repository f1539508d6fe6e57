/** The entries of a list out of a reply: none when it is no list, and no empty ones. */
export const doluOgeler = <T>(liste: readonly T[] | null | undefined): NonNullable<T>[] =>
  Array.isArray(liste) ? liste.filter(Boolean) : [];
