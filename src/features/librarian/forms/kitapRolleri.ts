import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import type { Veriler } from '../../../forms/columns/formV2Sutun';
import type { Dil } from '../../../lang/diller';
import { yaziKucult } from '../../../lang/yaziKucult';
import type { Isaret } from '../../../records/degerler';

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

/** "+çevirmen    +editör    " in the reader's language: no dotless "ı" in an English word. */
export function katliRollerYazisi(roller: KitapRolu[], bilgiler: Veriler, dil: Dil) {
  const kucult = (yazi: string) => (dil === 'en' ? yazi.toLowerCase() : yaziKucult(yazi));
  return roller
    .filter((rol) => katliMi(rol, bilgiler))
    .map(({ baslik }) => `+${kucult(metni(baslik))}${AYRAC}`)
    .join('');
}
