/*
 * Draws a tab's label as an icon or as text, the icon winning when both are given, with an
 * optional dot beneath. A tab that is not in front is drawn with `silik`.
 */
import { IkonMtAsagiYon } from '../icon/ikonlar';
import type { IkonTuru, RenkAdi } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

type Props = {
  focused: boolean;
  baslik?: string;
  nokta?: boolean;
  className?: string;
  /**
   * Takes the place of `baslik` and also of the dropdown arrow, which belongs to the text form
   * alone.
   */
  IkonR?: IkonTuru;
  ikonFontSize?: number;
  hasDropdown?: boolean;
  acilirIkonRenk?: RenkAdi;
};

/** The label of a top tab. */
export function TabBarLabel({
  focused,
  baslik,
  nokta = false,
  className = '',
  IkonR,
  ikonFontSize = 30,
  hasDropdown = false,
  acilirIkonRenk,
}: Props) {
  // The arrow of a tab that is not in front is transparent rather than absent, so the label keeps
  // its width when focus moves. The dot is placed absolutely and takes no room.
  return (
    <Kap className={className}>
      <Kap className="mh-1">
        {IkonR ? (
          <IkonR fontSize={ikonFontSize} fontSizeForHeight={16} silik={!focused} />
        ) : (
          <Kap className="flex-row items-center gap-1">
            <Yazi tekSatir fm fontSize={15} silik={!focused}>
              {baslik}
            </Yazi>
            {hasDropdown && (
              <Kap className={focused ? 'dr' : 'dr opacity-0'}>
                <IkonMtAsagiYon fontSize={14} silik={!focused} color={acilirIkonRenk} />
              </Kap>
            )}
          </Kap>
        )}
      </Kap>
      {nokta && (
        <Kap className="absolute left bottom-eksi-3 flex-center w-full h-4">
          <Kap className="bg-kirmizi wh-1_5 rounded-full" />
        </Kap>
      )}
    </Kap>
  );
}
