/** A number with its group and decimal marks. */
export function metin_sayi(sayi: number | string, dil: string): string {
  const [grup, ondalik] = dil === 'tr' ? ['.', ','] : [',', '.'];
  const [tam = '', kesir] = String(sayi).split('.');
  const gruplu = tam.replace(/\B(?=(\d{3})+(?!\d))/g, grup);
  return kesir === undefined ? gruplu : gruplu + ondalik + kesir;
}
