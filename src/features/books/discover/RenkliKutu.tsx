/*
 * Draws an icon in a box whose background is picked by place from a palette that repeats, and
 * whose size is written into a class name.
 */
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { useGetUiRenk } from './useGetUiRenk';

type Props = { renkSirasi: number; boyut: number; Ikon: IkonTuru; ikonFontSize: number };

/** A coloured tile with a white icon. */
export function RenkliKutu({ renkSirasi, boyut, Ikon, ikonFontSize }: Props) {
  const getRenk = useGetUiRenk();
  return (
    <Kap
      className={`wh-${boyut} rounded-2 flex-center`}
      style2={{ backgroundColor: getRenk(renkSirasi).bg }}
    >
      <Ikon fontSize={ikonFontSize} color="beyaz-gunduz" />
    </Kap>
  );
}
