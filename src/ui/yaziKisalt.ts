/** The first n characters of a text, never half of a character that takes two. */
export function yaziKisalt<T>(yazi: T, n: number, noktasiz = false): T | string {
  if (typeof yazi !== 'string' || yazi.length <= n) return yazi;
  const son = yazi.codePointAt(n - 1) ?? 0;
  const kesim = yazi.slice(0, son > 0xffff ? n - 1 : n).replace(/[\u200d\ufe0f]+$/, '');
  return noktasiz ? kesim : `${kesim}...`;
}
