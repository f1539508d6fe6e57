import { akisYeniVarMi } from '../../state/genelSlice';
import { store } from '../../state/store';
import { useDurum } from '../../state/useDurum';

const ayarla = (varMi: boolean) => void store.dispatch(akisYeniVarMi(varMi));

/** New posts wait at the top of the feed: [whether, setter]. */
export const useAkisYeniVarMi = () =>
  [useDurum((durum) => durum.genelCevap.akisYeniVarMi), ayarla] as const;
