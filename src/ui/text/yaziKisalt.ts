// Accents, skin tones, flag tags, the joined parts of an emoji, the second half of a character.
const onceyeBagli =
  /^(?:[\u0300-\u036f]|\u200d|\u20e3|\ufe0f|\ud83c[\udffb-\udfff]|\udb40|[\udc00-\udfff])/;
const bayrakHarfleri = /(?:\ud83c[\udde6-\uddff])*$/;
const bayrakHarfi = /^\ud83c[\udde6-\uddff]/;

function karakterIciMi(yazi: string, yer: number): boolean {
  const sonra = yazi.slice(yer, yer + 2);
  if (onceyeBagli.test(sonra) || yazi[yer - 1] === '\u200d') return true;
  // Flags are pairs of letters, and each letter takes two places.
  const oncekiler = bayrakHarfi.test(sonra) && bayrakHarfleri.exec(yazi.slice(0, yer))?.[0];
  return !!oncekiler && oncekiler.length % 4 !== 0;
}

/** The first n characters of a text, less when the cut would go through an emoji. */
export function yaziKisalt<T>(yazi: T, n: number, noktasiz = false): T | string {
  if (typeof yazi !== 'string' || yazi.length <= n) return yazi;
  let yer = n;
  while (yer > 0 && karakterIciMi(yazi, yer)) yer--;
  return `${yazi.slice(0, yer)}${noktasiz ? '' : '...'}`;
}
