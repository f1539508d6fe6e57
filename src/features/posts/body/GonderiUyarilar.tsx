/*
 * Draws each warning in its own dark box, in the order given, and nothing for an empty list.
 */
import { memo } from 'react';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiStyle } from '../gonderiStyleBul';

type Props = { uyarilar: string[]; style: GonderiStyle };

/**
 * The text itself is the React key, so the strings in one list must differ from each other.
 */
const GonderiUyarilarHam = ({ uyarilar, style }: Props) =>
  uyarilar.map((uyari) => (
    <Kap
      key={uyari}
      className={`bg-siyah border border-cizgi rounded-${style.rounded} mh-${style.yanBosluk} mb-${style.ogelerDikeyBosluk} ph-3 pv-1_5`}
    >
      <Yazi fontSize={15} color="beyaz">
        {uyari}
      </Yazi>
    </Kap>
  ));

/** What the service has to say about a post, above it. */
export const GonderiUyarilar = memo(GonderiUyarilarHam);
