import { useEffect, useState } from 'react';
import { useIstekGet } from '../api/useIstekGet';
import { degeriKaydet, useKaydedilen } from '../base/kaydedilen';
import { nu } from '../base/nu';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Sayi } from '../records/degerler';

type Ayar = {
  /** Where the service tells the setting, and in which field of its reply. */
  okuma: [url: string, alan: string];
  /** Where the service takes it, and in which field. */
  kayit: [url: string, alan: string];
  /** The record that it belongs to, if not to the member. */
  id?: Sayi;
  onKaydedildi?: () => void;
};

/** What an `InputSwitchV2` needs for a setting that is not known before the service is asked (`okunduMu`). */
export function useAyarAnahtari({ okuma, kayit, id, onKaydedildi }: Ayar) {
  const istekGet = useIstekGet();
  const [okunan, setOkunan] = useState<{ acikMi?: boolean; soruldu?: number }>({});
  const oku = useNonReactiveCallback(async () => {
    const soruldu = Date.now();
    const { _sonuc } = await istekGet(okuma[0], { id });
    setOkunan({ acikMi: _sonuc && !!nu(_sonuc[okuma[1]]), soruldu });
  });
  useEffect(() => void oku(), [oku]);
  const anahtar = `${kayit[0]} ${id}`;
  const { deger, gidiyorMu } = useKaydedilen(anahtar, okunan.acikMi, okunan.soruldu);

  const ayarla = async (yeni: boolean) => {
    const { hata, _sonuc } = await istekGet(kayit[0], { id, [kayit[1]]: Number(yeni) });
    if (!hata) onKaydedildi?.();
    // The service has the last word.
    const simdi = _sonuc?.[okuma[1]];
    return { hata: hata || (simdi !== undefined && !!nu(simdi) !== yeni) };
  };
  return {
    okunduMu: !!okunan.soruldu,
    value: deger,
    // Pressed before it is known, it would show what the member has not chosen.
    disabled: deger === undefined || gidiyorMu,
    onValueChange: (yeni: boolean) => void degeriKaydet(anahtar, yeni, () => ayarla(yeni)),
  };
}
