import { useRef, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { sayisi } from '../../../base/sayisi';
import { useCeviri } from '../../../lang/useCeviri';
import type { Isaret, Sayi } from '../../../records/degerler';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
import { useMesajHata } from '../../../state/message/useMesaj';

type Sonuc = { yeniBegeniSayisi?: Sayi; yeniBegenDurum?: Isaret };

const acikMi = (isaret?: Isaret) => !!sayisi(isaret === true ? 1 : isaret);

/** The member's like of a comment: it shows at once, and the service has the last word. */
export function useBolumYorumBegen({ id, isBegenildi, sayiBegeni }: HikayeBolumYorum) {
  const istekGet = useIstekGet();
  const mesajHata = useMesajHata();
  const { girisYapmanizGerek } = useCeviri('ortak');
  const [durum, setDurum] = useState({ begenildi: acikMi(isBegenildi), sayi: sayisi(sayiBegeni) });
  const [gidiyor, setGidiyor] = useState(false);
  const gidiyorMu = useRef(false);

  const begen = async () => {
    if (gidiyorMu.current) return;
    gidiyorMu.current = true;
    setGidiyor(true);
    const { begenildi, sayi } = durum;
    setDurum({ begenildi: !begenildi, sayi: begenildi ? Math.max(sayi - 1, 0) : sayi + 1 });
    const cevap = await istekGet<Sonuc>('v2/hikayeler/yorumlar/begen', { id });
    const { bilgi, hataTuru, hataMesaji, _sonuc } = cevap;
    if (hataTuru === 'oturum' && !hataMesaji) mesajHata(girisYapmanizGerek);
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
