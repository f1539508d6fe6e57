/*
 * Draws a topic's picture from its simge; an unknown id gives undefined.
 */
import { konuResmi } from '../cizim/digerleri';
import type { Resimler } from '../ozellikler';
import { konular } from './konular';

export const resimler: Resimler = {
  konular: (id) => {
    const konu = konular().find((biri) => biri.id === id);
    return konu && konuResmi(konu.simge, id);
  },
};
