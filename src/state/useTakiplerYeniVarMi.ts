import { takiplerYeniVarMi } from './genelSlice';
import { store } from './store';
import { useDurum } from './useDurum';
import { useIsTakiplerFocus } from './useIsTakiplerFocus';
import { useUyeSec } from './useUyeBilgileri';

const ayarla = (varMi: boolean) => void store.dispatch(takiplerYeniVarMi(varMi));
export const useSetTakiplerYeniVarMi = () => ayarla;

/** New items wait in the follows tab, or the member has yet to choose how it shows them. */
export function useTakiplerYeniVarMi() {
  const belirsizMi = useUyeSec(({ uye }) => uye.takiplerAyar === 'belirsiz');
  const yeniVarMi = useDurum(({ genelCevap }) => genelCevap.takiplerYeniVarMi);
  return !useIsTakiplerFocus() && (belirsizMi || yeniVarMi);
}
