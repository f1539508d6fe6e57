/*
 * Asks the service for the possible reasons first, then lets the librarian pick one, add a message
 * and take a book or an author out of publication. The reply to useIslemOncesi decides what is
 * drawn: a refusal, a loading sign or the form. The press sends the chosen values through
 * useYayinIslemi.
 */
import { useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import { doluOgeler } from '../../../base/doluOgeler';
import { Input } from '../../../forms/Input';
import { InputSwitch } from '../../../forms/InputSwitch';
import { InputSelectV2 } from '../../../forms/select/InputSelectV2';
import type { Secenek } from '../../../forms/select/secenek';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { IcerikBase } from '../IcerikBase';
import { useIslemOncesi } from '../useIslemOncesi';
import { IcerikSatiri, type YayinIcerigi } from './IcerikSatiri';
import { useYayinIslemi, yayinYolu } from './useYayinIslemi';

type Oncesi = ApiCevabi & { silinmeNedenleri?: Secenek[] | null };

/** Takes a book or an author out of publication, for a reason that everyone can read. */
export function IcerikYayindanKaldir(icerik: YayinIcerigi) {
  const { yazar } = icerik;
  // The same order of choice as in yayinYolu: with an author present, both the id and the path are
  // the author's.
  const id = (yazar ?? icerik.kitap)?.id;
  const { cevap, redMi } = useIslemOncesi<Oncesi>(yayinYolu(icerik), id);
  // For a book this step posts to "kutuphanecilik/kitaplar/yayindan-kaldir-tamam"; the question
  // above uses the same path without "-tamam".
  const { gonder, gonderiyor } = useYayinIslemi(icerik, 'tamam');
  const [silinmeId, setSilinmeId] = useState('0');
  const [mesaj, setMesaj] = useState('');
  const [kitaplariSil, setKitaplariSil] = useState(0);

  // The early returns stand below all the hooks, since React needs the same hooks in the same
  // order at each drawing.
  if (!id) return <MesajYaz baslik="İçerik seçilmedi." />;
  // Must come before the test for reasons: a refusal that brings none would otherwise show the
  // loading sign.
  if (redMi) return <MesajYaz baslik={cevap?.hataMesaji} />;
  const nedenler = doluOgeler(cevap?.silinmeNedenleri);
  if (!nedenler.length) return <Yukleniyor />;
  return (
    <CrossContentBase>
      <IcerikSatiri {...icerik} />
      <IcerikBase ustBosluk altBosluk>
        <InputSelectV2
          baseClassName="mb-4"
          baslik="Neden"
          values={nedenler}
          onChangeText={setSilinmeId}
        />
        <Input
          baslik="Açıklama"
          bilgi="Silinme nedeni herkese açık olarak görülebilir. Açıklamanız kütüphaneci ve moderatörler tarafından görülebilecektir"
          cokluSatir
          className="min-h-25"
          value={mesaj}
          onChangeText={setMesaj}
        />
      </IcerikBase>
      {yazar && (
        <InputSwitch
          baslik="Yazarın kitaplarını da sil"
          value={!!kitaplariSil}
          onValueChange={(acikMi) => setKitaplariSil(Number(acikMi))}
        />
      )}
      <IcerikBase row justifyContentEnd ustBosluk altBosluk>
        <Buton
          loading={gonderiyor}
          onPress={() => void gonder({ id, silinmeId, mesaj, kitaplariSil })}
        >
          YAYINDAN KALDIR
        </Buton>
      </IcerikBase>
    </CrossContentBase>
  );
}
