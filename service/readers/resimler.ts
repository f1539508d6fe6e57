/*
 * Draws portraits and covers by id; a portrait needs its reader's record, so okurBul is asked
 * first.
 */
import { kapakResmi } from '../cizim/digerleri';
import { okurPortresi } from '../cizim/portre';
import type { Resimler } from '../ozellikler';
import { okurBul } from './okurlar';

export const resimler: Resimler = {
  okurlar: (id) => {
    const okur = okurBul(id);
    return okur && okurPortresi(okur.gorunus, id);
  },
  kapaklar: kapakResmi,
};
