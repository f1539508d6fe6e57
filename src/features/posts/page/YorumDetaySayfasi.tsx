/*
 * Opens YorumDetay for the comment in the address, with what the router cache holds for it: the
 * post, the comment and a begun reply.
 */
import { nu } from '../../../base/nu';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import { YorumDetay } from '../comments/YorumDetay';

type Verilen = { gonderi: Gonderi; yorum: Yorum; yanitYazText: string; yanitYazFocus: number };
const SAYFA = 'yorum/[id]';

/** The page of a comment and its replies. */
export function YorumDetaySayfasi() {
  const { id } = useGetParamsV2<{ id: string }>(SAYFA);
  const { gonderi, yorum, yanitYazText, yanitYazFocus } = useGetRouterCache<Verilen>(SAYFA) ?? {};
  // The cached comment is passed on together with a post that has an id, or not at all; YorumDetay
  // then has the id alone.
  return (
    <YorumDetay
      ustYorumId={id}
      {...(gonderi?.id && { gonderi, yorum })}
      yanitYazText={yanitYazText}
      yanitYazFocus={!!nu(yanitYazFocus)}
    />
  );
}
