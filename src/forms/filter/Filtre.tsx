/*
 * Draws one chip: an optional icon, picture, label, down arrow and dot inside a single pressable.
 * Its colours follow `active` unless the caller forces them, and its sizes come from the measures
 * that the chips share. FiltreListe, FiltreListeYatay and FiltreParamInput all build on it.
 */
import type { BasmaEylemi } from '../../ui/basmaEylemi';
import { Dugme } from '../../ui/Dugme';
import { IkonMtAsagiYon } from '../../ui/icon/ikonlar';
import type { IkonTuru, RenkAdi } from '../../ui/icon/ikonProps';
import { Kap } from '../../ui/Kap';
import { YazarResmi } from '../../ui/picture/YazarResmi';
import { Yazi } from '../../ui/Yazi';
import { FILTRE_PAYI, filtreFontSize, filtreHeight, filtrePv, filtreRound } from './filtreOlculeri';

export type FiltreProps = {
  baslik?: string;
  Ikon?: IkonTuru;
  /**
   * Added to the icon's font size alone. With 2 the icon is drawn at 16 while `fontSizeForHeight`
   * stays 14, the size of the label.
   */
  ikonArtiFontSize?: number;
  resim?: string;
  active?: boolean;
  /**
   * Left out when a menu wraps the chip; it is then drawn with `noPress`.
   */
  onPress?: BasmaEylemi;
  disabled?: boolean;
  nokta?: boolean;
  /** The chip opens a list. */
  listeIkon?: boolean;
  forceColor?: RenkAdi;
  forceBgColor?: string;
  tekSatir?: boolean;
  /** One of a segmented bar, which rounds itself. */
  inYatay?: boolean;
  className?: string;
  /** What a chip without a label does. */
  accessTitle?: string;
};

export function Filtre({
  baslik,
  Ikon,
  ikonArtiFontSize = 0,
  resim,
  active = false,
  onPress,
  disabled,
  nokta,
  listeIkon,
  forceColor,
  forceBgColor,
  tekSatir,
  inYatay,
  className,
  accessTitle,
}: FiltreProps) {
  // Shared by icon, label and arrow. A caller that forces only the background still gets white
  // when active and black otherwise.
  const renk = forceColor ?? (active ? 'beyaz' : 'siyah');
  // Entries that are false or undefined are filtered out before joining, so a chip in a bar simply
  // has no corner class.
  const classlar = [
    filtrePv,
    'user-select-none gap-1 ph-3',
    filtreHeight,
    !inYatay && `rounded-${filtreRound}`,
    'flex-row flex-center',
    forceBgColor ?? (active ? 'bg-ana-ters' : 'bg-gri'),
    active ? 'active:opacity-75__i' : 'active:bg-button-hover__i',
    className,
  ];
  return (
    <Dugme
      className={classlar.filter(Boolean).join(' ')}
      onPress={onPress}
      noPress={!onPress}
      disabled={disabled}
      accessTitle={accessTitle}
      hitSlop={FILTRE_PAYI}
    >
      {Ikon && (
        <Ikon
          color={renk}
          fontSize={filtreFontSize + ikonArtiFontSize}
          fontSizeForHeight={filtreFontSize}
        />
      )}
      {!!resim && <YazarResmi r={resim} w={20} alt={baslik} />}
      {!!baslik && (
        <Yazi fm fontSize={filtreFontSize} color={renk} tekSatir={tekSatir}>
          {baslik}
        </Yazi>
      )}
      {listeIkon && (
        <IkonMtAsagiYon color={renk} fontSize={15} fontSizeForHeight={filtreFontSize} />
      )}
      {nokta && (
        <Kap className="bottom left w-full flex-center">
          <Kap className="bg-kirmizi rounded-full wh-2" />
        </Kap>
      )}
    </Dugme>
  );
}
export { Filtre as Filtre_Eski };
