/**
 * What each titresim object has to offer; the calls give back nothing to wait for.
 */
export type Titresim = { basari: () => void; orta: () => void };
