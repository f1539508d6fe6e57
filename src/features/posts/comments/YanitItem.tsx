/*
 * Draws one row in the list of a comment's replies: the writer's picture beside the name, the text
 * and the buttons. The row is drawn in full, replaced by what useYorumSilinme returns, or left
 * out. It is memoized, so a parent that passes a new onPressYanitla at each drawing makes it draw
 * again.
 */
import { memo } from 'react';
import { useLinkOkurV2 } from '../../../links/useLinkOkurV2';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Kap } from '../../../ui/Kap';
import { Metin } from '../../../ui/text/Metin';
import { useGonderiStyle } from '../useGonderiStyle';
import { useYorumSilinme } from './useYorumSilinme';
import { YorumAltButonlar } from './YorumAltButonlar';
import { YorumOkurResmi } from './YorumOkurResmi';
import { YorumUst } from './YorumUst';

type Props = {
  /** The reply. */
  yorum: Yorum;
  /**
   * Handed to the buttons, where it closes both liking and replying.
   */
  forceDisable?: boolean;
  gonderiUyeId?: Sayi;
  gonderi?: Gonderi;
  onPressYanitla: (yorum: Yorum) => BasmaEylemi;
  /** No line leads on from it. */
  isSon?: boolean;
};

function YanitItemHam(p: Props) {
  const { yorum, gonderiUyeId } = p;
  const { smallYorumResim, fontSize } = useGonderiStyle();
  // One link serves both the picture and the name.
  const okurLink = useLinkOkurV2(yorum.uye);
  const silinme = useYorumSilinme(yorum, p.gonderi);
  // Stands below the hooks, which have to run even for a row that isn't drawn. Past this line the
  // writer is known to exist, so yorum.uye needs no fallback.
  if (yorum.gizleRender || !yorum.uye || !yorum.id) return null;
  // Takes the place of the whole row, line and buttons included.
  if (silinme) return <Kap className="ph-4 pv-2">{silinme}</Kap>;
  // The line starts at left-4 to match the row's ph-4, which sets it in the picture's column, and
  // it runs from top to bottom to meet the next row's line.
  return (
    <Kap className="w-full flex-row gap-3 ph-4 pt-2">
      {!p.isSon && (
        <Kap className="absolute left-4 top bottom w-8 items-center">
          <Kap className="flex-1 w-0_5 bg-gri" />
        </Kap>
      )}
      <YorumOkurResmi okur={yorum.uye} w={smallYorumResim} onPress={okurLink} />
      <Kap className="flex-1">
        <YorumUst
          okur={yorum.uye}
          yorum={yorum}
          okurLink={okurLink}
          fontSize={fontSize.uyeAdi}
          gonderiUyeId={gonderiUyeId}
        />
        <Metin parse={yorum.yorumParse} fontSize={fontSize.body} />
        {yorum.buton && (
          <YorumAltButonlar
            yorum={yorum}
            gonderiUyeId={gonderiUyeId}
            forceDisable={p.forceDisable}
            onPressYanitla={p.onPressYanitla}
          />
        )}
      </Kap>
    </Kap>
  );
}

/** A reply among all replies of a comment. */
export const YanitItem = memo(YanitItemHam);
