import type { View } from 'react-native';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { goruntu } from '../../../device/picture/goruntu';
import { kameraGaleriIzinKontrol } from '../../../forms/barcode/kameraGaleriIzinKontrol';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useMesajHata } from '../../../state/message/useMesaj';

/** Pixels, on any screen. */
const EN = 900;

/** Turns a view of w × h points into a JPEG file; gives nothing when that fails, false when it is not allowed. */
export function useCaptureRef() {
  const ek = useEkMetin();
  const mesajHata = useMesajHata();
  return useNonReactiveCallback(async (gorunum: View, w: number, h: number) => {
    if (!(await kameraGaleriIzinKontrol(ek))) {
      mesajHata(ek('goruntuIzniYok'));
      return false;
    }
    const olcu = { width: EN, height: Math.round((h * EN) / w) };
    return goruntu.cek(gorunum, olcu).catch(() => undefined);
  });
}
