/*
 * Renders a chapter comment with its writer, text and action row, and below a top comment its
 * thread. The thread gets a callback that draws a reply with this same component, now with
 * `ustYorumItem` set, which ends the nesting after one level. Edits, deletions and new replies go
 * through `degistir` as changes to the record, and new replies are collected in `yeniYanitlar` of
 * the top comment.
 */
import { useEffect } from 'react';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { kadiYazisi } from '../../../base/kadiYazisi';
import { nu } from '../../../base/nu';
import { useLinkOkurV2 } from '../../../links/useLinkOkurV2';
import type { HikayeBolum } from '../../../records/hikaye';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
import { Dugme } from '../../../ui/Dugme';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Metin } from '../../../ui/text/Metin';
import { Yazi } from '../../../ui/Yazi';
import { BolumYorumItemAlt } from './BolumYorumItemAlt';
import { BolumYorumYanitlar } from './BolumYorumYanitlar';

type Props = {
  item: HikayeBolumYorum;
  bolumItem: Partial<HikayeBolum>;
  /** For a reply: the comment that its thread belongs to. */
  ustYorumItem?: HikayeBolumYorum;
  /**
   * Missing for a top comment, which then collects the replies itself.
   */
  yeniYanitBasarili?: (yanit: HikayeBolumYorum) => void;
  /** More of the thread follows. */
  isCizgi?: boolean;
};

/** A comment on a chapter with its replies, or one of the replies. */
export function BolumYorumItem({ bolumItem, ustYorumItem, isCizgi, ...p }: Props) {
  // The list follows changes of its rows, but not of the replies that were loaded into one.
  const [yanit = p.item, setYanit] = useGuncelKayit('hikayeBolumYorum', p.item);
  // Puts a new `item` prop in the place of the record held so far.
  useEffect(() => setYanit(p.item), [p.item, setYanit]);
  // Only a reply needs the followed record; a top comment comes straight from the prop that its
  // list keeps current.
  const item = ustYorumItem ? yanit : p.item;
  const { guncel, degistir } = useKayitDegistir('hikayeBolumYorum', item);
  const okurLinki = useLinkOkurV2(item.uye);
  // Deleting sets this flag. The return must stay below the hooks, since they have to run in the
  // same order on each render.
  if (item.gizleRender) return null;

  const yeniYanitlar = item.yeniYanitlar ?? [];
  // Replies are handed this callback by their top comment, so an answer to a reply lands in the
  // same thread. `guncel()` is called when the new reply has arrived and not while rendering, so
  // replies added in between are kept.
  const yeniYanitBasarili =
    p.yeniYanitBasarili ??
    ((yanit: HikayeBolumYorum) =>
      degistir({ yeniYanitlar: [...(guncel().yeniYanitlar ?? []), yanit] }));
  const yanitMi = !!ustYorumItem;
  // Under a top comment the line leads to its replies, so it needs at least one, either counted in
  // `sayiYanit` or written here. A reply goes by `isCizgi` alone.
  const cizgiliMi = !!isCizgi || (!yanitMi && (!!nu(item.sayiYanit) || yeniYanitlar.length > 0));
  const { uye } = item;
  // The first check keeps a comment without a writer's id from matching a chapter without `uyeId`.
  const yazanMi = !!nu(uye?.id) && nu(uye?.id) === nu(bolumItem.uyeId);
  // The left column is equally wide for comments and replies, though a reply's picture is smaller,
  // so the lines of a thread run on below each other.
  const satir = (
    <Kap className="flex-row gap-3">
      <Kap className="w-10 items-center">
        {yanitMi && <Kap className="w-px h-2 bg-cizgi" />}
        <Dugme onPress={okurLinki} accessTitle={uye?.adi}>
          <OkurResmi r={uye?.resim} w={yanitMi ? 32 : 40} alt={uye?.adi} />
        </Dugme>
        {cizgiliMi && <Kap className="w-px flex-1 bg-cizgi" />}
      </Kap>
      <Kap className={`flex-1 ${yanitMi ? 'pt-2' : ''}`}>
        <Dugme className="flex-row items-center gap-1 active:opacity-50" onPress={okurLinki}>
          <Kap className={`shrink-1 ${yazanMi ? 'bg-gri rounded-full ph-2' : ''}`}>
            <Yazi fb tekSatir fontSize={14}>
              {uye?.adi}
            </Yazi>
          </Kap>
          <OkurOnayIkons okur={uye} fontSize={14} />
          <Yazi silik tekSatir fontSize={14} className="shrink-1">
            {kadiYazisi(uye?.kadi)}
          </Yazi>
        </Dugme>
        <Metin parse={item.yorumParse} fontSize={16} />
        <BolumYorumItemAlt
          item={item}
          ustYorumItem={ustYorumItem}
          bolumItem={bolumItem}
          yeniYanitBasarili={yeniYanitBasarili}
          degistir={degistir}
        />
      </Kap>
    </Kap>
  );
  if (yanitMi) return satir;
  return (
    <Kap className="border-t border-cizgi ph-4 pt-3">
      {satir}
      <BolumYorumYanitlar
        // What was opened under one comment is not open under the next one of a reused row.
        key={item.id}
        ustYorumItem={item}
        bolumItem={bolumItem}
        yeniYanitlar={yeniYanitlar}
        yeniYanitBasarili={yeniYanitBasarili}
        yanitCiz={(yanit, cizgi) => (
          <BolumYorumItem
            key={yanit.id}
            item={yanit}
            ustYorumItem={item}
            bolumItem={bolumItem}
            yeniYanitBasarili={yeniYanitBasarili}
            isCizgi={cizgi}
          />
        )}
      />
    </Kap>
  );
}
