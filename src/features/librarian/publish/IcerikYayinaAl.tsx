import { MesajYaz } from '../../../ui/page/MesajYaz';
import { YayinFormu } from './YayinFormu';
import type { YayinKaydi } from './yayinKaydi';

/** Puts a book or an author back. */
export const IcerikYayinaAl = (yayin: YayinKaydi) =>
  yayin.kayit?.id ? (
    <YayinFormu
      yayin={yayin}
      adim="yayindan-kaldir-iptal"
      aciklamaBilgisi="Açıklamanız kütüphaneci ve moderatörler tarafından görülebilecektir"
      kitaplariBaslik="Yazarın kitaplarını da yayına al"
      kitaplariAlani="kitaplariSilGeriAl"
      butonYazisi="YAYINA AL"
    />
  ) : (
    <MesajYaz baslik="İçerik seçilmedi." />
  );
