import { useEffect, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { gidenIslem, gidenlerBitince } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { InputSwitchV2 } from '../../../forms/InputSwitchV2';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Isaret } from '../../../records/degerler';

type Sonuc = { isAyarAcik?: Isaret };

const KAYIT = 'hikayeYetiskinAyari';
const acikMi = ({ isAyarAcik }: Sonuc) => !!nu(isAyarAcik === true ? 1 : isAyarAcik);

/** Whether the member finds adult stories too. */
export function HikayeYetiskinAyarla() {
  const ek = useEkMetin();
  const istekGet = useIstekGet();
  const [acik, setAcik] = useState(false);
  const [mesgul, setMesgul] = useState(true);
  useEffect(() => {
    const oku = async () => {
      await gidenlerBitince(KAYIT);
      const { _sonuc } = await istekGet<Sonuc>('v2/hikayeler/yetiskinCek');
      if (_sonuc) setAcik(acikMi(_sonuc));
      setMesgul(false);
    };
    void oku();
  }, [istekGet]);

  const ayarla = async (yeni: boolean) => {
    setAcik(yeni);
    // A second press takes the place of the first one's request, whose reply is then "abort".
    const { _sonuc, hataTuru } = await istekGet<Sonuc>('v2/hikayeler/yetiskinAyarla', {
      isAcik: Number(yeni),
    });
    if (_sonuc) setAcik(acikMi(_sonuc));
    else if (hataTuru !== 'abort') setAcik(!yeni);
  };
  return (
    <InputSwitchV2
      baslik={ek('yetiskinIcerigi')}
      bilgi={ek('yetiskinIcerigiBilgi')}
      value={acik}
      disabled={mesgul}
      onValueChange={(yeni) => void gidenIslem(KAYIT, true, () => ayarla(yeni))}
    />
  );
}
