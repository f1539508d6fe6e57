import { BackHandler } from 'react-native';
import type { GeriTusu } from './geriTusuTuru';

let dinleyiciler: (() => boolean)[] = [];

export const geriTusu: GeriTusu = {
  dinle: (basildi) => {
    // Copies of a view hand over one function: the first to close must not take it from the others.
    const dinleyici = () => basildi();
    dinleyiciler = [dinleyici, ...dinleyiciler];
    return () => {
      dinleyiciler = dinleyiciler.filter((biri) => biri !== dinleyici);
    };
  },
  // The navigator goes back by itself, and has just begun to listen. The phone asks the newest listener first.
  yedek: () => {
    const abonelik = BackHandler.addEventListener('hardwareBackPress', () =>
      dinleyiciler.some((basildi) => basildi()),
    );
    return () => abonelik.remove();
  },
};
