import { createStateBox } from '../../../base/createStateBox';
import type { Sayi } from '../../../records/degerler';

/** How often each post was changed from a menu. Its record can't tell: read anew, it knows nothing of that. */
const surumler = createStateBox<Record<string, number>>('gonderiMenuSurumleri', {});

export const menuSurumu = (id: Sayi) => surumler.get()[String(id)] ?? 0;
export const menuSurumunuDinle = surumler.subscribe;

/** What any menu of the post has read until now no longer holds. */
export const menulerEskidi = (id: Sayi) =>
  surumler.update((eski) => ({ ...eski, [String(id)]: menuSurumu(id) + 1 }));
