/*
 * Draws a placeholder with the chips' shared height, padding and corner, at a fixed width, so that
 * it fits their row.
 */
import { Kap } from '../../ui/Kap';
import { YaziYukleniyor } from '../../ui/page/YaziYukleniyor';
import { filtreFontSize, filtreHeight, filtrePv, filtreRound } from './filtreOlculeri';

export const FiltreYukleniyor = () => (
  <Kap className={`${filtreHeight} ${filtrePv} mr-2 rounded-${filtreRound} w-40 bg-button-hover`}>
    <YaziYukleniyor fontSize={filtreFontSize} noColor />
  </Kap>
);
