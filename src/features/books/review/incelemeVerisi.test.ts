/*
 * Checks how words waiting on the phone meet those of the service when both may have changed since
 * their common base.
 */
import { taslakAc } from '../../../forms/taslak';
import { type Inceleme, incelemeyeBasla } from './incelemeVerisi';

test.each([
  ['the service has what it had', 'bir', 'bir iki', 'bir', 'bir iki'],
  ['words were taken away', 'bir iki', 'bir', 'bir iki', 'bir'],
  ['the save had arrived, its reply had not', 'bir iki', 'bir iki', 'bir', 'bir iki'],
  ['it had arrived, and was changed since', 'bir iki', 'bir üç', 'bir', 'bir üç', 'bir iki'],
  ['another phone wrote on', 'bir üç', 'bir iki', 'bir', 'bir üç\n\nbir iki'],
])(
  'words that waited on the phone: %s',
  async (yer, gelen, yazilan, temel, beklenen, giden = '') => {
    // The name of the case also names its draft, so no case finds the words of another.
    const taslak = await taslakAc<Inceleme>(yer);
    taslak.basla({ inceleme: temel });
    taslak.yaz({ inceleme: giden });
    // Plays a send without a reply. Only this tells the fourth case from the last: the service's
    // "bir iki" is then known as the member's own, so "bir üç" replaces it instead of being joined
    // to it.
    if (giden) await taslak.gonder(async () => ({ hata: 1, cevapsiz: 1 }));
    taslak.yaz({ inceleme: yazilan });
    incelemeyeBasla(taslak, { inceleme: gelen, baslik: null, konuId: 0 });
    expect(taslak.oku().degerler).toMatchObject({ inceleme: beklenen, baslik: '', konuId: '' });
  },
);
