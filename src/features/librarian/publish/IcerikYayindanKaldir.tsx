/*
 * Loads the reasons for a deletion, then shows the shared publishing form with a select for the
 * reason inside it. Each thing that can be lacking has its own early return before the form: no
 * record, a refusal, no answer yet, no usable reasons. The chosen reason is handed to the form as
 * an extra field and so joins what is sent.
 */
import { useState } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { InputSelectV2 } from '../../../forms/select/InputSelectV2';
import type { Secenek } from '../../../forms/select/secenek';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { useIslemOncesi } from '../useIslemOncesi';
import { YayinFormu } from './YayinFormu';
import type { YayinKaydi } from './yayinKaydi';

type Cevap = ApiCevabi & { silinmeNedenleri?: Secenek[] | null };

/** Takes a book or an author out of publication, for a reason that everybody can read. */
export function IcerikYayindanKaldir(yayin: YayinKaydi) {
  const { turu, kayit } = yayin;
  const { cevap, redMi } = useIslemOncesi<Cevap>(
    `kutuphanecilik/${turu}/yayindan-kaldir`,
    kayit?.id,
  );
  const [silinmeId, setSilinmeId] = useState<Sayi>(0);
  // Cannot move above the hooks, since React needs the same hooks in each render. That is why they
  // are given `kayit?.id` and run even without a record.
  if (!kayit?.id) return <MesajYaz baslik="İçerik seçilmedi." />;
  // Tested before the loader, so a refusal ends in a message and not in endless waiting, even when
  // there is no `cevap`.
  if (redMi) return <MesajYaz baslik={cevap?.hataMesaji} />;
  if (!cevap) return <Yukleniyor className="pv-25" />;
  const nedenler = doluOgeler(cevap.silinmeNedenleri);
  if (!nedenler.length) return <MesajYaz />;
  return (
    <YayinFormu
      yayin={yayin}
      adim="yayindan-kaldir-tamam"
      aciklamaBilgisi="Silinme nedeni herkese açık olarak görülebilir. Açıklamanız kütüphaneci ve moderatörler tarafından görülebilecektir"
      kitaplariBaslik="Yazarın kitaplarını da sil"
      kitaplariAlani="kitaplariSil"
      butonYazisi="YAYINDAN KALDIR"
      ekAlanlar={{ silinmeId }}
    >
      <InputSelectV2 baslik="Neden" values={nedenler} onChangeText={setSilinmeId} />
    </YayinFormu>
  );
}
