/*
 * Keeps the second each video was left at in the store, under a key made of nativeNavSurum and the
 * cleaned address.
 */
import { store } from '../../state/store';
import { videoSaniyeKaydet, videoSaniyeleriSifirla } from '../../state/videoSaniyeleriSlice';
import { videoUrlToKey } from './videoUrlToKey';

function anahtar(adres: unknown) {
  const key = videoUrlToKey(adres);
  // An empty key is passed on without the prefix, so that kaydet can tell it apart and store
  // nothing.
  return key && `${store.getState().genelCevap.nativeNavSurum}-${key}`;
}

const cek = (adres: unknown): number => store.getState().videoSaniyeleri[anahtar(adres)] ?? 0;
const kaydet = (adres: unknown, saniye: number) => {
  const videoUrl = anahtar(adres);
  if (videoUrl && saniye >= 0) store.dispatch(videoSaniyeKaydet({ videoUrl, saniye }));
};
const sifirla = (_neden?: string) => void store.dispatch(videoSaniyeleriSifirla());

/** Where a video was left in this run, in seconds. */
export const useVideoSaniyeCek = () => cek;
export const useVideoSaniyeKaydet = () => kaydet;
export const useVideoSaniyeleriSifirla = () => sifirla;
