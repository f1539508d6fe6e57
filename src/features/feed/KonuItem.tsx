/*
 * Draws a full-width topic row with a picture, a name, a line of details and a button at the right
 * end. Row, picture and name share one press handler, so they lead to the same page.
 */
import { memo, type ReactNode } from 'react';
import { useLinkKonu } from '../../links/useLinkKonu';
import { useKonuBilgi } from '../../lists/useKonuBilgi';
import { KonuResim } from '../../media/KonuResim';
import type { Konu } from '../../records/konu';
import { Dugme } from '../../ui/Dugme';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import { YaziLink } from '../../ui/YaziLink';
import { KonuTakipButon } from './KonuTakipButon';

/**
 * The button slot falls back to the follow button on null as well as undefined; pass false to
 * leave it empty. An element written inline is a new object each time, which makes the memo below
 * draw the row again.
 */
type Props = { konu: Konu; uxYer?: string; butonRender?: ReactNode };

function KonuItemHam({ konu, butonRender }: Props) {
  const link = useLinkKonu()({ item: konu });
  const bilgi = useKonuBilgi(konu);
  return (
    <Dugme
      className="flex-row w-full ph-4 pv-2 mv-1_5 gap-4 items-center hover:bg-button-hover active:bg-button-selected md:rounded-2"
      onPress={link}
      noButtonRole
    >
      <KonuResim konu={konu} width={44} onPress={link} />
      <Kap className="flex-1 gap-1">
        <YaziLink fb tekSatir fontSize={16} onPress={link}>
          {konu.adi}
        </YaziLink>
        <Yazi tekSatir silik fontSize={13}>
          {bilgi}
        </Yazi>
      </Kap>
      <Kap className="z-index-1">
        {butonRender ?? <KonuTakipButon konu={konu} size="small-medium" />}
      </Kap>
    </Dugme>
  );
}

/** A topic in a list. */
export const KonuItem = memo(KonuItemHam);
