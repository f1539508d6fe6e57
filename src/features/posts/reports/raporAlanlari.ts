import { nu } from '../../../base/nu';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';

const sayi = (deger?: Sayi) => nu(deger) || 0;

/** What every report says about a post, in three pieces. */
export function raporAlanlari(gonderi: Gonderi) {
  const { id, kaynak, yer, ustId, ustGormeSayisi } = gonderi;
  const ustuVarMi = nu(ustId) > 0 && nu(ustId) !== nu(id);
  return {
    yeri: {
      id,
      kaynak: kaynak?.kaynak || 'belirsiz',
      kaynakId: kaynak?.kaynakId || '',
      yer: yer || 'belirsiz',
    },
    sayilari: {
      gormeSayisi: sayi(gonderi.gormeSayisi),
      begeniSayisi: sayi(gonderi.begeniSayisi),
    },
    /** The post that this entry stands for. */
    ustu: ustuVarMi ? { ustId, ustGormeSayisi: sayi(ustGormeSayisi) } : {},
  };
}
