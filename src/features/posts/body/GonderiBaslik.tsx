/*
 * Splits the title in two: the exported part checks that there is a name, and only then is the
 * inner part drawn, which makes the link and sets the spacing. The link hook therefore never runs
 * for posts without a title.
 */
import { memo } from 'react';
import { useLinkEtiket } from '../../../links/useLinkEtiket';
import type { Gonderi } from '../../../records/gonderi';
import { Dugme } from '../../../ui/Dugme';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiStyle } from '../gonderiStyleBul';
import { incelemeMi } from './gonderiMetni';

type Props = { gonderi: Gonderi; style: GonderiStyle };

function Baslik({ gonderi, style }: Props) {
  const etiketLinki = useLinkEtiket();
  const { id = '', adi, seo_adi = '' } = gonderi.baslikItem ?? {};
  // Posts of the kind 'sozler' take the closer gap of the style, others a fixed one.
  const altBosluk = gonderi.turu === 'sozler' ? style.ogelerDikeyBoslukYakin : '1';
  return (
    <Dugme
      className={`self-start mh-${style.yanBosluk} ph-1_5 left-eksi-1_5 rounded-${style.rounded} active:bg-button-selected ${incelemeMi(gonderi) ? 'pv-0_5' : ''} mb-${altBosluk}`}
      onPress={etiketLinki({ item: { id, seo_adi } })}
    >
      <Yazi fb fontSize={style.fontSize.bodyBaslik}>
        {adi}
      </Yazi>
    </Dugme>
  );
}

/** The title of a post, which leads to all posts of that title. */
export const GonderiBaslik = memo((p: Props) =>
  p.gonderi?.baslikItem?.adi ? <Baslik {...p} /> : null,
);
