/*
 * Makes links to a reader's profile in two ways. One changes the params of the open screen, the
 * other stores the record in the cache and opens the screen '[id]' through useLinkNavPush. The
 * reader's `kadi` is the id in both.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Okur } from '../records/okur';
import { useCacheKaydet } from '../state/useCacheKaydet';
import type { LinkNesnesi } from './LinkNesnesi';
import { useNativeSetNavParams } from './page/useNativeSetNavParams';
import { routerCacheKeyConvert } from './routes/routerCacheKeyConvert';
import { okurDefaultBolum } from './routes/routerDefaultParams';
import { useLinkNavPush } from './useLinkNavPush';

type OkurLinki = {
  okur?: Partial<Okur>;
  bolum?: string;
  konuId?: string | number;
  sirala?: string;
  s?: string;
  siralama?: string;
  yazarId?: string | number;
  turId?: string | number;
  puan?: string | number;
  q?: string;
  sene?: string | number;
  navigate?: boolean;
  nativeSetParams?: boolean;
  onPressEk?: () => void;
  // Only the web site reads these.
  onPress?: () => void;
  scroll?: boolean;
};

/** Stacks a profile on every press; with `nativeSetParams` the open profile changes in place. */
export function useLinkOkur() {
  const ac = useLinkNavPush();
  const paramsAyarla = useNativeSetNavParams();
  const cacheKaydet = useCacheKaydet();
  return useNonReactiveCallback((istek: OkurLinki): LinkNesnesi => {
    const { okur, bolum = okurDefaultBolum, konuId = 0, onPressEk, navigate = false } = istek;
    // `sirala` wins over `s`; both end up as the one param `s`.
    const s = istek.sirala || istek.s;
    const id = okur?.kadi;
    // Without a reader the request falls through to the ordinary opening, even with
    // `nativeSetParams`.
    if (istek.nativeSetParams && okur) {
      const { yazarId, turId, puan, q, sene, siralama } = istek;
      // The filters `yazarId`, `turId`, `puan`, `q`, `sene` and `siralama` are passed on only in
      // this branch.
      const params = { id, okur, konuId, bolum, s, yazarId, turId, puan, q, sene, siralama };
      return {
        onPress: () => {
          // The params change first, then the caller's extra step runs.
          paramsAyarla(params);
          onPressEk?.();
        },
      };
    }
    return {
      onPress: () => {
        // Stored before the screen opens, so the record is already there under the key of this id.
        // Without a `kadi` there is no key, and the step is skipped.
        if (id) cacheKaydet(routerCacheKeyConvert(id), { okur });
        ac({ href: '[id]', props: { okur, konuId, id, bolum, s }, navigate, onPressEk });
      },
    };
  });
}
