export type Bp = 'vxs' | 'xs' | 'sm' | 'md' | 'lg' | 'xl';

/** Breakpoints by the least width of the window, in points. */
export const genislikler: Record<Bp, number> = {
  vxs: 0,
  xs: 420,
  sm: 576,
  md: 768,
  lg: 1000,
  xl: 1180,
};

export function bpHesapla(genislik: number): Bp | undefined {
  const adlar = Object.keys(genislikler) as Bp[];
  return adlar.findLast((ad) => genislikler[ad] <= genislik);
}

/** b is a or wider. */
export const bp_up = (a: Bp, b: Bp): boolean => genislikler[a] <= genislikler[b];
