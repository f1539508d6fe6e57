import { tarayici } from '../device/sharing/tarayici';
import type { LinkNesnesi } from './LinkNesnesi';

const linkYap = (
  adres: string,
  _baslik?: unknown,
  _yeniSayfa?: unknown,
  _noFollow?: unknown,
  onPressEk?: () => void,
): LinkNesnesi => ({
  onPress: () => {
    onPressEk?.();
    tarayici.uygulamadaAc(adres);
  },
});

/** Links to outside pages, shown in a browser over the app. */
export const useLinkDis = () => linkYap;
