/*
 * Shows the note boxes, the spinner and the full messages of a page one below the other, with
 * fixed texts.
 */
import { BilgiKutusu } from '../ui/page/BilgiKutusu';
import { BilgiKutusuV2 } from '../ui/page/BilgiKutusuV2';
import { MesajYaz } from '../ui/page/MesajYaz';
import { MesajYazGirisYap } from '../ui/page/MesajYazGirisYap';
import { Yukleniyor } from '../ui/page/Yukleniyor';

export const baslik = 'Notes and states of a page';

/**
 * Does nothing: the handlers are passed so that the views get them, and a press leaves the samples
 * as they are.
 */
const islev = () => {};

export default function Durumlar() {
  return (
    <>
      <BilgiKutusuV2 baslik="Biliyor muydunuz?" bilgi="Ayarlardan kapatılır" onKapat={islev}>
        Okuduğunuz kitapları raflara ayırabilirsiniz.
      </BilgiKutusuV2>
      <BilgiKutusuV2 small baslik="Taslak" onTamam={islev}>
        Yazdıklarınız bu telefonda saklanır.
      </BilgiKutusuV2>
      <BilgiKutusu baslik="E-posta onayı" bilgi="Adresinizi onaylayın." onTamam={islev} />
      <Yukleniyor />
      <MesajYaz bilgi="Bağlantınızı kontrol ediniz." butonOnPress={islev} />
      <MesajYazGirisYap />
    </>
  );
}
