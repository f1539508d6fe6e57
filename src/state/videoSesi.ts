import { consoleLog } from '../base/log/consoleLog';
import { setVideoSesAcik } from './genelSlice';
import { store } from './store';
import { useDurum } from './useDurum';

const sesYap = (acik: boolean) => () => {
  consoleLog('videoIsSesAcik', acik);
  store.dispatch(setVideoSesAcik(acik));
};
const islemler = [sesYap(true), sesYap(false)] as const;

/** The app-wide sound of videos: [turn on, turn off]. */
export const useSetVideoIsSesAcik = () => islemler;

/** Videos that come on the screen play with sound. */
export const useVideoIsSesAcik = () => useDurum(({ genelCevap }) => genelCevap.videoIsSesAcik);
