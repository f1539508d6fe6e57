/*
 * Sums up shared readers or books as a few overlapping pictures beside a line of text, all in one
 * button. `turu` chooses the texts, the picture component and the shape of the corners, and
 * `ozetYazisi` makes the line from the texts, the count and the names. The count and the list
 * arrive separately, so either may be missing.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { sayisi } from '../../../../base/sayisi';
import { useCeviri } from '../../../../lang/useCeviri';
import { KitapResmi } from '../../../../media/KitapResmi';
import type { BasmaEylemi } from '../../../../ui/basmaEylemi';
import { Dugme } from '../../../../ui/Dugme';
import { Kap } from '../../../../ui/Kap';
import { OkurResmi } from '../../../../ui/picture/OkurResmi';
import { Yazi } from '../../../../ui/Yazi';
import type { KisaOzet } from '../profilOkuru';
import { ozetYazisi } from './ozetYazisi';

type Props = {
  turu: 'okurlar' | 'kitaplar';
  data?: KisaOzet | null;
  onPress: BasmaEylemi;
  /** Says so when there are none. */
  isBosMesajVarMi?: boolean;
};

/**
 * Limits the pictures, and is also where `zIndex` starts counting down, so it stays at 1 or more.
 */
const GORUNEN = 3;
const RESIM = 24;
const BINME = RESIM / 3;

/** Readers or books that the viewer knows too: a few pictures and a line. */
export function KucukIcerikOzeti({ turu, data, onPress, isBosMesajVarMi }: Props) {
  const { kucukIcerikOzeti: o } = useCeviri('okurlar');
  const { kucukIcerikOzeti: k } = useCeviri('kitaplar');
  const yazilar =
    turu === 'okurlar'
      ? { bos: o.takipBos, bir: o.takipBir, iki: o.takipIki, cok: o.takipCok }
      : { bos: k.ortakBos, bir: k.ortakBir, iki: k.ortakIki, cok: k.ortakCok };
  const sayi = sayisi(data?.sayi);
  const liste = doluOgeler(data?.liste);
  const yazi = ozetYazisi(
    yazilar,
    sayi,
    liste.map(({ adi }) => adi ?? ''),
  );
  // With a count of zero nothing is drawn, unless the caller has asked for the empty text.
  if (sayi <= 0 && !isBosMesajVarMi) return null;
  // A count without a list still gets its line, but as plain text with no pictures and no press.
  if (sayi <= 0 || !liste.length) {
    return (
      <Yazi silik fontSize={14}>
        {yazi}
      </Yazi>
    );
  }
  const Resim = turu === 'okurlar' ? OkurResmi : KitapResmi;
  const kose = turu === 'okurlar' ? 'rounded-full' : 'rounded';
  // Each picture of 24 has a padding of 2, so a piece is 28 wide. The next one starts 10 further
  // left, at 18, and its picture at 20, which puts 8 of it, `BINME`, under the piece before.
  // `zIndex` falls 3, 2, 1 to keep the earlier piece on top.
  return (
    <Dugme
      className="flex-row items-center gap-2 active:opacity-50__i"
      hitSlop={4}
      onPress={onPress}
    >
      <Kap className="flex-row items-center">
        {liste.slice(0, GORUNEN).map(({ adi, resim }, sira) => (
          <Kap
            key={`${adi} ${resim}`}
            className={`${kose} bg-ana`}
            style2={{ padding: 2, zIndex: GORUNEN - sira, marginLeft: sira ? -BINME - 2 : 0 }}
          >
            <Resim r={resim} w={RESIM} alt={adi} />
          </Kap>
        ))}
      </Kap>
      <Yazi fm silik fontSize={13} className="flex-1">
        {yazi}
      </Yazi>
    </Dugme>
  );
}
