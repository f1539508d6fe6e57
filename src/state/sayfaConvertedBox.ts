/*
 * Holds the name of the current page, 'akis' at first, with temizleNativeAltTabPrefix as its
 * normaliser.
 */
import { createStateBox } from '../base/createStateBox';
import { temizleNativeAltTabPrefix } from '../base/temizleNativeAltTabPrefix';

export const sayfaConvertedBox = createStateBox<string>('sayfaconverted', 'akis', {
  normalize: temizleNativeAltTabPrefix,
});
