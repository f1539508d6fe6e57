/*
 * Draws a post in the 'yatay' layout within a frame that has its own colour for 'sozler'. The card
 * is transparent, or it would cover that colour.
 */
import type { Gonderi as GonderiKaydi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { Gonderi } from '../Gonderi';

type Props = { gonderi: GonderiKaydi; isOnEkran?: boolean; isOnEkranaYakin?: boolean };

/** A post in a strip. */
export const GonderiYatay = ({ gonderi, ...ekran }: Props) => (
  <Kap
    className={`flex-center orta-width-kucuk mr-3 ${gonderi?.turu === 'sozler' ? 'bg-alinti-acik' : 'bg-ana'}`}
  >
    <Gonderi
      gonderiVeri={gonderi}
      uxTuru="yatay"
      className="bg-transparent active:opacity-85 hover:opacity-95"
      {...ekran}
    />
  </Kap>
);
