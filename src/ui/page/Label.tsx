/*
 * Draws a pill coloured by name. Aliases are resolved first, then the name is looked up in the
 * list; an unlisted one gets faint text and no background.
 */
import type { ReactNode } from 'react';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

export const labelListesi = ['yesil', 'kirmizi', 'gri', 'turuncu', 'mavi', 'siyah'] as const;

const takmaAdlar: Record<string, string> = { success: 'yesil', dark: 'gri' };
const boyutlar = {
  big: ['ph-3 pv-1', 13],
  normal: ['ph-2 pv-0_5', 11],
  small: ['ph-1 pv-0_5', 10],
} as const;

export type LabelProps = {
  children?: ReactNode;
  /** A colour, or a state that the service names. */
  turu?: string;
  size?: keyof typeof boyutlar;
  /**
   * Wins over size.
   */
  big?: boolean;
};

/** A coloured pill. */
export function Label({ children, turu = 'gri', size = 'normal', big }: LabelProps) {
  // So 'success' becomes 'yesil' with white text, 'dark' becomes 'gri' with faint text, and 'pink'
  // leaves renk undefined.
  const ad = takmaAdlar[turu] ?? turu;
  const renk = labelListesi.find((biri) => biri === ad);
  // A size that the table lacks falls back to normal.
  const [bosluk, fontSize] = boyutlar[big ? 'big' : size] ?? boyutlar.normal;
  // White is readable only on the strong colours.
  const yaziRengi = !renk || renk === 'gri' ? 'text-silik' : 'text-beyaz';
  return (
    <Kap className={`${bosluk} rounded self-start${renk ? ` bg-${renk}` : ''}`}>
      <Yazi fb fontSize={fontSize} className={yaziRengi}>
        {' '}
        {children}{' '}
      </Yazi>
    </Kap>
  );
}
export { Label as Label_Eski };
