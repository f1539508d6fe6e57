import { useRef, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { sayisi } from '../../../base/sayisi';
import type { Isaret, Sayi } from '../../../records/degerler';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';

type Sonuc = { yeniBegeniSayisi?: Sayi; yeniBegenDurum?: Isaret };

const acikMi = (isaret?: Isaret) => !!sayisi(isaret === true ? 1 : isaret);

/** The member's like of a comment: it shows at once, and the service has the last word. */
export function useBolumYorumBegen({ id, isBegenildi, sayiBegeni }: HikayeBolumYorum) {
  const istekGet = useIstekGet();
  const [durum, setDurum] = useState({ begenildi: acikMi(isBegenildi), sayi: sayisi(sayiBegeni) });
  const [gidiyor, setGidiyor] = useState(false);
  const gidiyorMu = useRef(false);

  const begen = async () => {
    if (gidiyorMu.current) return;
    gidiyorMu.current = true;
    setGidiyor(true);
    const { begenildi, sayi } = durum;
    setDurum({ begenildi: !begenildi, sayi: begenildi ? Math.max(sayi - 1, 0) : sayi + 1 });
    const { bilgi, _sonuc } = await istekGet<Sonuc>('v2/hikayeler/yorumlar/begen', { id });
    setDurum(
      bilgi
        ? { begenildi: acikMi(_sonuc?.yeniBegenDurum), sayi: sayisi(_sonuc?.yeniBegeniSayisi) }
        : durum,
    );
    gidiyorMu.current = false;
    setGidiyor(false);
  };
  return { ...durum, gidiyor, begen };
}
