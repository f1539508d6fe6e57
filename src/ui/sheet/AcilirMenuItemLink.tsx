/*
 * Turns a sheet row into a link by using the handler from useLink as its press action.
 */
import type { LinkSecenekleri, RouterCacheDegeri } from '../../links/LinkNesnesi';
import type { SayfaAdi } from '../../links/routes/nativeRouterList';
import type { YolParams } from '../../links/routes/YolParams';
import { useLink } from '../../links/useLink';
import { AcilirMenuItem, type AcilirMenuItemProps } from './AcilirMenuItem';

type Props = Omit<AcilirMenuItemProps, 'onPress'> & {
  sayfa: SayfaAdi;
  params?: YolParams;
  cacheValue?: RouterCacheDegeri;
  options?: LinkSecenekleri;
};

/**
 * onPress is set after the spread, so the link decides the press; setHiddenVisible travels in
 * satir and still closes the sheet.
 */
export function AcilirMenuItemLink({ sayfa, params, cacheValue, options, ...satir }: Props) {
  return <AcilirMenuItem {...satir} onPress={useLink(sayfa, params, cacheValue, options)} />;
}
