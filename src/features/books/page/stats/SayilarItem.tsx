/*
 * Draws one figure over its label, with an optional icon beside them. Whether there is a press
 * action decides both the behaviour and the look: without one the button is inert, the figure
 * loses its weight and the label takes another colour. SayilarSeridi lays several of these side by
 * side and passes the same loading state to each.
 */
import type { BasmaEylemi } from '../../../../ui/basmaEylemi';
import { Dugme } from '../../../../ui/Dugme';
import type { IkonTuru, RenkAdi } from '../../../../ui/icon/ikonProps';
import { Kap } from '../../../../ui/Kap';
import { YaziYukleniyor } from '../../../../ui/page/YaziYukleniyor';
import { Yazi } from '../../../../ui/Yazi';

export type SayilarItemProps = {
  Ikon?: IkonTuru;
  ikonColor?: RenkAdi;
  /**
   * Left out when empty, while the label below it keeps its place.
   */
  baslik?: string;
  bilgi?: string;
  onPress?: BasmaEylemi;
  /**
   * Two placeholder bars replace the texts and the icon is hidden, but the press action stays as
   * it was given.
   */
  loading?: boolean;
  /** Moves the icon down, in points. */
  top?: number;
};

/** A number with what it counts. */
export function SayilarItem({
  Ikon,
  ikonColor = 'siyah',
  baslik,
  bilgi,
  onPress,
  loading = false,
  top,
}: SayilarItemProps) {
  return (
    <Dugme
      className="flex-row gap-2 ph-2 pv-2 rounded-2 active:bg-button-selected"
      onPress={onPress}
      noPress={!onPress}
    >
      {Ikon && !loading && <Ikon fontSize={16} color={ikonColor} top={top} />}
      <Kap>
        {loading ? (
          <>
            <YaziYukleniyor fontSize={15} className="w-5" />
            <YaziYukleniyor fontSize={13} className="w-12" />
          </>
        ) : (
          <>
            {!!baslik && (
              <Yazi fontSize={15} fm={!!onPress}>
                {baslik}
              </Yazi>
            )}
            <Yazi fontSize={13} color={onPress ? 'silik' : 'silik-v2'}>
              {bilgi}
            </Yazi>
          </>
        )}
      </Kap>
    </Dugme>
  );
}

/**
 * The upright line that SayilarSeridi puts before each item except the first.
 */
export const SayilarCizgi = () => <Kap className="w-px h-6 mh-1 bg-gri-v2" />;
