/*
 * Draws one post row of a followed channel and, at one place in the list, a labelled line that
 * parts seen posts from new ones. TakipGonderisi leaves the post itself to listeRenderGonderi,
 * then asks sonGorulenMi whether the line belongs in the same cell.
 */
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import type { RenderItemBilgisi } from '../../../../lists/listeTurleri';
import type { Sayi } from '../../../../records/degerler';
import type { Gonderi } from '../../../../records/gonderi';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';
import { listeRenderGonderi } from '../../../posts/listeRenderGonderi';

function YeniGonderilerCizgisi() {
  const { yeniGonderiler } = useCeviri('ortak');
  return (
    <Kap className="h-10 flex-center">
      <Kap className="absolute left w-full h-px bg-siyah" />
      <Yazi fontSize={14} className="bg-ana ph-3">
        {yeniGonderiler}
      </Yazi>
    </Kap>
  );
}

/** Below this post begins what the member has not seen. */
function sonGorulenMi({ ustId, id }: Partial<Gonderi>, index: number, sonGorulen?: Sayi) {
  // A post with an ustId is compared by that id instead of its own.
  const kimlik = nu(ustId || id);
  // Row 0 never gets the line, as no newer post comes before it. A falsy id never matches, so a
  // missing id and a missing sonGorulen do not count as equal.
  return index > 0 && !!kimlik && kimlik === nu(sonGorulen);
}

type Props = RenderItemBilgisi & { sonGorulen?: Sayi };

/** A post of a channel. */
export function TakipGonderisi({ item, index, sonGorulen, isOnEkran, isOnEkranaYakin }: Props) {
  const gonderi = item as Partial<Gonderi>;
  // A post with gizleRender or oneriGizle set gets no border or margins around whatever
  // listeRenderGonderi returns for it.
  const gonderiMi = !gonderi.gizleRender && !nu(gonderi.oneriGizle);
  return (
    // One view: an inverted list lays several in a cell out upside down.
    <Kap>
      <Kap
        className={`border-cizgi${gonderiMi ? ' border rounded-3 mh-4 mv-2 overflow-hidden' : ''}`}
      >
        {listeRenderGonderi({ item: gonderi, uxTuru: 'takipler', isOnEkran, isOnEkranaYakin })}
      </Kap>
      {sonGorulenMi(gonderi, index, sonGorulen) && <YeniGonderilerCizgisi />}
    </Kap>
  );
}
