/*
 * Gives three kinds of button a page to open in place of a press handler. Each takes its target
 * props out, passes them to useLink and forwards the rest to the component it wraps.
 */
import type { LinkSecenekleri, RouterCacheDegeri } from '../../links/LinkNesnesi';
import type { SayfaAdi } from '../../links/routes/nativeRouterList';
import type { YolParams } from '../../links/routes/YolParams';
import { useLink } from '../../links/useLink';
import { Dugme, type DugmeProps } from '../Dugme';
import { Buton } from './Buton';
import { ButonIkon } from './ButonIkon';
import type { ButonProps } from './butonProps';

type Hedef = { sayfa: SayfaAdi; params?: YolParams; options?: LinkSecenekleri };

// The link takes the place of any press action that the caller gives.

export function DugmeLink({
  sayfa,
  params,
  cacheValue,
  options,
  ...props
}: DugmeProps & Hedef & { cacheValue?: RouterCacheDegeri }) {
  // onPress comes after the spread; the other way round, a caller's onPress would replace the
  // link.
  return <Dugme {...props} onPress={useLink(sayfa, params, cacheValue, options)} />;
}

/**
 * sayfa, params and options are removed from the props, since Buton would otherwise pass them down
 * to its box. The null fills the cacheValue place, which only DugmeLink offers.
 */
export function ButonLink({ sayfa, params, options, ...props }: ButonProps & Hedef) {
  return <Buton {...props} onPress={useLink(sayfa, params, null, options)} />;
}

export function ButonIkonLink({ sayfa, params, options, ...props }: ButonProps & Hedef) {
  return <ButonIkon {...props} onPress={useLink(sayfa, params, null, options)} />;
}
