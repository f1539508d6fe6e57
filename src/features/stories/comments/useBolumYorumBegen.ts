/*
 * Toggles the member's like on a chapter comment and keeps the comment's record in step.
 * useDurumCevir drives the switch; its gonder first writes the expected state through degistir,
 * then asks the service and overwrites that state with the answer. If the answer has no bilgi,
 * geriAl takes the early change back.
 */
import { useIstekGet } from '../../../api/useIstekGet';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { nu } from '../../../base/nu';
import { sayisi } from '../../../base/sayisi';
import { useCeviri } from '../../../lang/useCeviri';
import type { Isaret, Sayi } from '../../../records/degerler';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useDurumCevir } from '../../../ui/button/useDurumCevir';

type Sonuc = { yeniBegeniSayisi?: Sayi; yeniBegenDurum?: Isaret };

/** The member's like of a comment: it shows at once, and the service has the last word. */
export function useBolumYorumBegen(yorum: HikayeBolumYorum) {
  const istekGet = useIstekGet();
  const mesajHata = useMesajHata();
  const { girisYapmanizGerek } = useCeviri('ortak');
  const { guncel, degistir } = useKayitDegistir('hikayeBolumYorum', yorum);
  const { durum, loading, cevir } = useDurumCevir({
    anahtar: `bolumYorumBegen ${yorum.id}`,
    durum: !!nu(yorum.isBegenildi),
    titresim: 'dokunma',
    onBekle: () => {},
    gonder: async (yeni) => {
      // The count is read from guncel() at the moment of sending, not from the yorum of an earlier
      // render. With 4 likes a new like gives 5 and a withdrawn one 3; from 0 a withdrawal gives
      // -1, which Math.max below turns into 0.
      const sayi = sayisi(guncel().sayiBegeni) + (yeni ? 1 : -1);
      const geriAl = degistir({ isBegenildi: yeni, sayiBegeni: Math.max(sayi, 0) });
      const cevap = await istekGet<Sonuc>('v2/hikayeler/yorumlar/begen', { id: yorum.id });
      const { bilgi, hataTuru, hataMesaji, _sonuc } = cevap;
      if (hataTuru === 'oturum' && !hataMesaji) mesajHata(girisYapmanizGerek);
      if (!bilgi) {
        geriAl();
        return { hata: 1 };
      }
      const isBegenildi = !!nu(_sonuc?.yeniBegenDurum);
      degistir({ isBegenildi, sayiBegeni: sayisi(_sonuc?.yeniBegeniSayisi) });
      // An answer that differs from the wanted state counts as hata, though the record already
      // holds what the service said.
      return { hata: isBegenildi !== yeni };
    },
  });
  return {
    begenildi: !!durum,
    sayi: sayisi(yorum.sayiBegeni),
    gidiyor: loading,
    begen: () => void cevir(),
  };
}
