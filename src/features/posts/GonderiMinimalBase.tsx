/*
 * Puts a post in its minimal form into a rounded box, framed unless noBorder is set.
 */
import type { Gonderi as GonderiKaydi } from '../../records/gonderi';
import { Kap } from '../../ui/Kap';
import { Gonderi } from './Gonderi';
import { useGonderiStyle } from './useGonderiStyle';

type Props = {
  gonderi: GonderiKaydi;
  disabled?: boolean;
  noBorder?: boolean;
  /**
   * Both flags go on to Gonderi, which hands them to the card only for posts with videos or a
   * quote.
   */
  isOnEkran?: boolean;
  isOnEkranaYakin?: boolean;
};

/** A post inside another one. */
export function GonderiMinimalBase({ gonderi, noBorder, ...p }: Props) {
  const { rounded } = useGonderiStyle();
  return (
    <Kap
      className={`flex-center overflow-hidden bg-ana rounded-${rounded} ${noBorder ? '' : 'border border-cizgi'}`}
    >
      <Gonderi gonderiVeri={gonderi} uxTuru="minimal" {...p} />
    </Kap>
  );
}
