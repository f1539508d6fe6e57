import { akisYeniVarMi } from '../app/genelSlice';
import { store } from '../app/store';
import { useDurum } from '../app/useDurum';

const ayarla = (varMi: boolean) => void store.dispatch(akisYeniVarMi(varMi));

/** New posts wait at the top of the feed: [whether, setter]. */
export const useAkisYeniVarMi = () =>
  [useDurum((durum) => durum.genelCevap.akisYeniVarMi), ayarla] as const;
