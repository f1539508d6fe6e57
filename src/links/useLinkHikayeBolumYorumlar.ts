/*
 * Links to the comments page of a chapter. The path has two parts and both come from the one
 * chapter record: the story's from `hikayeSeoAdi` and `hikayeId`, the chapter's from the record
 * itself.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { HikayeBolum } from '../records/hikaye';
import { seoId } from './routes/seoId';
import { useLinkDynamic } from './useLinkDynamic';

type Istek = { item: Partial<HikayeBolum>; onPressEk?: () => void };

/** What readers say about a chapter. */
export function useLinkHikayeBolumYorumlar() {
  const link = useLinkDynamic();
  // No record goes along; the undefined only keeps the options in fourth place.
  return useNonReactiveCallback(({ item, onPressEk }: Istek) =>
    link(
      'hikaye/[idSeo]/[idSeoBolum]/yorumlar',
      { idSeo: seoId({ seo_adi: item.hikayeSeoAdi, id: item.hikayeId }), idSeoBolum: seoId(item) },
      undefined,
      { onPressEk },
    ),
  );
}
