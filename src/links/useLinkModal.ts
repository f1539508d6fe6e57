/*
 * Opens fixed screens through useLinkNavPush, passing on just three fields of the request.
 */
import type { SabitEkranIstegi } from './sabitEkranAc';
import { useLinkNavPush } from './useLinkNavPush';

/**
 * Here `yalinAd` is true by default. The returned function is a new one on each render.
 */
export function useLinkModal(yalinAd = true) {
  const ac = useLinkNavPush(yalinAd);
  return ({ href, props, toObject }: Pick<SabitEkranIstegi, 'href' | 'props' | 'toObject'>) =>
    ac({ href, props, toObject });
}
