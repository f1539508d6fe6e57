/*
 * Shows the text that useZaman works out and keeps fresh, and decides only how it looks. The text
 * is a YaziLink when there is something to press and a Yazi otherwise. A value that is no time
 * turns red and bold in beta and keeps the usual look elsewhere.
 */
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import type { BasmaEylemi } from '../basmaEylemi';
import type { RenkAdi } from '../icon/ikonProps';
import { Tooltip } from '../Tooltip';
import { Yazi } from '../Yazi';
import { YaziLink } from '../YaziLink';
import type { ZamanIstenen } from './tarihBicimleri';
import type { ZamanDegeri } from './tarihsaatToSayi';
import { useZaman } from './useZaman';

export const defaultZamanFontSize = 13;

type Props = {
  children?: ZamanDegeri;
  tarihSaat?: ZamanDegeri;
  istenen?: ZamanIstenen;
  mini?: boolean;
  fontSize?: number;
  color?: RenkAdi;
  fb?: boolean;
  tekSatir?: boolean;
  className?: string;
  baseClassName?: string;
  /** Stands right before the time. */
  bas?: string;
  onPress?: BasmaEylemi;
  accessTitle?: string;
  debug?: boolean;
};

/** When something happened. */
export function Zaman({
  children,
  tarihSaat,
  istenen = 'normal',
  mini,
  fontSize = defaultZamanFontSize,
  color = 'silik',
  fb,
  tekSatir,
  className,
  baseClassName,
  bas = '',
  onPress,
  accessTitle,
  debug = false,
}: Props) {
  // children goes first, but an empty one, such as '' or 0, gives way to tarihSaat.
  const { yazi, isHata } = useZaman({ tarihSaat: children || tarihSaat, mini, istenen, debug });
  const belirginHata = isHata && derlemeBilgileri.beta;
  // The spoken label is built from yazi alone, without bas. Because of ??, an empty accessTitle is
  // kept and not replaced by the default.
  const ozellikler = {
    tekSatir,
    className,
    fontSize,
    color: belirginHata ? 'kirmizi' : color,
    fb: fb || belirginHata,
    accessTitle: accessTitle ?? `Zaman: ${yazi}`,
  } as const;
  const gorunum = onPress ? (
    <YaziLink {...ozellikler} onPress={onPress}>
      {bas + yazi}
    </YaziLink>
  ) : (
    <Yazi {...ozellikler}>{bas + yazi}</Yazi>
  );
  // baseClassName does two things: it styles the Tooltip and decides whether there is one at all.
  return baseClassName ? <Tooltip className={baseClassName}>{gorunum}</Tooltip> : gorunum;
}
export { Zaman as ZamanHam };
