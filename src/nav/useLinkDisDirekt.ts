import { tarayici } from '../device/tarayici';
import type { LinkNesnesi } from './LinkNesnesi';

const linkYap = (adres: string, onPressEk?: () => void): LinkNesnesi => ({
  onPress: () => {
    tarayici.sistemdeAc(adres);
    onPressEk?.();
  },
});

/** Links that the phone opens itself: in its browser or in the app that the address belongs to. */
export const useLinkDisDirekt = () => linkYap;
