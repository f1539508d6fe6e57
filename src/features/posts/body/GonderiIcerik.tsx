/*
 * Draws a post's parsed text in a padded box, or nothing when `gonderiMetni` finds no filled
 * parse. One flag from the hook, `tamMi`, picks the long parse, turns shortening off and disables
 * the show-more control, so these three change together.
 */
import { memo } from 'react';
import type { Gonderi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { Metin } from '../../../ui/text/Metin';
import type { MetinVariant } from '../../../ui/text/metinProps';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { gonderiMetni } from './gonderiMetni';
import { useGonderiMetniProps } from './useGonderiMetniProps';

type Props = { veri: Gonderi; style: GonderiStyle; metinVariant?: MetinVariant; uxTuru: UxTuru };

function kesim({ veri: { alt }, style, metinVariant }: Props, tamMi: boolean): MetinVariant {
  // The order matters: whole texts win, then media, then the layout. A post with at least one
  // image, or with `videolar`, gets 'daha-kisa' even in a 'yatay' style, and the caller's
  // `metinVariant` counts only when none of these apply.
  if (tamMi) return 'force-no-kisaltma';
  if (alt?.resimler?.length || alt?.videolar) return 'daha-kisa';
  return style.uxTuru === 'yatay' ? 'force-kisalt' : (metinVariant ?? 'normal');
}

function GonderiIcerikHam(p: Props) {
  const { veri, style, uxTuru } = p;
  const { tamMi, basmalar } = useGonderiMetniProps(veri);
  const parse = gonderiMetni(veri, tamMi);
  if (!parse?.dolu) return null;
  return (
    <Kap className={`ph-${style.yanBosluk} mb-${style.ogelerDikeyBosluk}`}>
      <Metin
        parse={parse}
        fontSize={style.fontSize.body}
        variant={kesim(p, tamMi)}
        disabledShowMore={tamMi || style.noMetinButon}
        nativeSelectable={uxTuru === 'gonderiDetay'}
        {...basmalar}
      />
    </Kap>
  );
}

/** The text of a post that has no body of its own. */
export const GonderiIcerik = memo(GonderiIcerikHam);
