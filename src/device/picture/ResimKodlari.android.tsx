/*
 * Scans one picture for codes through expo-camera and draws nothing, handing onKodlar each code as
 * type and text.
 */
import { scanFromURLAsync } from 'expo-camera';
import { useEffect } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { barkodTurleri, type ResimKodlariTuru } from './barkodTuru';

export const ResimKodlari: ResimKodlariTuru = ({ adres, onKodlar }) => {
  const bitti = useNonReactiveCallback(onKodlar);
  useEffect(() => {
    // A failed scan gives an empty list, so the caller gets an answer either way.
    scanFromURLAsync(adres, barkodTurleri).then(
      (kodlar) => bitti(kodlar.map(({ type, data }) => ({ type, text: data }))),
      () => bitti([]),
    );
  }, [adres, bitti]);
  return null;
};
