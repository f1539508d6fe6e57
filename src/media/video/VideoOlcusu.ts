import type { StateBox } from '../../base/createStateBox';
import { videoMinSureFarki } from './videoSabitleri';

/** How far a video has come, in seconds; 0 for what is not known yet. */
export type VideoOlcusu = { toplamSn: number; mevcutSn: number; tamponSn: number };

/** Held apart from the player: only what draws it follows it. */
export type VideoOlcuKutusu = StateBox<VideoOlcusu>;

/** The video has caught up with what is loaded, and its end is still far. */
export const tamponBekliyorMu = ({ toplamSn, mevcutSn, tamponSn }: VideoOlcusu) =>
  toplamSn > 0 &&
  tamponSn > 0 &&
  tamponSn - mevcutSn < videoMinSureFarki &&
  toplamSn - tamponSn > videoMinSureFarki;
