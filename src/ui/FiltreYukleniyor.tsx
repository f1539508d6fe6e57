/*
 * Draws a fixed-width placeholder box with the filter's shared height, padding, rounding and font
 * size while loading.
 */
import { filtreFontSize, filtreHeight, filtrePv, filtreRound } from './filtreOlculeri';
import { Kap } from './Kap';
import { YaziYukleniyor } from './YaziYukleniyor';

export const FiltreYukleniyor = () => (
  <Kap className={`${filtreHeight} ${filtrePv} mr-2 rounded-${filtreRound} w-40 bg-button-hover`}>
    <YaziYukleniyor fontSize={filtreFontSize} noColor />
  </Kap>
);
