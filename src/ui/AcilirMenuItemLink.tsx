/*
 * Makes a menu row that opens a page, by giving the row a press handler from useLink.
 */
import type { LinkSecenekleri, RouterCacheDegeri } from '../nav/LinkNesnesi';
import { useLink } from '../nav/useLink';
import type { YolParams } from '../nav/YolParams';
import { AcilirMenuItem, type AcilirMenuItemProps } from './AcilirMenuItem';

/**
 * onPress is left out because it is made here; the other row props pass straight through.
 */
type Props = Omit<AcilirMenuItemProps, 'onPress'> & {
  sayfa: string;
  params?: YolParams;
  cacheValue?: RouterCacheDegeri;
  options?: LinkSecenekleri;
};

export function AcilirMenuItemLink({ sayfa, params, cacheValue, options, ...satir }: Props) {
  return <AcilirMenuItem {...satir} onPress={useLink(sayfa, params, cacheValue, options)} />;
}
