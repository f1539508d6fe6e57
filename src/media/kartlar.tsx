/*
 * Registers VideoListDikey as the card that draws videolar in a strip, handing each oge on as
 * veri.
 */
import type { Kartlar, SeritKarti } from '../lists/kartlar';
import type { Gonderi } from '../records/gonderi';
import { VideoListDikey } from './VideoListDikey';

export const medyaKartlari: Kartlar = {
  serit: {
    videolar: ({ oge, small }: SeritKarti<Gonderi>) => <VideoListDikey veri={oge} small={small} />,
  },
};
