import { createStateBox } from '../app/createStateBox';
import { temizleNativeAltTabPrefix } from './temizleNativeAltTabPrefix';

export const sayfaBox = createStateBox<string | null>('sayfaBox', null, {
  normalize: temizleNativeAltTabPrefix,
});
