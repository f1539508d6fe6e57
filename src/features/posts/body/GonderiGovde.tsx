import { memo } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { Gonderi } from '../../../records/gonderi';
import { YaziLink } from '../../../ui/YaziLink';

type Props = { gonderi: Gonderi; fontSize: number; className?: string };

function GonderiGovdeHam({ gonderi, fontSize, className = '' }: Props) {
  const gonderiLinki = useLinkGonderi();
  return doluOgeler(gonderi.govde).map(({ baslik, islemid }, sira) => (
    <YaziLink
      // biome-ignore lint/suspicious/noArrayIndexKey: the entries have no ids
      key={sira}
      silik
      fontSize={fontSize}
      className={className}
      onPress={nu(islemid) ? gonderiLinki({ islemid }) : undefined}
    >
      {baslik}
    </YaziLink>
  ));
}

/** The short entries of a post, as links to the posts behind them. */
export const GonderiGovde = memo(GonderiGovdeHam);
