/*
 * Draws the pressable middle of a top bar and picks a font size that lets the title fit. The size
 * comes from an estimate made before drawing: the room left in the window is divided by an average
 * letter width, and the title's length is held against the result. The badges and the arrow beside
 * the title take the same size, so they grow and shrink with it.
 */
import { PixelRatio } from 'react-native';
import { useGenislik } from '../../style/useWindowSizes';
import type { BasmaEylemi } from '../basmaEylemi';
import { Dugme } from '../Dugme';
import { IkonAsagi } from '../icon/ikonlar';
import type { IkonTuru } from '../icon/ikonProps';
import { OnayIkonu, PremiumIkonu } from '../icon/OkurOnayIkons';
import { Kap } from '../Kap';
import { OkurResmi } from '../picture/OkurResmi';
import { ResimYazi } from '../picture/ResimYazi';
import { YazarResmi } from '../picture/YazarResmi';
import { Yazi } from '../Yazi';

export type UstMenuBaslikProps = {
  baslik?: string;
  baslikMini?: string;
  baslikMiniFb?: boolean;
  baslikMiniActive?: boolean;
  resimAdresi?: string;
  /**
   * These four draw a picture, and only together with a resimAdresi; another string draws none.
   */
  resimTuru?: 'kitap' | 'okur' | 'yazi' | 'yazar' | string;
  onPress?: BasmaEylemi;
  className?: string;
  IkonR?: IkonTuru;
  ikonFontSize?: number;
  ikonTop?: number;
  premium?: number | string;
  onay?: number | string;
  baslikAltIkon?: boolean;
  IkonSag?: IkonTuru;
  /**
   * Tells that something stands to the left; without it the title adds its own padding on that
   * side. sagVarMi does the same on the right and also takes more off the room for the title.
   */
  solVarMi?: boolean;
  sagVarMi?: boolean;
  noH1?: boolean;
};

const RESIM = 32;
/** Of a bold title, on average. */
const HARF_GENISLIGI = 10.5;
/** Two lines, in a bar that is as high on every phone. */
const EN_COK_KAT = 1.2;

function BaslikResmi({ resimTuru, resimAdresi }: UstMenuBaslikProps) {
  if (resimTuru === 'okur') return <OkurResmi r={resimAdresi} w={RESIM} />;
  // Here resimAdresi is no address but a text, whose first letter is drawn on a colour.
  if (resimTuru === 'yazi') return <ResimYazi baslik={resimAdresi} width={RESIM} />;
  if (resimTuru === 'kitap' || resimTuru === 'yazar')
    return <YazarResmi r={resimAdresi} w={RESIM} />;
  return null;
}

/**
 * Sizes a title that is not set in two lines: 41 letters give 14, 31 give 16, and shorter ones 18,
 * or 16 when a second line stands below.
 */
function baslikBoyutu(baslik = '', baslikMini?: string) {
  if (baslik.length > 40) return 14;
  return baslik.length > 30 || baslikMini ? 16 : 18;
}

/** The middle of a top bar: picture, title, badges, a second line. */
export function UstMenuBaslik(p: UstMenuBaslikProps) {
  const { baslik, baslikMini, onPress, IkonR, IkonSag } = p;
  const resimVarMi = !!p.resimTuru && !!p.resimAdresi;
  // What stands beside the title leaves it less room than a phone is wide.
  const yer = useGenislik() - (p.sagVarMi ? 120 : 80) - (resimVarMi ? RESIM + 12 : 0);
  // In a window 390 wide with a right side and no picture, 270 is left and 270 / 10.5 lets 25
  // letters fit. At a font scale of 1.2 or more it is 270 / 12.6, so 21. The cap has to match the
  // nativeEnCokKat of the text below, or the estimate and the drawn text drift apart.
  const sigan = yer / (HARF_GENISLIGI * Math.min(PixelRatio.getFontScale(), EN_COK_KAT));
  // A bar with baslikMini keeps its title on one line, because the second line already takes the
  // height.
  const ikiSatirMi = !baslikMini && (baslik ?? '').length > sigan;
  // The size for two lines goes before the steps by length, so a title of 45 letters that wraps
  // gets 15 and not 14.
  const fontSize = ikiSatirMi ? 15 : baslikBoyutu(baslik, baslikMini);
  const classlar = [
    'flex-1',
    !p.solVarMi && 'pl-4',
    !p.sagVarMi && 'pr-4',
    'overflow-hidden items-center',
    onPress && 'hover:opacity-75 active:opacity-50__i',
    'flex-row h-ust-menu-ham gap-3 justify-start',
    p.className,
  ];
  return (
    <Dugme className={classlar.filter(Boolean).join(' ')} onPress={onPress} noPress={!onPress}>
      {IkonR && (
        <Kap className="h-full flex-center">
          <IkonR fontSize={p.ikonFontSize ?? (baslikMini ? 25 : 18)} top={p.ikonTop} />
        </Kap>
      )}
      {resimVarMi && (
        <Kap className="flex-center h-full">
          <BaslikResmi {...p} />
        </Kap>
      )}
      <Kap className="shrink-1 justify-center flex-column items-start">
        <Kap className="flex-row max-w-full items-center">
          <Yazi
            satirSayisi={baslikMini ? 1 : 2}
            fm={!!baslikMini}
            fb={!baslikMini}
            fontSize={fontSize}
            nativeEnCokKat={EN_COK_KAT}
            className="shrink-1"
          >
            {baslik}
          </Yazi>
          <PremiumIkonu premium={p.premium} fontSize={fontSize} />
          <OnayIkonu onay={p.onay} fontSize={fontSize} />
          {p.baslikAltIkon && (
            <Kap className="ph-2 flex-center">
              <IkonAsagi silik fontSizeForHeight={fontSize} />
            </Kap>
          )}
        </Kap>
        {!!baslikMini && (
          <Yazi
            tekSatir
            fontSize={11}
            nativeEnCokKat={EN_COK_KAT}
            fl={!p.baslikMiniFb}
            active={p.baslikMiniActive}
            fb={p.baslikMiniActive}
            className="mt-eksi-1 mb-1"
          >
            {baslikMini}
          </Yazi>
        )}
      </Kap>
      {IkonSag && <IkonSag color="silik" />}
    </Dugme>
  );
}
