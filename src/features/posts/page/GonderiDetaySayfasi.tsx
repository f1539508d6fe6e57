/*
 * Joins the address and the router cache into the props of GonderiDetay. The id always comes from
 * the address; the post comes from the cache if it has an id, and otherwise GonderiDetay waits for
 * the list's reply.
 */
import { nu } from '../../../base/nu';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import type { Gonderi } from '../../../records/gonderi';
import { GonderiDetay } from './GonderiDetay';

type Verilen = { gonderi: Gonderi; yorumYazFocus: number };
const SAYFA = 'gonderi/[id]';

/** The page of a post. */
export function GonderiDetaySayfasi() {
  const { id, oku = '0' } = useGetParamsV2<{ id: string; oku: string }>(SAYFA);
  const { gonderi, yorumYazFocus } = useGetRouterCache<Verilen>(SAYFA) ?? {};
  return (
    <GonderiDetay
      islemId={id}
      gonderi={gonderi?.id ? gonderi : undefined}
      tamaminiOku={oku}
      yorumYazFocus={!!nu(yorumYazFocus)}
    />
  );
}
