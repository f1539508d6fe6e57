import { setVideoSesAcik } from '../state/genelSlice';
import { store } from '../state/store';

const islemler = [
  () => void store.dispatch(setVideoSesAcik(true)),
  () => void store.dispatch(setVideoSesAcik(false)),
] as const;

/** The app-wide sound of videos: [turn on, turn off]. */
export const useSetVideoIsSesAcik = () => islemler;
