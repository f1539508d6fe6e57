import { createStateBox } from '../../base/createStateBox';
import { temizleNativeAltTabPrefix } from '../routes/temizleNativeAltTabPrefix';

export const sayfaConvertedBox = createStateBox<string>('sayfaconverted', 'akis', {
  normalize: temizleNativeAltTabPrefix,
});
