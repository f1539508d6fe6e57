import type { HikayeBolumu } from '../../api/kayit/hikaye';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { seoId } from '../routes/seoId';
import { useLinkDynamic } from './useLinkDynamic';

type BolumLinki = { item: HikayeBolumu; isReplace?: boolean; onPressEk?: () => void };

/** With `isReplace`, going from chapter to chapter doesn't stack readers. */
export function useLinkHikayeBolum() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ item, isReplace, onPressEk }: BolumLinki) =>
    link(
      'hikaye/[idSeo]/[idSeoBolum]',
      {
        idSeo: seoId({ seo_adi: item.hikayeSeoAdi, id: item.hikayeId }),
        idSeoBolum: seoId(item),
      },
      undefined,
      { onPressEk, forceReplace: isReplace },
    ),
  );
}
