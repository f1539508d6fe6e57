import { takiplerYeniVarMi } from '../../state/genelSlice';
import { store } from '../../state/store';
import { useDurum } from '../../state/useDurum';
import { useUyeSec } from '../../state/useUyeBilgileri';

const ayarla = (varMi: boolean) => void store.dispatch(takiplerYeniVarMi(varMi));
export const useSetTakiplerYeniVarMi = () => ayarla;

/** New items wait in the follows tab, or the member has yet to choose how it shows them. */
export function useTakiplerYeniVarMi() {
  const belirsizMi = useUyeSec(({ uye }) => uye.takiplerAyar === 'belirsiz');
  return useDurum(
    ({ genelCevap }) =>
      genelCevap.nativeMevcutSayfa !== 'takipler' && (belirsizMi || genelCevap.takiplerYeniVarMi),
  );
}
