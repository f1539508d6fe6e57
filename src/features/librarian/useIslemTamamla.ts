import { useRef, useState } from 'react';
import { useApiPost } from '../../api/useApiPost';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { LinkNesnesi } from '../../links/LinkNesnesi';
import { useEkraniBitir } from '../../links/page/useEkraniBitir';
import { useMesajHata } from '../../state/message/useMesaj';

/**
 * Sends an action's form. When the service has done it, the form and the page that it was opened from give way to a fresh
 * page of the item; without `tamam` the form stays as it was filled in. `gonder` tells whether it is done.
 */
export function useIslemTamamla(url: string, sonuc: () => LinkNesnesi) {
  const apiPost = useApiPost();
  const mesajHata = useMesajHata();
  const ekraniBitir = useEkraniBitir();
  const [gonderiyor, setGonderiyor] = useState(false);
  const mesgulMu = useRef(false);
  const gonder = useNonReactiveCallback(async (veri: object): Promise<boolean> => {
    if (mesgulMu.current) {
      mesajHata('Lütfen bekleyiniz');
      return false;
    }
    mesgulMu.current = true;
    setGonderiyor(true);
    const { tamam } = await apiPost(url, veri);
    mesgulMu.current = false;
    setGonderiyor(false);
    if (tamam) ekraniBitir({ kapanan: 2, ac: () => sonuc().onPress() });
    return !!tamam;
  });
  return { gonder, gonderiyor };
}
