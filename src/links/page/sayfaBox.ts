/*
 * Holds the current page's name, null at first, with `temizleNativeAltTabPrefix` as its
 * normalizer.
 */
import { createStateBox } from '../../base/createStateBox';
import { temizleNativeAltTabPrefix } from '../../base/temizleNativeAltTabPrefix';

export const sayfaBox = createStateBox<string | null>('sayfaBox', null, {
  normalize: temizleNativeAltTabPrefix,
});
