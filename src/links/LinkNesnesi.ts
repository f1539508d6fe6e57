import type { AltTabAdi } from '../base/nativeAltTablar';
import type { YolParams } from './routes/YolParams';

export type LinkNesnesi = { onPress: () => void; href?: string };

export type LinkSecenekleri = {
  /** Always change the shown screen's params. */
  nativeIsSetParams?: boolean;
  /** The params are all that the page has, as in an address: an open page forgets those not named. */
  paramlarTam?: boolean;
  forceReplace?: boolean;
  /** Stack a second copy of the page already shown. */
  nativeForcePush?: boolean;
  nativeForceAltTab?: AltTabAdi;
  nativeForceGenerateHref?: boolean;
  onPressEk?: () => void;
  debug?: boolean;
  // Only the web site reads these.
  webDisableScroll?: boolean;
  webNoFollow?: boolean;
  webForceYeniSayfa?: boolean;
};

/** What a link hands to the screen that it opens. */
export type RouterCacheDegeri = YolParams;

/** A link that the service sends inside replies. */
export type ApiLinki = {
  sayfa: string;
  params?: YolParams | null;
  cacheValue?: RouterCacheDegeri | null;
  options?: LinkSecenekleri | null;
};
