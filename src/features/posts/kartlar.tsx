import type { Kartlar, Satir, SeritKarti } from '../../lists/kartlar';
import type { Gonderi } from '../../records/gonderi';
import { GonderiYatay } from './card/GonderiYatay';
import { GonderiMinimalBase } from './GonderiMinimalBase';

export const gonderiKartlari: Kartlar = {
  satir: {
    // A post can't import the card that it quotes with: that would be itself.
    alintilananGonderi: ({ item, isOnEkran, isOnEkranaYakin }: Satir<Gonderi>) => (
      <GonderiMinimalBase gonderi={item} isOnEkran={isOnEkran} isOnEkranaYakin={isOnEkranaYakin} />
    ),
  },
  serit: {
    gonderiler: ({ oge, sira }: SeritKarti<Gonderi>) => (
      <GonderiYatay gonderi={oge} isOnEkran={sira === 0} isOnEkranaYakin />
    ),
  },
};
