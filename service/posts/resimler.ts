/*
 * Offers gonderiResmi under the gonderiler key of a Resimler object.
 */
import { gonderiResmi } from '../cizim/digerleri';
import type { Resimler } from '../ozellikler';

export const resimler: Resimler = { gonderiler: gonderiResmi };
