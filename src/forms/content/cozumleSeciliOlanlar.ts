import type { AramaIcerigi } from '../search/AramaItem';

/** The ids that are chosen, and how many chips carry one. Numbers come in rising order. */
export function cozumleSeciliOlanlar(secililer: AramaIcerigi[]) {
  const idler = secililer.flatMap(({ id }) => (id ? [String(id)] : []));
  return {
    idler: Object.fromEntries(idler.map((id) => [id, 1 as const])),
    sayi: idler.length,
  };
}
