/*
 * Draws a comment and, under it, either one of its replies or a way to the rest. YorumHam comes
 * first and settles the form: nothing, the small form, the notice from useYorumSilinme, or the
 * full comment. Only the last mounts YorumIc, so the hooks for links, labels and shrinking don't
 * run for the other forms. Both work from the same record, and the reply below is read out of it.
 */
import { memo } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkOkurV2 } from '../../../links/useLinkOkurV2';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum as YorumKaydi } from '../../../records/yorum';
import { useUyeDurum } from '../../../state/useUyeBilgileri';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';
import { IkonYukari } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Metin } from '../../../ui/text/Metin';
import { Yazi } from '../../../ui/Yazi';
import { useGonderiStyle } from '../useGonderiStyle';
import { useYorumKucult } from './useYorumKucult';
import { useYorumSilinme } from './useYorumSilinme';
import { YorumAltButonlar } from './YorumAltButonlar';
import { YorumAltYanit } from './YorumAltYanit';
import { YorumKucuk } from './YorumKucuk';
import { YorumOkurResmi } from './YorumOkurResmi';
import { YorumUst } from './YorumUst';
import { YorumYanitOnceki } from './YorumYanitOnceki';

export type YorumProps = {
  yorum: YorumKaydi;
  /** Stands alone under a post: no line above it. */
  tekliYorum?: boolean;
  gonderiUyeId?: Sayi;
  /**
   * Goes to the comment's own buttons and also to the part below it, whichever of the two is shown
   * there.
   */
  onPressYanitla?: (yorum: YorumKaydi) => BasmaEylemi;
  gonderi?: Gonderi;
};

/**
 * Expects a comment that YorumHam has let through, with a writer and an id.
 */
function YorumIc(p: YorumProps) {
  const { yorum, gonderiUyeId, onPressYanitla, gonderi } = p;
  // The label for a comment with oneCikan. It is h-5 high and pushes the name down, so the picture
  // gets mt-5 to stay level with it.
  const { oneCikanYorum } = useCeviri('ortak');
  const ek = useEkMetin();
  const { yorumProfilResim, fontSize } = useGonderiStyle();
  // Without it the button that shrinks the comment isn't offered.
  const uyeDurum = useUyeDurum();
  const okurLink = useLinkOkurV2(yorum.uye);
  const kucult = useYorumKucult(yorum);
  // The single reply that comes inside the comment's record; yorumSayisi counts them separately.
  const { yanit } = yorum;
  // Compared with zero wherever it decides a drawing: a bare 0 before && would itself be drawn,
  // and React Native refuses text outside a text element.
  const yanitSayisi = nu(yorum.yorumSayisi);
  // The part at the bottom has three outcomes. A yanit with a writer and no gizleRender is drawn
  // itself; failing that, a count above zero draws YorumYanitOnceki; otherwise nothing follows. So
  // yorumSayisi 3 with a hidden yanit gives YorumYanitOnceki with sayi 3. The vertical line looks
  // at the count alone.
  return (
    <>
      {yanitSayisi > 0 && (
        <Kap className="absolute left-4 top-8 bottom w-10 items-center">
          <Kap className="flex-1 w-0_5 bg-gri" />
        </Kap>
      )}
      <Kap className="flex-row gap-3">
        <Kap className={nu(yorum.oneCikan) ? 'mt-5' : 'dr'}>
          <YorumOkurResmi okur={yorum.uye} w={yorumProfilResim} onPress={okurLink} />
        </Kap>
        <Kap className="flex-1">
          {!!nu(yorum.oneCikan) && (
            <Kap className="self-start bg-gri rounded ph-1_5 h-5 justify-center">
              <Yazi fm silik fontSize={11}>
                {oneCikanYorum}
              </Yazi>
            </Kap>
          )}
          <YorumUst
            okur={yorum.uye ?? {}}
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
              onPressYanitla={onPressYanitla}
              ekstra={
                uyeDurum && (
                  <Dugme
                    className="h-9 justify-center active:opacity-50"
                    onPress={kucult}
                    accessTitle={ek('yorumuKucult')}
                    hitSlop={8}
                  >
                    <IkonYukari fontSize={14} silik />
                  </Dugme>
                )
              }
            />
          )}
        </Kap>
      </Kap>
      {yanit?.uye && !yanit.gizleRender ? (
        <YorumAltYanit
          yorum={yanit}
          ustYorum={yorum}
          onPressYanitlaMenuIci={onPressYanitla}
          gonderiUyeId={gonderiUyeId}
          gonderi={gonderi}
        />
      ) : (
        yanitSayisi > 0 && (
          <YorumYanitOnceki
            sayi={yanitSayisi}
            yorum={yorum}
            gonderi={gonderi}
            onPressYanitlaMenuIci={onPressYanitla}
          />
        )
      )}
    </>
  );
}

function YorumHam(p: YorumProps) {
  const { yorum, tekliYorum, gonderi } = p;
  const silinme = useYorumSilinme(yorum, gonderi);
  // A comment that lacks a writer or an id is left out in the same way as a hidden one.
  if (yorum.gizleRender || !yorum.uye || !yorum.id) return null;
  // nu comes before the test because the text '0' would count as true. The small form also goes
  // before silinme, which is looked at only when the comment isn't shrunk.
  const kucukMu = !!nu(yorum.isKucultuldu);
  return (
    <Kap className={`w-full bg-ana ph-4 pt-3${tekliYorum ? '' : ' border-t border-cizgi'}`}>
      {kucukMu && <YorumKucuk yorum={yorum} />}
      {!kucukMu && (silinme ? <Kap className="pb-3">{silinme}</Kap> : <YorumIc {...p} />)}
    </Kap>
  );
}

/** A comment with the reply shown under it. */
export const Yorum = memo(YorumHam);
