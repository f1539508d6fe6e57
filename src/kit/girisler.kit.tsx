/*
 * Lines up text fields, switches, check marks and a horizontal choice list in their various
 * states. The choice list is driven by state kept here; the other controls get fixed props or a
 * handler that does nothing.
 */
import { useState } from 'react';
import { Check } from '../forms/Check';
import { FiltreListeYatay } from '../forms/filter/FiltreListeYatay';
import { Input } from '../forms/Input';
import { InputArama } from '../forms/InputArama';
import { InputSwitch } from '../forms/InputSwitch';
import { InputSwitchV2 } from '../forms/InputSwitchV2';
import { Kap } from '../ui/Kap';

/**
 * Fills the change handlers of controls whose value is not kept here.
 */
const islev = () => {};

export const baslik = 'Fields and choices';

export default function Girisler() {
  const [secili, setSecili] = useState('Yeni');
  // The two-line initialValue stands in braces because a quoted JSX attribute would keep \n as two
  // characters instead of breaking the line.
  return (
    <>
      <Input baslik="Ad" placeholder="Adınız" maxUzunluk={20} bilgi="Herkes görür" />
      <Input baslik="Şifre" tipSifre required bilgi="Çok kısa" bilgiTuru="hata" />
      <Input baslik="İleti" cokluSatir initialValue={'Birinci satır\nİkinci satır'} />
      <InputSwitchV2 baslik="Bildirimler" bilgi="Yeni iletiler için" value />
      <InputSwitch baslik="Gece modu" bilgi="Telefonunuzunkini izler" onValueChange={islev} />
      <InputArama placeholder="Kitap ara" onChangeText={islev} />
      <InputSwitchV2 baslik="Kapalı" bilgi="Şimdi değiştirilemez" disabled />
      <Kap className="flex-row gap-2 items-center">
        <Check />
        <Check active />
        <Check disabled />
        <Check large active />
      </Kap>
      <Kap className="flex-row">
        <FiltreListeYatay
          liste={['Yeni', 'Popüler', 'Takip'].map((title) => ({
            title,
            active: title === secili,
            // The title is the identity: selecting 'Takip' makes title === secili false for
            // 'Yeni', so one option is active at a time.
            onPress: () => setSecili(title),
          }))}
        />
      </Kap>
    </>
  );
}
