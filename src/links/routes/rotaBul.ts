import { nativeRouterList } from './nativeRouterList';
import type { RouterItem } from './RouterItem';

/** Own keys only: "constructor" is a reader's name. */
export const rotaBul = (sayfa: string | null | undefined): RouterItem | undefined =>
  sayfa && Object.hasOwn(nativeRouterList, sayfa) ? nativeRouterList[sayfa] : undefined;
