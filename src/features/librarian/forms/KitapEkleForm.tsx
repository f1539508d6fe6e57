/*
 * Loads the defaults, the roles and any related edition or request, then draws the book form
 * around them. The values of the reply go to useKitapSutunlari, which builds the columns, while
 * the draft from useFormTaslagi wraps those columns and the sending. After a successful save, the
 * book is published to the rest of the app and useKayitBitti decides where to go. Whether there is
 * an id settles adding or correcting throughout.
 */
import { useState } from 'react';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { genDebugFunc } from '../../../base/log/genDebugFunc';
import { CevapsizNotu } from '../../../forms/CevapsizNotu';
import { FormV2 } from '../../../forms/columns/FormV2';
import type { SubmitSonucu } from '../../../forms/columns/formV2Props';
import { TaslakBilgisi } from '../../../forms/columns/TaslakBilgisi';
import { useFormTaslagi } from '../../../forms/columns/useFormTaslagi';
import type { AramaIcerigi } from '../../../forms/search/AramaItem';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import { useLinkKitap } from '../../../links/useLinkKitap';
import type { Sayi } from '../../../records/degerler';
import type { Kitap } from '../../../records/kitap';
import type { KutuphaneciIstegi } from '../../../records/kutuphaneciIstegi';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenuBase } from '../../../ui/page/UstMenuBase';
import { KitapList } from '../../books/KitapList';
import { Baslik } from '../Baslik';
import { KutuphanecilikUstMenu } from '../list/KutuphanecilikUstMenu';
import { IlgiliIstek } from './IlgiliIstek';
import { YAZAR_SUTUNU } from './kitapRolleri';
import { useFormOncesi } from './useFormOncesi';
import { useKayitBitti } from './useKayitBitti';
import {
  type KitapFormuOncesi,
  type KitapFormuParametreleri,
  useKitapSutunlari,
} from './useKitapSutunlari';

const gunlukYaz = genDebugFunc('KitapEkleForm', true);
/**
 * Gives 0 for a missing or empty list, so the form's default is always a value and not undefined.
 */
const ilkId = (liste?: AramaIcerigi[] | null): Sayi => liste?.[0]?.id ?? 0;

/**
 * One reply serves both the columns and the records shown above the form.
 */
type Oncesi = KitapFormuOncesi & { ustBaski?: Kitap | null; istek?: KutuphaneciIstegi | null };

/** Librarians add a book or an edition, or correct one. */
export function KitapEkleForm(props: Partial<KitapFormuParametreleri>) {
  const m = useCeviri('kutuphanecilik');
  const param = useGetNavParamWithProps(props);
  const id = param<Sayi>('id', '');
  const ustBaskiId = param<Sayi>('ustBaskiId', '');
  const yazarId = param<Sayi>('yazarId', 0);
  const istekId = param<Sayi>('istekId', '');

  const { hazirMi, cevap, hataliMi, yenidenDene } = useFormOncesi<Oncesi>(
    'kutuphanecilik/kitaplar/formOncesi',
    { ustBaskiId, istekId, yazarId },
  );
  // All four parameters are in the key, so forms opened for different purposes do not share a
  // draft: a new edition of book 5 gives "kitapFormu--5-0-". The flag is true only when adding.
  const taslak = useFormTaslagi(`kitapFormu-${id}-${ustBaskiId}-${yazarId}-${istekId}`, !id);
  const sutunlar = useKitapSutunlari({ id, ustBaskiId, yazarId, istekId }, cevap);
  const kitapLinki = useLinkKitap();
  const yayinla = useSetDataDegisim();
  const bitti = useKayitBitti(!!id, 'kitapeklefor2m');
  // Kept in state so that the form gets the same object at each drawing; an id that changed later
  // would not reach it.
  const [bilgiData] = useState({ id });

  // While loading and after a failure the reply is an empty object, so each of these may be
  // undefined.
  const { ustBaski, istek, varsayilanDil, varsayilanUlke, varsayilanYazar } = cevap;
  const kaydedildi = ({ sonuclar }: SubmitSonucu) => {
    gunlukYaz('onSubmitBasarili', sonuclar);
    const gelen = sonuclar as { istekId?: Sayi; kitap?: Kitap | null };
    const { kitap } = gelen;
    // The page below shows it too, when the form was left before the answer.
    if (kitap) yayinla('kitap', kitap);
    // A request id in the reply takes precedence over the book's link. With neither, useKayitBitti
    // resets the cache and opens nothing.
    bitti(
      gelen.istekId,
      kitap ? kitapLinki({ seo_adi: kitap.seo_adi, id: kitap.id, kitap }) : undefined,
    );
  };

  // An id of 12 gives the title for correcting; no id but ustBaskiId 5 gives the one for adding an
  // edition; neither gives the one for adding a book.
  const baslik = (id && m.kitapDuzenle) || (ustBaskiId ? m.baskiyiEkle : m.kitapEkle);
  if (!hazirMi || !taslak.hazirMi) return <SayfaYukleniyor />;
  // A failed reply brings no roles, and without roles there are no columns, so the form would be
  // empty. A retry changes the key in useFormOncesi, which brings the loading page back.
  if (hataliMi) return <SayfaMesaj menuBaslik={baslik} mesajOnPress={yenidenDene} />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenuBase>
        <KutuphanecilikUstMenu baslik={baslik} />
      </UstMenuBase>
      <CrossContentBase>
        {ustBaski?.adi && (
          <>
            <Baslik>{m.anaBaski}</Baslik>
            <KitapList veri={ustBaski} />
          </>
        )}
        <IlgiliIstek istek={istek} />
        {taslak.geriGeldiMi && <TaslakBilgisi onTemizle={taslak.temizle} />}
        <Kap className="pt-4 pb-20">
          <FormV2
            key={taslak.surum}
            noKapsayici
            submitUrl={`kutuphanecilik/kitaplar/${id ? 'duzenle' : 'ekle'}`}
            bilgiUrl={id ? 'kutuphanecilik/kitaplar/bilgi' : undefined}
            bilgiData={bilgiData}
            defaultBilgiler={{
              dilId: ilkId(varsayilanDil),
              ulkeId: ilkId(varsayilanUlke),
              [YAZAR_SUTUNU]: ilkId(varsayilanYazar),
            }}
            sutunlar={(kayitlar) => taslak.sutunlariIzle(sutunlar(kayitlar))}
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
