/*
 * Sends the librarian's message and the item's id to put a book or an author back into
 * publication. IcerikSatiri shows the item, local state holds the message and the switch, and the
 * button hands them to the sender from useYayinIslemi. Without an id, a notice takes the form's
 * place.
 */
import { useState } from 'react';
import { Input } from '../../../forms/Input';
import { InputSwitch } from '../../../forms/InputSwitch';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { IcerikBase } from '../IcerikBase';
import { IcerikSatiri, type YayinIcerigi } from './IcerikSatiri';
import { useYayinIslemi } from './useYayinIslemi';

/** Puts a book or an author back into publication. */
export function IcerikYayinaAl(icerik: YayinIcerigi) {
  const { yazar } = icerik;
  // The author wins if both are given, as in yayinYolu, so the id and the service path speak of
  // the same item.
  const id = (yazar ?? icerik.kitap)?.id;
  const { gonder, gonderiyor } = useYayinIslemi(icerik, 'iptal');
  const [mesaj, setMesaj] = useState('');
  // Held as 0 or 1, the form in which it is sent. The switch is drawn for an author only, so a
  // book sends 0.
  const [kitaplariSilGeriAl, setKitaplariSilGeriAl] = useState(0);

  if (!id) return <MesajYaz baslik="İçerik seçilmedi." />;
  return (
    <CrossContentBase>
      <IcerikSatiri {...icerik} />
      <IcerikBase ustBosluk altBosluk>
        <Input
          baslik="Açıklama"
          bilgi="Açıklamanız kütüphaneci ve moderatörler tarafından görülebilecektir"
          cokluSatir
          className="min-h-25"
          value={mesaj}
          onChangeText={setMesaj}
        />
      </IcerikBase>
      {yazar && (
        <InputSwitch
          baslik="Yazarın kitaplarını da yayına al"
          value={!!kitaplariSilGeriAl}
          onValueChange={(acikMi) => setKitaplariSilGeriAl(Number(acikMi))}
        />
      )}
      <IcerikBase row justifyContentEnd ustBosluk altBosluk>
        <Buton loading={gonderiyor} onPress={() => void gonder({ id, mesaj, kitaplariSilGeriAl })}>
          YAYINA AL
        </Buton>
      </IcerikBase>
    </CrossContentBase>
  );
}
