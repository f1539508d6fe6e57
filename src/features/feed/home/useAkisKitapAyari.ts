import { useRef } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { sayisi } from '../../../base/sayisi';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useUyeBilgileriYenile, useUyeSec } from '../../../state/useUyeBilgileri';

/** How much of the feed is about books: a setting of the member's account. */
export function useAkisKitapAyari() {
  const ayar = useUyeSec(({ uye }) => sayisi(uye.akisKitapAyari));
  const istekGet = useIstekGet();
  const uyeYenile = useUyeBilgileriYenile();
  const mesgul = useRef(false);
  const sec = useNonReactiveCallback(async (yeni: number) => {
    if (mesgul.current || yeni === ayar) return;
    mesgul.current = true;
    const { hata } = await istekGet('v2/uyeler/ayarlar/akisKitapAyarla', { ayar: yeni });
    const okuma = uyeYenile('akis-kitap-ayari');
    // Without a connection it is tried again and again: the reader need not wait for it.
    if (!hata) await okuma;
    mesgul.current = false;
  });
  return { ayar, sec };
}
