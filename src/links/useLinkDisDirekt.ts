import { tarayici } from '../device/sharing/tarayici';
import type { LinkNesnesi } from './LinkNesnesi';
import { siteKuraliniBul } from './routes/siteKuraliniBul';

const linkYap = (adres: string, onPressEk?: () => void): LinkNesnesi => ({
  onPress: () => {
    if (siteKuraliniBul(adres)) tarayici.tarayicidaAc(adres).catch(() => {});
    else tarayici.sistemdeAc(adres);
    onPressEk?.();
  },
});

/** Links that the phone opens itself: in its browser or in the app that the address belongs to. */
export const useLinkDisDirekt = () => linkYap;
