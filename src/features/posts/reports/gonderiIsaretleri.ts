import { emptyNumber } from '../../../base/emptyNumber';
import type { Gonderi } from '../../../records/gonderi';
import { cacheAnahtari } from '../../../state/cacheAnahtari';
import { cacheEkle } from '../../../state/cacheSlice';
import { store } from '../../../state/store';

/** "stats": counted on the screen; "gorme": seen; "okuma": read. */
export type GosterimTuru = 'stats' | 'gorme' | 'okuma';

export const gonderiEtkilesimEkledimKey = ({ id }: Pick<Gonderi, 'id'>, tur: GosterimTuru) =>
  `gonderiEtkilesimEkledim-${id}-${tur}`;

const anahtar = (gonderi: Gonderi, tur: GosterimTuru) =>
  cacheAnahtari(gonderiEtkilesimEkledimKey(gonderi, tur));

/** The post has been counted, seen or read since the last sign-in. */
export const isaretliMi = (gonderi: Gonderi, tur: GosterimTuru) =>
  !emptyNumber(store.getState().cache[anahtar(gonderi, tur)]);

export function isaretle(gonderi: Gonderi, tur: GosterimTuru) {
  // Each change of the store wakes all who watch it.
  if (isaretliMi(gonderi, tur)) return;
  store.dispatch(cacheEkle({ key: anahtar(gonderi, tur), value: 1 }));
}
