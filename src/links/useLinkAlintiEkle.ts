/*
 * Gives a handler that opens AlintiEkle, one of the fixed modal names, with whatever the quote
 * already has.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useLinkNavNav } from './useLinkNavNav';

type AlintiIstegi = {
  kitapId?: string | number;
  id?: string | number;
  taslakId?: string | number;
  konuId?: string | number;
  baslik?: string;
};

/** Opens the quote composer. */
export function useLinkAlintiEkle() {
  const ac = useLinkNavNav(true);
  return useNonReactiveCallback(({ kitapId, id, taslakId, konuId, baslik }: AlintiIstegi) => {
    // The five fields are present in any case: missing, null or zero ids become empty strings.
    const props = {
      kitapId: kitapId || '',
      id: id || '',
      taslakId: taslakId || '',
      konuId: konuId || '',
      baslik: baslik || '',
    };
    ac({ href: 'AlintiEkle', props });
  });
}
