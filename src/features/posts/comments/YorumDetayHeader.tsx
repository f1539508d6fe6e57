/*
 * Puts a link to the post and the large form of the comment above the replies. In a sheet the link
 * row is left out, and while the comment has not arrived the link row stands alone.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useAcilirMenuIsIc } from '../../../links/page/AcilirMenuIcContext';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtSagOk } from '../../../ui/icon/ikonlar';
import { Yazi } from '../../../ui/Yazi';
import { YorumDetayBuyuk } from './YorumDetayBuyuk';

type Props = {
  /**
   * Required, unlike the comment: YorumDetay draws this header once the post has an id, and the
   * comment may follow later.
   */
  gonderi: Gonderi;
  yorum?: Yorum;
  onPressYanitla: (yorum: Yorum) => BasmaEylemi;
};

/** Above the replies: the way to the post, and the comment itself. */
export function YorumDetayHeader({ gonderi, yorum, onPressYanitla }: Props) {
  // A function, not a finished text: it takes the name of the post's author, or an empty one where
  // the post has no author.
  const { asilGonderisiniGor } = useCeviri('okurlar');
  const { isMenuIci } = useAcilirMenuIsIc();
  const gonderiLinki = useLinkGonderi();
  return (
    <>
      {!isMenuIci && (
        <Dugme
          className="flex-row items-center gap-2 ph-4 min-h-11 border-t border-b border-cizgi active:bg-button-selected"
          onPress={gonderiLinki({ gonderi })}
        >
          <Yazi active satirSayisi={2} fontSize={14} className="flex-1">
            {asilGonderisiniGor(gonderi.uye?.adi ?? '')}
          </Yazi>
          <IkonMtSagOk active fontSize={18} />
        </Dugme>
      )}
      {yorum && (
        <YorumDetayBuyuk
          yorum={yorum}
          gonderiUyeId={gonderi.uye?.id}
          onPressYanitla={onPressYanitla}
          gonderi={gonderi}
        />
      )}
    </>
  );
}
