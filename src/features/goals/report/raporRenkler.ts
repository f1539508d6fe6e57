/** The backgrounds of the report's slides, by day and by night. */
export const raporRenkler = {
  bir: '#F0F0F0',
  birGece: '#2E2E2E',
  iki: '#E8F3E8',
  ikiGece: '#243024',
  uc: '#E8E0F2',
  ucGece: '#2A2734',
  dort: '#FFF9E9',
  dortGece: '#2b291d',
  bes: '#F2E0E0',
  besGece: '#302426',
  alti: '#E0E8F2',
  altiGece: '#222932',
  yedi: '#FFF3BA',
  yediGece: '#665c00',
  sekiz: '#FFDAB3',
  sekizGece: '#8c4a00',
  dokuz: '#D1FFD1',
  dokuzGece: '#003300',
  on: '#FFE5B4',
  onGece: '#8B4513',
} as const;

/**
 * Leaves only the day names, so 'bir' is accepted and 'birGece' is not.
 */
type RaporRengi = Exclude<keyof typeof raporRenkler, `${string}Gece`>;

/**
 * The night key is built from the day name: 'dort' by night reads dortGece, '#2b291d'. A new
 * colour therefore needs both entries.
 */
export const raporRengi = (ad: RaporRengi, tema: 'gece' | 'gunduz') =>
  raporRenkler[tema === 'gece' ? (`${ad}Gece` as const) : ad];
