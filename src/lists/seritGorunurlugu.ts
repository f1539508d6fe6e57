import type { ScrollRaporu } from '../ui/Scroll';

const EN_AZ_ORAN = 0.7;

/** Which cards of a strip can be seen, told from the scroll position alone: the cards are equally wide. */
export function seritGorunurlugu(
  { scrollTop, offsetHeight, scrollHeight }: ScrollRaporu,
  sayi: number,
): boolean[] {
  const genislik = scrollHeight / sayi;
  return Array.from({ length: sayi }, (_, i) => {
    const ortusme =
      Math.min((i + 1) * genislik, scrollTop + offsetHeight) - Math.max(i * genislik, scrollTop);
    return ortusme >= EN_AZ_ORAN * genislik;
  });
}
