/*
 * Shows the switch for photos in posts and stores each change. The state says hidden while the
 * switch says shown, so the value is inverted on its way in and out.
 */
import { useEffect, useState } from 'react';
import { InputSwitch } from '../../forms/InputSwitch';
import { useEkMetin } from '../../lang/useEkMetin';
import {
  fotografGizlemeOku,
  fotografGizlemeYaz,
  fotograflarGizliMi,
} from './photos/fotografGizleme';

/** The setting by which posts show their photos only when asked. */
export function AyarlarFotograflar() {
  const ek = useEkMetin();
  const [gizli, setGizli] = useState(fotograflarGizliMi);
  useEffect(() => {
    fotografGizlemeOku().then(setGizli);
  }, []);
  // Until the stored setting is read it may be unknown; no switch is drawn then, as it would have
  // to guess a position.
  if (gizli === undefined) return null;
  return (
    <InputSwitch
      baslik={ek('fotograflarAcik')}
      bilgi={ek('fotograflarAcikBilgi')}
      value={!gizli}
      onValueChange={(acik) => {
        setGizli(!acik);
        fotografGizlemeYaz(!acik);
      }}
    />
  );
}
