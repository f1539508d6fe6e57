/*
 * Shows the fixed banner, except on pages whose name contains one of the listed parts or after a
 * failed load. ReklamKutusu writes its result straight into gorunur.
 */
import { useState } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useSayfa } from '../../links/page/useSayfa';
import { Kap } from '../../ui/Kap';
import { ReklamKutusu } from './ReklamKutusu';
import { reklamBirimi } from './reklamBirimi';
import { useIlkReklamIstegi } from './useIlkReklamIstegi';
import type { SabitReklam } from './useReklamConfig';

// Parts of page names: forms and settings need their room.
const reklamsizlar = ['Kaydol', 'GirisYap', 'IncelemeYaz', 'AramaKutusu', 'Istek', 'Ayarlar'];

/** The banner over the tab bar. */
export function AltSabitBanner({ veri }: { veri: SabitReklam }) {
  const sayfa = useSayfa();
  // Starts true because the banner has to be mounted to load at all. A failure unmounts it, and it
  // is tried again only when this component mounts anew.
  const [gorunur, setGorunur] = useState(true);
  useIlkReklamIstegi(gorunur);
  // The match is by part and by case: "Ayarlar" also covers a longer name that ends in it.
  if (!gorunur || reklamsizlar.some((ad) => sayfa.includes(ad))) return null;
  return (
    <Kap className="w-full items-center">
      <ReklamKutusu
        birim={reklamBirimi(veri.id, derlemeBilgileri.beta)}
        boyut={veri.kucuk ? 'BANNER' : 'LARGE_BANNER'}
        setYuklendi={setGorunur}
      />
    </Kap>
  );
}
