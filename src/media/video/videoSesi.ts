import { setVideoSesAcik } from '../../state/genelSlice';
import { store } from '../../state/store';
import { useDurum } from '../../state/useDurum';

const islemler = [
  () => void store.dispatch(setVideoSesAcik(true)),
  () => void store.dispatch(setVideoSesAcik(false)),
] as const;

/** The app-wide sound of videos: [turn on, turn off]. */
export const useSetVideoIsSesAcik = () => islemler;

/** Videos that come on the screen play with sound. */
export const useVideoIsSesAcik = () => useDurum(({ genelCevap }) => genelCevap.videoIsSesAcik);
