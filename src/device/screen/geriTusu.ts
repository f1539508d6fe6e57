import { BackHandler } from 'react-native';
import type { GeriTusu } from './geriTusuTuru';

let dinleyiciler: (() => boolean)[] = [];

export const geriTusu: GeriTusu = {
  dinle: (basildi) => {
    dinleyiciler = [basildi, ...dinleyiciler];
    return () => {
      dinleyiciler = dinleyiciler.filter((biri) => biri !== basildi);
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
