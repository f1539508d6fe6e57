/*
 * Supplies the function that turns a page, params and cache value into a link through
 * generateLink. It is stored per navigation object, so views sharing that object get the same
 * function and can list it as a dependency without needless updates.
 */
import { store } from '../state/store';
import { useCacheKaydet } from '../state/useCacheKaydet';
import { generateLink } from './generateLink';
import type { LinkNesnesi, LinkSecenekleri, RouterCacheDegeri } from './LinkNesnesi';
import { useNav } from './page/useNav';
import type { SayfaAdi } from './routes/nativeRouterList';
import type { YolParams } from './routes/YolParams';

export type LinkYap = (
  sayfa: SayfaAdi,
  params?: YolParams | null,
  cacheValue?: RouterCacheDegeri | null,
  options?: LinkSecenekleri,
) => LinkNesnesi;

/**
 * Weak keys let an entry go together with its navigation object.
 */
const linkYapanlar = new WeakMap<object, LinkYap>();

/** Builds a link to any page; the same function for every view of a screen. */
export function useLinkDynamic(): LinkYap {
  const { navigation } = useNav();
  // This must stay above the early return, since React needs the same hooks in the same order on
  // each render.
  const cacheKaydet = useCacheKaydet();
  const bilinen = linkYapanlar.get(navigation);
  if (bilinen) return bilinen;
  const linkYap: LinkYap = (sayfa, params, cacheValue, options) =>
    generateLink({
      sayfa,
      params,
      cacheValue,
      options,
      cacheKaydet,
      dispatch: store.dispatch,
      native: { setParams: (yeni) => navigation.setParams(yeni) },
    });
  linkYapanlar.set(navigation, linkYap);
  return linkYap;
}
