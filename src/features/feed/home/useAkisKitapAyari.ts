import { useIstekGet } from '../../../api/useIstekGet';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { sayisi } from '../../../base/sayisi';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useUyeBilgileriYenile, useUyeSec } from '../../../state/useUyeBilgileri';

const ANAHTAR = 'akisKitapAyari';

/** How much of the feed is about books: a setting of the member's account. */
export function useAkisKitapAyari() {
  const kayittaki = useUyeSec(({ uye }) => sayisi(uye.akisKitapAyari));
  const giden = useGiden<number>(ANAHTAR);
  const istekGet = useIstekGet();
  const uyeYenile = useUyeBilgileriYenile();
  const sec = useNonReactiveCallback((yeni: number) => {
    if (gidenVarMi(ANAHTAR) || yeni === kayittaki) return;
    void gidenIslem(ANAHTAR, yeni, async () => {
      const { hata } = await istekGet('v2/uyeler/ayarlar/akisKitapAyarla', { ayar: yeni });
      const okuma = uyeYenile('akis-kitap-ayari');
      // Without a connection it is tried again and again: the reader need not wait for it.
      if (!hata) await okuma;
    });
  });
  return { ayar: giden ?? kayittaki, gidiyorMu: giden !== undefined, sec };
}
