/*
 * Draws a story's title on a coloured tile in place of a cover. The width alone settles font size
 * and padding, and from these follows how many lines fit in a tile one and a half times as high as
 * wide.
 */
import { memo } from 'react';
import { metni } from '../base/metni';
import type { Hikaye } from '../records/hikaye';
import { getLineHeight } from '../style/getLineHeight';
import type { BasmaEylemi } from '../ui/basmaEylemi';
import { Dugme } from '../ui/Dugme';
import { replaceDotForClassName } from '../ui/icon/ikonProps';
import { Kap } from '../ui/Kap';
import { useGetRenkCombine } from '../ui/picture/renkCombine';
import { Yazi } from '../ui/Yazi';

export type HikayeResimProps = {
  item: Pick<Partial<Hikaye>, 'resim' | 'baslik'>;
  width: number;
  onPress?: BasmaEylemi;
  className?: string;
};

const GENIS = 'ph-3 pv-2';
const DAR = 'ph-0_5 pv-0_5';

/**
 * The bounds differ on purpose in the code: above 100 gives 14, but exactly 100 gives 12, and
 * exactly 30 gives 7.
 */
function olculer(width: number): [fontSize: number, bosluk: string] {
  if (width > 140) return [16, GENIS];
  if (width > 100) return [14, GENIS];
  if (width >= 75) return [12, GENIS];
  if (width >= 50) return [10, GENIS];
  if (width > 30) return [9, DAR];
  return [width >= 24 ? 7 : 5, DAR];
}

/**
 * The 0.9 in satirSayisi stands for this 90%, so both must change together.
 */
const enFazla = { maxHeight: '90%' };
/** Whole lines only: one that is cut in half looks broken. */
const satirSayisi = (width: number, fontSize: number, bosluk: string) =>
  Math.floor((width * 1.5 * 0.9 - (bosluk === GENIS ? 16 : 4)) / getLineHeight(fontSize));

function HikayeResimYaziHam({ item, width, onPress, className = '' }: HikayeResimProps) {
  const baslik = metni(item.baslik);
  // Without a title the colour is taken for '?', while the text stays empty.
  const { bg, text } = useGetRenkCombine().yaziyaGore(baslik || '?');
  // Width 100 gives 12 and GENIS, which leaves 100 * 1.5 * 0.9 - 16 = 119 for the lines.
  const [fontSize, bosluk] = olculer(width);
  return (
    <Dugme
      className={`${bg} whk-${replaceDotForClassName(width, true)} rounded overflow-hidden flex-center ${className}`}
      onPress={onPress}
      noPress={!onPress}
      accessTitle={baslik}
    >
      <Kap className={`w-full overflow-hidden ${bosluk}`} style2={enFazla}>
        <Yazi
          fb
          fontSize={fontSize}
          color={text}
          satirSayisi={satirSayisi(width, fontSize, bosluk)}
        >
          {baslik}
        </Yazi>
      </Kap>
    </Dugme>
  );
}

/** The title on a colour, for a story without a cover. */
export const HikayeResimYazi = memo(HikayeResimYaziHam);
