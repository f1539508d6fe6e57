/*
 * Draws a ranked row that slides in from the left, each rank 80 ms after the one before. The rank
 * shown is sira + 1, and from 10 on it is set smaller, 20 in place of 24, to fit the same narrow
 * column.
 */
import type { ReactNode } from 'react';
import { Kap } from '../../../ui/Kap';
import { KapAnimasyon } from '../../../ui/KapAnimasyon';
import { Yazi } from '../../../ui/Yazi';

type Props = {
  /** From 0. */
  sira: number;
  resim: ReactNode;
  children: ReactNode;
};

/** A row with its rank and a picture. */
export const RaporSirasi = ({ sira, resim, children }: Props) => (
  <KapAnimasyon
    className="w-full flex-row items-center gap-3"
    girisAnimasyon="slideInLeft"
    delayMs={sira * 80}
    sure="0.5sn"
  >
    <Kap className="w-9 items-end">
      <Yazi fontSize={sira < 9 ? 24 : 20} className="font-lato-bold">
        {`${sira + 1}.`}
      </Yazi>
    </Kap>
    {resim}
    <Kap className="flex-1 gap-0_5">{children}</Kap>
  </KapAnimasyon>
);
