import { keyler } from '../base/config/keyler';
import { useUyeId } from '../state/useUyeBilgileri';
import { useSetDataDegisim } from './useSetDataDegisim';

/** The member's own profile, wherever it is open, reads its list again. */
export function useProfilimiYenile() {
  const yayinla = useSetDataDegisim();
  const uyeId = useUyeId();
  return () => yayinla('okur', { id: uyeId, [keyler.okurIcerikYenileKey]: Date.now() });
}
