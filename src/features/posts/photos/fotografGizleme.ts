import { dbGetItem, dbSetItem } from '../../../base/db';
import { nu } from '../../../base/nu';

export const ayaralrFotografGizlemeKey = 'ayaralrFotografGizlemeKe2y';

// Nearly every post with photos asks: the store of the phone is read once.
let bilinen: boolean | undefined;

/** Whether the member hides photos; nothing until the setting has been read. */
export const fotograflarGizliMi = () => bilinen;

export async function fotografGizlemeOku(): Promise<boolean> {
  if (bilinen !== undefined) return bilinen;
  const okunan = nu(await dbGetItem(ayaralrFotografGizlemeKey)) > 0;
  // The member may have turned the switch meanwhile.
  bilinen ??= okunan;
  return bilinen;
}

export function fotografGizlemeYaz(gizle: boolean) {
  bilinen = gizle;
  void dbSetItem(ayaralrFotografGizlemeKey, gizle ? 1 : 0);
}
