import { nu } from '../../../base/nu';
import { yuzdelik_hesapla } from '../../../base/yuzdelik_hesapla';
import type { OkumaHedefi } from '../../../records/okumaHedefi';

const EN_DAR = 15;
const YESIL_SINIRI = 70;

/** How much of a goal is done, in percent, and the bar that shows it. */
export function hedefDurumu({ okudu, hedef }: Pick<OkumaHedefi, 'okudu' | 'hedef'>) {
  const yuzde = Math.round(yuzdelik_hesapla(nu(hedef), nu(okudu))) || 0;
  const en = Math.max(EN_DAR, Math.min(100, yuzde));
  return { yuzde, en, yesilMi: en > YESIL_SINIRI };
}
