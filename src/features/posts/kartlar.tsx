import type { Gonderi } from '../../api/kayit/gonderi';
import type { Kartlar, SeritKarti } from '../../lists/kartlar';
import { GonderiYatay } from './card/GonderiYatay';

export const gonderiKartlari: Kartlar = {
  serit: {
    gonderiler: ({ oge, sira }: SeritKarti<Gonderi>) => (
      <GonderiYatay gonderi={oge} isOnEkran={sira === 0} isOnEkranaYakin />
    ),
  },
};
