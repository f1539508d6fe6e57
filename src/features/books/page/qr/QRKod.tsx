/*
 * Draws a text as a QR code on a black tile, with an optional title under it. The code's side is
 * the tile's width less the padding on both sides, so both follow from size and bosluk.
 */
import QRCode from 'react-native-qrcode-svg';
import { useCeviri } from '../../../../lang/useCeviri';
import { Kap } from '../../../../ui/Kap';
import { uiDegiskenler } from '../../../../ui/uiDegiskenler';
import { Yazi } from '../../../../ui/Yazi';

const SIYAH = '#000000';
/**
 * Narrower tiles get a default padding of 6, others 10: a tile of 59 leaves 47 for the code, one
 * of 60 leaves 40.
 */
const KUCUK = 60;

type Props = {
  value: string;
  baslik?: string;
  /** The width of the tile, in points. */
  size?: number;
  bosluk?: number;
  /**
   * Spread last, so it wins over the tile's defaults. Change the width or padding through size and
   * bosluk instead, since the code is measured from those.
   */
  style?: object;
};

/** A text as a code for cameras. */
export function QRKod({ value, baslik, size = 80, bosluk = size < KUCUK ? 6 : 10, style }: Props) {
  const { yaziBuyut } = useCeviri('ortak');
  const stil = {
    width: size,
    padding: bosluk,
    backgroundColor: SIYAH,
    borderRadius: uiDegiskenler.borderRadius,
    ...style,
  };
  return (
    <Kap className="self-start" style2={stil}>
      <QRCode
        value={value}
        size={size - 2 * bosluk}
        color={uiDegiskenler.colorLx}
        backgroundColor={SIYAH}
      />
      {!!baslik && (
        <Yazi fm tekSatir textCenter color="silik-gece" fontSize={20} className="letter-tight">
          {yaziBuyut(baslik)}
        </Yazi>
      )}
    </Kap>
  );
}
