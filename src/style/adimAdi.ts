/** The number in a class name: 7.5 is "-7_5", -6 is "-eksi-6", 0 adds nothing. */
export function adimAdi(adim: number): string {
  if (!adim) return '';
  return `${adim < 0 ? '-eksi' : '-'}${adim}`.replace('.', '_');
}
