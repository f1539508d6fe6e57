/*
 * Sends a close signal through the store: one hook dispatches a new code, and each component using
 * the other calls its own kapat when it sees the code change.
 */
import { useEffect, useRef } from 'react';
import { modalKapatKodu } from '../app/genelSlice';
import { useDispac } from '../app/useDispac';
import { useDurum } from '../app/useDurum';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { kodOlustur } from './kodOlustur';

/** Closes every open sheet of the app. */
export function useModalKapatHepsi() {
  const { dispatch } = useDispac();
  return useNonReactiveCallback(() => {
    dispatch(modalKapatKodu(kodOlustur(4)));
  });
}

export function useOnModalKapatKoduDegisti(kapat: (neden?: string) => void) {
  const kod = useDurum((durum) => durum.genelCevap.modalKapatKodu);
  // Starting from the present code keeps a component that mounts after an earlier close from
  // closing at once.
  const sonKod = useRef(kod);
  const sonKapat = useNonReactiveCallback(kapat);
  useEffect(() => {
    if (!kod || kod === sonKod.current) return;
    sonKod.current = kod;
    sonKapat('modalKapatKoduDegist2i');
  }, [kod, sonKapat]);
}
