/*
 * Remembers the second at which each video goes on, for up to 50 videos; a new key past that limit
 * pushes out the first one.
 */
import { dilimYap } from '../base/dilimYap';

/** Where videos go on, by video key. */
export type VideoSaniyeleriDurumu = Record<string, number>;

const EN_FAZLA = 50;
const bos: VideoSaniyeleriDurumu = {};

const { actions, reducer } = dilimYap('videoSaniyeleri', bos, {
  videoSaniyeKaydet: (
    durum: VideoSaniyeleriDurumu,
    { videoUrl, saniye }: { videoUrl: string; saniye: number },
  ) => {
    // The negated test turns away NaN as well as negative seconds.
    if (!videoUrl || !(saniye >= 0)) return durum;
    const anahtarlar = Object.keys(durum);
    const [ilk = ''] = anahtarlar;
    // A known key is overwritten in its old place, so saving it again doesn't make it newer.
    if (anahtarlar.length < EN_FAZLA || videoUrl in durum) return { ...durum, [videoUrl]: saniye };
    const { [ilk]: _enEski, ...kalan } = durum;
    return { ...kalan, [videoUrl]: saniye };
  },
  videoSaniyeleriSifirla: (_durum: VideoSaniyeleriDurumu) => bos,
});

export const videoSaniyeleriReducer = reducer;
export const { videoSaniyeKaydet, videoSaniyeleriSifirla } = actions;
