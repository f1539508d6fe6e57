/*
 * Draws the cross that follows an active chip, with the height, padding and corner that the chips
 * share. FiltreParamInput shows it while its chip is active and hands it the press that removes
 * the parameter.
 */
import { useCeviri } from '../../lang/useCeviri';
import type { BasmaEylemi } from '../../ui/basmaEylemi';
import { Dugme } from '../../ui/Dugme';
import { IkonMtCarpi } from '../../ui/icon/ikonlar';
import type { IkonTuru } from '../../ui/icon/ikonProps';
import { Kap } from '../../ui/Kap';
import { FILTRE_PAYI, filtreFontSize, filtreHeight, filtrePv, filtreRound } from './filtreOlculeri';

type Props = {
  onPress?: BasmaEylemi;
  Ikon?: IkonTuru;
  /**
   * Added to 16 for the icon only: 2 gives 18, while the height is still reckoned from 14.
   */
  ikonArtiFontSize?: number;
  className?: string;
};

/** Clears the chip before it and reads as one pill with it. */
export function FiltreCarpi({
  onPress,
  Ikon = IkonMtCarpi,
  ikonArtiFontSize = 0,
  className = '',
}: Props) {
  const { temizle } = useCeviri('ortak');
  // The right corners alone are rounded and the background is that of an active chip, so it
  // belongs directly after one.
  return (
    <Dugme
      className={`${filtrePv} ml-eksi-4 pl-4 pr-3 ${filtreHeight} mr-2 rounded-r-${filtreRound} flex-row flex-center  bg-ana-ters active:opacity-75__i ${className}`}
      onPress={onPress}
      noPress={!onPress}
      accessTitle={temizle}
      hitSlop={FILTRE_PAYI}
    >
      <Kap className="w-px h-4  border-silik-v2 border-l mr-2" />
      <Ikon color="beyaz" fontSize={16 + ikonArtiFontSize} fontSizeForHeight={filtreFontSize} />
    </Dugme>
  );
}
