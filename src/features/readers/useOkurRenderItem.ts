/*
 * Draws a list row with the view that okurSatirlari holds for its turu, handing it the reader as
 * well, and leaves other kinds to the shared renderer. The callback changes only with the reader
 * or that renderer.
 */
import { useCallback } from 'react';
import type { RenderItemBilgisi } from '../../lists/listeTurleri';
import { useIcerikProfilRenderItem } from '../posts/useIcerikProfilRenderItem';
import { okurSatirlari } from './profile/okurSatirlari';
import type { ProfilOkuru } from './profile/profilOkuru';

/** Draws the rows of a reader's profile and library. */
export function useOkurRenderItem({ okur }: { okur: ProfilOkuru }) {
  const icerikRenderItem = useIcerikProfilRenderItem();
  return useCallback(
    (bilgi: RenderItemBilgisi) => {
      const ciz = Object.hasOwn(okurSatirlari, bilgi.turu) ? okurSatirlari[bilgi.turu] : undefined;
      return ciz ? ciz({ ...bilgi, okur }) : icerikRenderItem(bilgi);
    },
    [okur, icerikRenderItem],
  );
}
