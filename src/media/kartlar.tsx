import type { Gonderi } from '../api/kayit/gonderi';
import type { Kartlar, SeritKarti } from '../lists/kartlar';
import { VideoListDikey } from './VideoListDikey';

export const medyaKartlari: Kartlar = {
  serit: {
    videolar: ({ oge, small }: SeritKarti<Gonderi>) => <VideoListDikey veri={oge} small={small} />,
  },
};
