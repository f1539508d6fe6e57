/*
 * Draws the form that adds or corrects an author, with the request it answers above it if there is
 * one. The columns come from useYazarSutunlari and pass through the draft, which also does the
 * sending. A saved author is published to the app before useKayitBitti leads on to the request or
 * to the author's page.
 */
import { useState } from 'react';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { nu } from '../../../base/nu';
import { CevapsizNotu } from '../../../forms/CevapsizNotu';
import { FormV2 } from '../../../forms/columns/FormV2';
import type { SubmitSonucu } from '../../../forms/columns/formV2Props';
import { TaslakBilgisi } from '../../../forms/columns/TaslakBilgisi';
import { useFormTaslagi } from '../../../forms/columns/useFormTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import { useLinkYazar } from '../../../links/useLinkYazar';
import type { Sayi } from '../../../records/degerler';
import type { KutuphaneciIstegi } from '../../../records/kutuphaneciIstegi';
import type { Yazar } from '../../../records/yazar';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { BilgiKutusu } from '../../../ui/page/BilgiKutusu';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenuBase } from '../../../ui/page/UstMenuBase';
import { KutuphanecilikUstMenu } from '../list/KutuphanecilikUstMenu';
import { IlgiliIstek } from './IlgiliIstek';
import { useFormOncesi } from './useFormOncesi';
import { useKayitBitti } from './useKayitBitti';
import { useYazarSutunlari } from './useYazarSutunlari';

/** Librarians add or correct an author, or whoever else takes part in books. */
export function YazarEkleForm(props: { id?: Sayi; istekId?: Sayi }) {
  const m = useCeviri('kutuphanecilik');
  const param = useGetNavParamWithProps(props);
  // An empty string stands for "no id", which makes this a form that adds: the title, the
  // addresses and the draft's flag all test it.
  const id = param<Sayi>('id', '');
  const istekId = param<Sayi>('istekId', '');

  // Only a request has to be fetched beforehand. Without one the path is undefined, and
  // useFormOncesi is ready at once, without its drawing delay. If the fetch fails, the form opens
  // without the request.
  const { hazirMi, cevap } = useFormOncesi<{ istek: KutuphaneciIstegi }>(
    nu(istekId) ? 'kutuphanecilik/istek' : undefined,
    { id: istekId },
  );
  // Adding an author for request 7 gives the key "yazarFormu--7", apart from the draft of a form
  // opened without a request.
  const taslak = useFormTaslagi(`yazarFormu-${id}-${istekId}`, !id);
  const sutunlar = useYazarSutunlari({ id, istekId });
  const yazarLinki = useLinkYazar();
  const yayinla = useSetDataDegisim();
  const bitti = useKayitBitti(!!id, 'yazareklefor2m');
  // The same object at each drawing; it keeps the id of the first one.
  const [bilgiData] = useState({ id });
  const kaydedildi = ({ sonuclar }: SubmitSonucu) => {
    const gelen = sonuclar as { istekId?: Sayi; yazar?: Yazar | null };
    if (gelen.yazar) yayinla('yazar', gelen.yazar);
    // The link matters only when the reply names no request. If the author is missing too, no page
    // is opened.
    bitti(gelen.istekId, gelen.yazar ? yazarLinki({ yazar: gelen.yazar }) : undefined);
  };

  if (!hazirMi) return <SayfaYukleniyor />;
  // The request is there by now and only the draft is awaited, so the plain background is shown
  // instead of the loading page.
  if (!taslak.hazirMi) return <Kap className="flex-1 bg-ana" />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenuBase>
        <KutuphanecilikUstMenu baslik={id ? m.yazarDuzenle : m.yazarEkle} />
      </UstMenuBase>
      <CrossContentBase>
        <BilgiKutusu ustBosluk bilgi={m.yazarEkleBilgi} />
        <IlgiliIstek istek={cevap.istek} />
        {taslak.geriGeldiMi && <TaslakBilgisi onTemizle={taslak.temizle} />}
        <Kap className="pt-4 pb-20">
          <FormV2
            key={taslak.surum}
            noKapsayici
            submitUrl={`kutuphanecilik/yazarlar/${id ? 'duzenle' : 'ekle'}`}
            bilgiUrl={id ? 'kutuphanecilik/yazarlar/bilgi' : undefined}
            bilgiData={bilgiData}
            sutunlar={() => taslak.sutunlariIzle(sutunlar)}
            onBilgiCekildi={taslak.onBilgiCekildi}
            gonder={taslak.gonder}
            onSubmitBasarili={kaydedildi}
          />
          {taslak.cevapsizMi && <CevapsizNotu metin="kayitCevapsiz" />}
        </Kap>
      </CrossContentBase>
    </Kap>
  );
}
