/*
 * Draws the row under a comment with its like button, reply trigger, time and menu, for top
 * comments and replies alike. Likes are handled by `useBolumYorumBegen`, while deleting and
 * editing end in `degistir`, which changes the record that the comment is drawn from.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { HikayeBolum } from '../../../records/hikaye';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtBegenBos, IkonMtBegenDolu } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';
import { BolumYorumMenu } from './BolumYorumMenu';
import { BolumYorumYazMenu } from './BolumYorumYazMenu';
import { useBolumYorumBegen } from './useBolumYorumBegen';
import { useBolumYorumSil } from './useBolumYorumSil';

type Props = {
  item: HikayeBolumYorum;
  /**
   * Set for a reply, missing for a top comment.
   */
  ustYorumItem?: HikayeBolumYorum;
  bolumItem: Partial<HikayeBolum>;
  yeniYanitBasarili: (yanit: HikayeBolumYorum) => void;
  /** Shows wherever the comment does, also after its row has scrolled away. */
  degistir: (yeni: Partial<HikayeBolumYorum>) => void;
};

/** Like, reply, time and menu under a comment. */
export function BolumYorumItemAlt(p: Props) {
  // Answers belong to the top comment even when written under a reply: `ustYorumItem ?? item`
  // picks the thread's comment in both cases, which keeps threads one level deep.
  const { item, ustYorumItem, bolumItem } = p;
  const { numberToWords, yanitlaTitle, begen: begenYazisi } = useCeviri('ortak');
  // While `gidiyor` is true the like button is disabled, so a further press has no effect until it
  // ends.
  const { begenildi, sayi, gidiyor, begen } = useBolumYorumBegen(item);
  // The callback takes nothing out of a list. It only marks the record, and `BolumYorumItem` then
  // renders nothing for it.
  const sil = useBolumYorumSil(item, () => p.degistir({ gizleRender: true }));
  const BegeniIkonu = begenildi ? IkonMtBegenDolu : IkonMtBegenBos;
  // After an edit only `yorum` and `yorumParse` are taken over from the answer, so likes, replies
  // and menu rights on the shown record stay as they are.
  return (
    <Kap className="flex-row items-center gap-4 h-9">
      <Dugme
        className="flex-row items-center gap-1 h-full active:opacity-50"
        onPress={begen}
        disabled={gidiyor}
        accessTitle={begenYazisi}
        hitSlop={8}
      >
        <BegeniIkonu
          fontSize={20}
          fontSizeForHeight={14}
          activeKirmizi={begenildi}
          silik={!begenildi}
        />
        {sayi > 0 && (
          <Yazi fontSize={14} activeKirmizi={begenildi} silik={!begenildi}>
            {numberToWords(sayi)}
          </Yazi>
        )}
      </Dugme>
      <BolumYorumYazMenu
        className="h-full justify-center"
        bolumItem={bolumItem}
        ustYorumItem={ustYorumItem ?? item}
        initialValue={ustYorumItem ? `@${ustYorumItem.uye?.kadi ?? ''} ` : ''}
        onBasarili={p.yeniYanitBasarili}
      >
        <Yazi fm silik fontSize={14}>
          {yanitlaTitle}
        </Yazi>
      </BolumYorumYazMenu>
      <Zaman tarihSaat={item.tarihsaat} fontSize={14} />
      <BolumYorumMenu
        item={item}
        bolumItem={bolumItem}
        sil={sil}
        onDuzenlendi={({ yorum, yorumParse }) => p.degistir({ yorum, yorumParse })}
      />
    </Kap>
  );
}
