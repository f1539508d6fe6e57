/*
 * Draws the head of a comment as one row: the author's name with its badges, the user name and the
 * time. Both names open the same reader link, while the time opens the post link built from the
 * comment's `islemid`. The author of the post gets a grey box around the name. The component is
 * wrapped in `memo`, so it renders again on its parent's account only when a prop changes
 * identity, which makes a stable `okurLink` worth keeping.
 */
import { memo } from 'react';
import { kadiYazisi } from '../../../base/kadiYazisi';
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { Sayi } from '../../../records/degerler';
import type { Okur } from '../../../records/okur';
import type { Yorum } from '../../../records/yorum';
import { Dugme } from '../../../ui/Dugme';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';

type Props = {
  okur: Partial<Okur>;
  yorum: Yorum;
  okurLink: LinkNesnesi;
  fontSize: number;
  gonderiUyeId?: Sayi;
};

function YorumUstHam({ okur, yorum, okurLink, fontSize, gonderiUyeId }: Props) {
  const gonderiLinki = useLinkGonderi();
  // Ids are compared as strings, so 5 and '5' are the same member. The check on `okur.id` comes
  // first because two missing ids would both read 'undefined' and mark a stranger as the post's
  // author.
  const gonderininYazariMi = !!okur.id && String(okur.id) === String(gonderiUyeId);
  return (
    <Kap className="flex-row items-center">
      {/* The name keeps its room; the user name gives way. */}
      <Dugme
        className={`flex-row items-center shrink-0 max-w-yuzde-70 active:opacity-50${gonderininYazariMi ? ' bg-gri rounded ph-1' : ''}`}
        onPress={okurLink}
        hitSlop={{ top: 12, bottom: 12 }}
      >
        <Yazi fb tekSatir fontSize={fontSize} className="shrink-1">
          {okur.adi}
        </Yazi>
        <OkurOnayIkons okur={okur} fontSize={fontSize} />
      </Dugme>
      <YaziLink silik tekSatir fontSize={13} className="shrink-1 ml-1" onPress={okurLink}>
        {kadiYazisi(okur.kadi)}
      </YaziLink>
      <Kap className="shrink-0">
        <Zaman mini bas=" · " onPress={gonderiLinki({ islemid: yorum.islemid })}>
          {yorum.tarihsaat}
        </Zaman>
      </Kap>
    </Kap>
  );
}

/** Who wrote a comment, and when. */
export const YorumUst = memo(YorumUstHam);
