/*
 * Collects the values that apply to the current platform, the most specific first, and returns the
 * first one given, or null.
 */
import { platformBilgileri } from './config/platformBilgileri';

type Secenekler<T> = { web?: T; native?: T; ios?: T; andorid?: T; default?: T };

/** Picks by platform. The key "andorid" is spelled so everywhere. */
export function plSec<T>(secenekler: Secenekler<T>): T | null {
  const { webP, iosP, androidP, nativeP } = platformBilgileri;
  // The order decides: with iosP and nativeP both set, `ios` wins over `native`, and `default`
  // serves only when nothing before it was given.
  const adaylar = [
    webP ? secenekler.web : undefined,
    iosP ? secenekler.ios : undefined,
    androidP ? secenekler.andorid : undefined,
    nativeP ? secenekler.native : undefined,
    secenekler.default,
  ];
  // Compares with undefined, so a given 0, false or empty text still counts as a choice.
  return adaylar.find((deger) => deger !== undefined) ?? null;
}
