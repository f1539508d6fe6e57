import { createStateBox } from '../app/createStateBox';
import { temizleNativeAltTabPrefix } from './temizleNativeAltTabPrefix';

export const sayfaConvertedBox = createStateBox<string>('sayfaconverted', 'akis', {
  normalize: temizleNativeAltTabPrefix,
});
