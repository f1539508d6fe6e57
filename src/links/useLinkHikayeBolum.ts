import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { HikayeBolumLinki } from '../records/hikaye';
import { seoId } from './routes/seoId';
import { useLinkDynamic } from './useLinkDynamic';

type BolumLinki = { item: HikayeBolumLinki; isReplace?: boolean; onPressEk?: () => void };

/** With `isReplace`, going from chapter to chapter doesn't stack readers. */
export function useLinkHikayeBolum() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ item, isReplace, onPressEk }: BolumLinki) =>
    link(
      'hikaye/[idSeo]/[idSeoBolum]',
      {
        // The chapter's own part selects everything, so a story without its id does as well.
        idSeo: item.hikayeId
          ? seoId({ seo_adi: item.hikayeSeoAdi, id: item.hikayeId })
          : item.hikayeSeoAdi,
        idSeoBolum: seoId(item),
      },
      undefined,
      { onPressEk, forceReplace: isReplace },
    ),
  );
}
