import type { Gonderi } from '../../../api/kayit/gonderi';
import type { Yorum } from '../../../api/kayit/yorum';
import { nu } from '../../../base/nu';
import { useGetParamsV2 } from '../../../nav/page/useGetParamsV2';
import { useGetRouterCache } from '../../../nav/page/useGetRouterCache';
import { YorumDetay } from '../comments/YorumDetay';

type Verilen = { gonderi: Gonderi; yorum: Yorum; yanitYazText: string; yanitYazFocus: number };
const SAYFA = 'yorum/[id]';

/** The page of a comment and its replies. */
export function YorumDetaySayfasi() {
  const { id } = useGetParamsV2<{ id: string }>(SAYFA);
  const { gonderi, yorum, yanitYazText, yanitYazFocus } = useGetRouterCache<Verilen>(SAYFA) ?? {};
  return (
    <YorumDetay
      ustYorumId={id}
      {...(gonderi?.id && { gonderi, yorum })}
      yanitYazText={yanitYazText}
      yanitYazFocus={!!nu(yanitYazFocus)}
    />
  );
}
