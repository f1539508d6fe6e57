/** Who looks after the library, by reader id. Of those who can sign in, only the second reader does. */
export const kutuphaneciler = [2, 5, 7, 8, 10, 13, 16, 21, 26];
export const moderatorler = [2, 17, 24];

export const kutuphaneciMi = (uye: { id: number } | undefined) =>
  !!uye && kutuphaneciler.includes(uye.id);
