import { useState } from 'react';
import { useEkMetin } from '../../lang/useEkMetin';
import { useUyeBilgileriYenile, useUyeSec } from '../../state/useUyeBilgileri';
import { MesajYaz } from './MesajYaz';
import { Yukleniyor } from './Yukleniyor';

/** Stands for what is the member's own until it is there. Before that the service must have told who the member is. */
export function UyeBekleniyor() {
  const ek = useEkMetin();
  const gelmediMi = useUyeSec(
    ({ uye, ziyaretciMi, isLoading }) => !uye.id && !ziyaretciMi && !isLoading,
  );
  const yenile = useUyeBilgileriYenile();
  const [deniyor, setDeniyor] = useState(false);
  const yenidenDene = async () => {
    setDeniyor(true);
    await yenile('UyeBekleniyor');
    setDeniyor(false);
  };
  if (!gelmediMi || deniyor) return <Yukleniyor />;
  return <MesajYaz baslik={ek('baglantidaHata')} butonOnPress={() => void yenidenDene()} />;
}
