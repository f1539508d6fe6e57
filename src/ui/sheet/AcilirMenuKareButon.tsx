/*
 * Draws a tile with an icon above a title of up to two lines and an optional dot in the corner,
 * and joins its action with a delayed closing of the sheet.
 */
import { addEkOnPress } from '../addEkOnPress';
import type { BasmaEylemi } from '../basmaEylemi';
import { Dugme } from '../Dugme';
import type { IkonTuru } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

type Props = {
  title?: string;
  IkonR?: IkonTuru;
  onPress?: BasmaEylemi;
  setHiddenVisible?: () => void;
  kirmizi?: boolean;
  nokta?: boolean;
  active?: boolean;
  disabled?: boolean;
  noPress?: boolean;
};

/**
 * Milliseconds, as it goes to setTimeout.
 */
const KAPANMA_GECIKMESI = 10;

/** A large tile of a sheet: its action runs first, then the sheet closes. */
export function AcilirMenuKareButon({
  title,
  IkonR,
  onPress,
  setHiddenVisible,
  kirmizi,
  nokta,
  active,
  disabled,
  noPress,
}: Props) {
  // The timer lets the running press handler finish before setHiddenVisible is called. Without
  // onPress no closing is scheduled either, and the tile is drawn with noPress.
  const basma =
    onPress && setHiddenVisible
      ? addEkOnPress(onPress, () => setTimeout(setHiddenVisible, KAPANMA_GECIKMESI))
      : onPress;
  // An active tile rounds only its top corners and has no hover or pressed colour.
  const zemin = active
    ? 'bg-gri-v2 rounded-t-4'
    : 'rounded-4 bg-button-hover hover:bg-gri active:bg-button-selected';
  return (
    <Dugme
      className={`flex-1 transition-background-color transition-0_2s min-w-20 ${zemin} ph-2 flex-center h-20`}
      onPress={basma}
      noPress={noPress || !basma}
      disabled={disabled}
    >
      {IkonR && <IkonR fontSize={18} activeKirmizi={kirmizi} />}
      <Kap className="mt-2 text-center leading-16 w-full">
        <Yazi
          satirSayisi={2}
          fontSize={14}
          activeKirmizi={kirmizi}
          className="user-select-none text-center mt-1 leading-16"
        >
          {title}
        </Yazi>
      </Kap>
      {nokta && <Kap className="wh-2 bg-kirmizi rounded-full absolute top-2 right-2" />}
    </Dugme>
  );
}
export { AcilirMenuKareButon as KareButon_eskli };
