import type { Isaret } from '../../../api/kayit/degerler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import type { Veriler } from '../../../forms/columns/formV2Sutun';
import { yaziKucult } from '../../../lang/yaziKucult';

/** One way to take part in a book: as its author, translator, editor … */
export type KitapRolu = {
  sutun: string;
  baslik?: string;
  baslikCogul?: string;
  /** Else the form folds it away while it is empty. */
  formAcik?: Isaret;
};

/** The column of the authors themselves. */
export const YAZAR_SUTUNU = 'yazarid';

const AYRAC = '    ';

export function katliMi({ sutun, formAcik }: KitapRolu, bilgiler: Veriler) {
  const deger = metni(bilgiler[sutun]);
  return !nu(formAcik) && (!deger || deger === '0');
}

/** "+çevirmen    +editör    " */
export const katliRollerYazisi = (roller: KitapRolu[], bilgiler: Veriler) =>
  roller
    .filter((rol) => katliMi(rol, bilgiler))
    .map(({ baslik }) => `+${yaziKucult(metni(baslik))}${AYRAC}`)
    .join('');
