import { memo } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { useGonderiStyle } from '../useGonderiStyle';
import { useYanitLinki } from './useYanitLinki';

type Props = {
  sayi?: Sayi;
  /** The replies before the one shown, not after it. */
  isOnceki?: boolean;
  /** The comment whose replies open. */
  yorum: Yorum;
  gonderi?: Gonderi;
  onPressYanitlaMenuIci?: (yorum: Yorum) => BasmaEylemi;
};

function YorumYanitOncekiHam({ sayi, isOnceki, yorum, gonderi, onPressYanitlaMenuIci }: Props) {
  const { yanitGoster } = useCeviri('ortak');
  const { yorumProfilResim, fontSize } = useGonderiStyle();
  return (
    <Dugme
      className="flex-row items-center gap-3 h-8 active:opacity-50"
      onPress={useYanitLinki({ yorum, gonderi, menuIci: onPressYanitlaMenuIci })}
      hitSlop={4}
    >
      {/* Breaks the line that joins the replies into dots. */}
      <Kap className="items-center gap-1" style2={{ width: yorumProfilResim }}>
        <Kap className="wh-1 bg-ana" />
        <Kap className="wh-1 bg-ana" />
        <Kap className="wh-1 bg-ana" />
      </Kap>
      <Yazi active tekSatir fontSize={fontSize.uyeAdi} className="shrink-1">
        {yanitGoster(nu(sayi), !!isOnceki)}
      </Yazi>
    </Dugme>
  );
}

/** How many replies stand before or after the one shown: a press opens them all. */
export const YorumYanitOnceki = memo(YorumYanitOncekiHam);
