const birler = ['', 'ci', 'ci', 'cü', 'cü', 'ci', 'cı', 'ci', 'ci', 'cu'];
const onlar = ['', 'cu', 'ci', 'cu', 'cı', 'ci', 'cı', 'ci', 'ci', 'cı'];

/** "2026-cı": an ordinal in Azerbaijani follows the last word of its number. */
export function azSira(sayi: number) {
  const yuzler = sayi % 1000 ? 'cü' : 'ci';
  return `${sayi}-${birler[sayi % 10] || onlar[Math.floor(sayi / 10) % 10] || yuzler}`;
}
