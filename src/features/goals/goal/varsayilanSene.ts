import { nu } from '../../../base/nu';

const ikiHane = (sayi: number) => String(sayi).padStart(2, '0');

/** Today's day of the month, "01" to "31". */
export const buGun = () => ikiHane(new Date().getDate());
/** This month, "01" to "12". */
export const buAy = () => ikiHane(new Date().getMonth() + 1);

const ARALIK = 12;
const ILK_GUN = 18;

/** The year that a new goal is for: from 18 December on, the next one. */
export const varsayilanSene = () =>
  new Date().getFullYear() + (nu(buAy()) === ARALIK && nu(buGun()) >= ILK_GUN ? 1 : 0);
