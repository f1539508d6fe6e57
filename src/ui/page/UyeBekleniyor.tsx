import { useState } from 'react';
import { useEkMetin } from '../../lang/useEkMetin';
import { useUyeBilgileriYenile, useUyeSec } from '../../state/useUyeBilgileri';
import { MesajYaz } from './MesajYaz';
import { Yukleniyor } from './Yukleniyor';

/** Stands for what is the member's own until the service has told who that is. */
export function UyeBekleniyor() {
  const ek = useEkMetin();
  const okunuyor = useUyeSec(({ isLoading }) => isLoading);
  const yenile = useUyeBilgileriYenile();
  const [deniyor, setDeniyor] = useState(false);
  const yenidenDene = async () => {
    setDeniyor(true);
    await yenile('UyeBekleniyor');
    setDeniyor(false);
  };
  if (okunuyor || deniyor) return <Yukleniyor />;
  return <MesajYaz baslik={ek('baglantidaHata')} butonOnPress={() => void yenidenDene()} />;
}
