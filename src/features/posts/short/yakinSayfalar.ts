import { createStateBox } from '../../../base/createStateBox';

/** Until a list that shows another page has come to rest, in milliseconds. */
const DURULMA = 300;

/**
 * Which pages hold a player: the one on the screen and its neighbours. Phones can play only a few videos at once, and
 * a new player made while the list moves costs frames.
 */
export function yakinSayfalarYap() {
  const gorunenler = new Set<number>();
  const kutu = createStateBox('yakinSayfalar', { ilk: 0, son: 0 });
  let bekleyen: ReturnType<typeof setTimeout>;
  return {
    subscribe: kutu.subscribe,
    yakinMi: (sira: number) => sira >= kutu.get().ilk - 1 && sira <= kutu.get().son + 1,
    isle: ({ index, isVisible }: { index: number; isVisible: boolean }) => {
      if (isVisible) gorunenler.add(index);
      else gorunenler.delete(index);
      clearTimeout(bekleyen);
      bekleyen = setTimeout(() => {
        if (!gorunenler.size) return;
        kutu.set({ ilk: Math.min(...gorunenler), son: Math.max(...gorunenler) });
      }, DURULMA);
    },
  };
}
export type YakinSayfalar = ReturnType<typeof yakinSayfalarYap>;
