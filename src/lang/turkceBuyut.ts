/** Capitals by the Turkish rules: "işçi" is "İŞÇİ". */
export const turkceBuyut = <T>(yazi: T): T | string =>
  typeof yazi === 'string' ? yazi.replaceAll('i', 'İ').toUpperCase() : yazi;
