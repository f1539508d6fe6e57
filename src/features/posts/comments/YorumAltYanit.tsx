/*
 * Draws a single reply under its parent comment, with a row above it for the replies that came
 * before and a row below it for those that came after. The reply gives the author, text and
 * buttons, while the parent gives the target of an answer and the total from which the later count
 * is worked out. A hidden, incomplete or deleted reply leaves by an early return before the counts
 * are reached.
 */
import { memo } from 'react';
import { sayisi } from '../../../base/sayisi';
import { useLinkOkurV2 } from '../../../links/useLinkOkurV2';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Kap } from '../../../ui/Kap';
import { Metin } from '../../../ui/text/Metin';
import { useGonderiStyle } from '../useGonderiStyle';
import { useYanitLinki } from './useYanitLinki';
import { useYorumSilinme } from './useYorumSilinme';
import { YorumAltButonlar } from './YorumAltButonlar';
import { YorumOkurResmi } from './YorumOkurResmi';
import { YorumUst } from './YorumUst';
import { YorumYanitOnceki } from './YorumYanitOnceki';

type Props = {
  /** The reply. */
  yorum: Yorum;
  /**
   * Answers go to this comment, and its yorumSayisi feeds the count of later replies.
   */
  ustYorum: Yorum;
  /** What a press does in a sheet. */
  onPressYanitlaMenuIci?: (yorum: Yorum) => BasmaEylemi;
  gonderiUyeId?: Sayi;
  gonderi?: Gonderi;
};

function YorumAltYanitHam(p: Props) {
  const { yorum, ustYorum, onPressYanitlaMenuIci, gonderiUyeId, gonderi } = p;
  const { yorumProfilResim, smallYorumResim, fontSize } = useGonderiStyle();
  const okurLink = useLinkOkurV2(yorum.uye);
  const silinme = useYorumSilinme(yorum, gonderi);
  // The answer is written under the parent, so ustYorum goes in as the comment and the reply lends
  // just its author, as kime.
  const yanitla = useYanitLinki({
    yorum: ustYorum,
    gonderi,
    menuIci: onPressYanitlaMenuIci,
    kime: yorum.uye,
    yanitYazFocus: true,
  });
  // Has to stay below the hooks: React needs them to run in the same order on each render.
  if (yorum.gizleRender || !yorum.uye || !yorum.id) return null;
  // Takes the place of the two count rows as well, not just of the reply.
  if (silinme) return <Kap className="pb-3 bg-ana">{silinme}</Kap>;

  const digerleri = { yorum: ustYorum, gonderi, onPressYanitlaMenuIci };
  // With 1 earlier reply, 2 known later ones and a parent total of 5, the later count is the
  // larger of 2 and 5 - 1 - 1 = 3, so 3. The last 1 taken off is this reply itself. Where the
  // parent's total lags behind, the reply's own count wins.
  const oncekiler = sayisi(yorum.oncekiYanitSayisi);
  // Replies written since this one was read are counted only by their comment.
  const sonrakiler = Math.max(
    sayisi(yorum.sonrakiYanitSayisi),
    sayisi(ustYorum.yorumSayisi) - oncekiler - 1,
  );
  return (
    <>
      {oncekiler > 0 && <YorumYanitOnceki {...digerleri} sayi={oncekiler} isOnceki />}
      <Kap className="flex-row gap-3">
        <Kap className="items-center" style2={{ width: yorumProfilResim }}>
          <Kap className="pv-1 bg-ana">
            <YorumOkurResmi okur={yorum.uye} w={smallYorumResim} onPress={okurLink} />
          </Kap>
          {/* The line that joins the replies ends here. */}
          {!(sonrakiler > 0) && <Kap className="flex-1 w-full bg-ana" />}
        </Kap>
        <Kap className="flex-1 pt-1">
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
              onPressYanitla={yanitla && (() => yanitla)}
            />
          )}
        </Kap>
      </Kap>
      {sonrakiler > 0 && <YorumYanitOnceki {...digerleri} sayi={sonrakiler} />}
    </>
  );
}

/** The one reply that is shown under a comment, between how many came before and after it. */
export const YorumAltYanit = memo(YorumAltYanitHam);
