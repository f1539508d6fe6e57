/*
 * Closing sheets travels through the store: one hook writes a code there, and the other, used by
 * whatever can be closed, watches that code and calls its own callback when it changes.
 */
import { useEffect, useRef } from 'react';
import { kodOlustur } from '../../base/kodOlustur';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { modalKapatKodu } from '../../state/genelSlice';
import { useDispac } from '../../state/useDispac';
import { useDurum } from '../../state/useDurum';

/** Closes every open sheet of the app. */
export function useModalKapatHepsi() {
  const { dispatch } = useDispac();
  return useNonReactiveCallback(() => {
    dispatch(modalKapatKodu(kodOlustur(4)));
  });
}

export function useOnModalKapatKoduDegisti(kapat: (neden?: string) => void) {
  const kod = useDurum((durum) => durum.genelCevap.modalKapatKodu);
  // The code found at mount counts as already seen, so a sheet mounted after a close does not shut
  // at once.
  const sonKod = useRef(kod);
  const sonKapat = useNonReactiveCallback(kapat);
  useEffect(() => {
    if (!kod || kod === sonKod.current) return;
    sonKod.current = kod;
    sonKapat('modalKapatKoduDegist2i');
  }, [kod, sonKapat]);
}
