import { isValidElement, type ReactNode } from 'react';
import { HeaderButon } from '../page/HeaderButon';
import { Buton } from './Buton';
import { ButonIkon } from './ButonIkon';
import { ButonWithIkon } from './ButonWithIkon';
import { PARMAK_PAYI } from './butonBicimleri';

const paylar = new Map<unknown, number>([
  [Buton, PARMAK_PAYI],
  [ButonIkon, PARMAK_PAYI],
  [ButonWithIkon, PARMAK_PAYI],
  [HeaderButon, 4],
]);

/** The touch area of a button, for the trigger that takes its presses. */
export const butonPayi = (icerik: ReactNode) =>
  isValidElement(icerik) ? paylar.get(icerik.type) : undefined;
