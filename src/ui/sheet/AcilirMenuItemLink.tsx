import type { LinkSecenekleri, RouterCacheDegeri } from '../../nav/links/LinkNesnesi';
import { useLink } from '../../nav/links/useLink';
import type { SayfaAdi } from '../../nav/routes/nativeRouterList';
import type { YolParams } from '../../nav/routes/YolParams';
import { AcilirMenuItem, type AcilirMenuItemProps } from './AcilirMenuItem';

type Props = Omit<AcilirMenuItemProps, 'onPress'> & {
  sayfa: SayfaAdi;
  params?: YolParams;
  cacheValue?: RouterCacheDegeri;
  options?: LinkSecenekleri;
};

export function AcilirMenuItemLink({ sayfa, params, cacheValue, options, ...satir }: Props) {
  return <AcilirMenuItem {...satir} onPress={useLink(sayfa, params, cacheValue, options)} />;
}
