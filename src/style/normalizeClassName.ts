/** One text for equal class strings, whatever the order and the blanks of their tokens. */
export function normalizeClassName(
  classlar: string | undefined,
  active?: boolean,
  focus?: boolean,
  bp?: string,
  genislik?: number,
  yukseklik?: number,
  tema?: string,
): string {
  const temiz = classlar?.replace(/\s+/g, ' ').trim();
  if (!temiz) return '';
  return [
    ...temiz.split(' ').sort(),
    active && '__active__',
    focus && '__focus__',
    tema && `__tema_${tema}__`,
    bp && `__bp_${JSON.stringify(bp)}__`,
    genislik && `__genislik_${Math.round(genislik)}__`,
    yukseklik && `__yukseklik_${Math.round(yukseklik)}__`,
  ]
    .filter(Boolean)
    .join(' ');
}
