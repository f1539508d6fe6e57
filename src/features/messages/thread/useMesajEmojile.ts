import { useRef, useState } from 'react';
import type { Mesaj } from '../../../api/kayit/konusma';
import { useIstekPost } from '../../../api/useIstekPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { titret } from '../../../ui/titret';
import { useMesajlarSocket } from '../core/mesajlarSoketi';
import { useSetMesajDegisim } from '../core/useMesajDegisim';

export const KALP = '❤️';

/** Reacts to a message; nothing shows before the service has answered. */
export function useMesajEmojile(mesaj: Mesaj) {
  const istekPost = useIstekPost();
  const soket = useMesajlarSocket();
  const mesajDegisti = useSetMesajDegisim();
  const mesgulMu = useRef(false);
  const [loading, setLoading] = useState(false);

  const emojile = useNonReactiveCallback(async (emoji: string, isCift: '0' | '1') => {
    const { id, konusmaid } = mesaj;
    if (mesgulMu.current) return;
    mesgulMu.current = true;
    setLoading(true);
    titret('dokunma');
    const { _sonuc } = await istekPost<{ mesaj?: Mesaj }>('v2/mesajlar/emojile', {
      mesajId: id,
      emoji,
      isCift,
    });
    if (_sonuc?.mesaj) {
      mesajDegisti(_sonuc.mesaj);
      soket.current.guncelledim(konusmaid, id);
    }
    mesgulMu.current = false;
    setLoading(false);
  });
  return { emojile, loading };
}
