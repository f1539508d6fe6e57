/*
 * Draws a count in a red circle over its parent's corner. The length of the number sets the
 * diameter and the font size together.
 */
import type { RenkAdi } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

/**
 * Gives the diameter, then the font size: 7 gets 22 and 12, 42 gets 24 and 10, 420 gets 22 and 9,
 * 4200 gets 28 and 8.
 */
function olculer(sayi: number): [cap: number, fontSize: number] {
  if (sayi > 999) return [28, 8];
  if (sayi > 99) return [22, 9];
  return sayi > 9 ? [24, 10] : [22, 12];
}

/** A red count over the corner of an icon. */
export function Badge({ sayi, borderColor }: { sayi: number; borderColor?: RenkAdi | string }) {
  const [cap, fontSize] = olculer(sayi);
  const kutu = {
    width: cap,
    height: cap,
    borderRadius: cap / 2,
    ...(borderColor && { borderColor }),
  };
  return (
    <Kap className="absolute top right w-full items-center flex-1">
      <Kap
        className="mr-eksi-4 mt-2 flex-center bg-kirmizi overflow-hidden border-2 border-ana"
        style2={kutu}
      >
        <Yazi
          fm
          tekSatir
          fontSize={fontSize}
          nativeEnCokKat={1}
          className="text-center text-beyaz-gunduz"
        >
          {sayi}
        </Yazi>
      </Kap>
    </Kap>
  );
}
