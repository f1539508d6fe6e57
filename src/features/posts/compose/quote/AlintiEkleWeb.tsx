/*
 * Screen for writing or editing a quote. A visitor gets a sign-in message and no quote data is
 * requested; for a member the route parameters are turned into strings and passed to an inner
 * component, which loads the starting data through useAlintiBaslangici. Until that data is there
 * it shows a waiting view or, after a failure, the error with a retry button. Then it hands
 * everything over to AlintiEkleForm.
 */
import { useIslemIzni } from '../../../../api/useIslemIzni';
import { useCeviri } from '../../../../lang/useCeviri';
import { useGetParams } from '../../../../links/page/useGetParams';
import { useUyeSec } from '../../../../state/useUyeBilgileri';
import { IkonV3AlintiDolu } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { MesajYaz } from '../../../../ui/page/MesajYaz';
import { MesajYazGirisYap } from '../../../../ui/page/MesajYazGirisYap';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { UyeBekleniyor } from '../../../../ui/page/UyeBekleniyor';
import { AlintiEkleForm } from './AlintiEkleForm';
import type { AlintiParams } from './alintiAlanlari';
import { useAlintiBaslangici } from './useAlintiBaslangici';

function AlintiEkle(params: AlintiParams) {
  const { id, taslakId } = params;
  const m = useCeviri('alintilar');
  const izin = useIslemIzni({ islem: 'alintiPaylasma', isOnMountKontrol: true });
  const { hata, baslangic, oncekiEkBilgi, yenidenDene } = useAlintiBaslangici(params);
  const sayfaBasligi = id ? m.alintiyDuzenle : m.alintiEkle;
  // The permission result reaches the form as engel only when there is no id, so it can hold back
  // a new quote or a draft but not the editing of a stored one.
  if (baslangic) {
    return (
      <AlintiEkleForm
        id={id}
        taslakId={taslakId}
        sayfaBasligi={sayfaBasligi}
        baslangic={baslangic}
        oncekiEkBilgi={oncekiEkBilgi}
        engel={izin.isSorun && !id ? izin : undefined}
      />
    );
  }
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={sayfaBasligi} />
      {hata ? <MesajYaz baslik={hata} butonOnPress={yenidenDene} /> : <UyeBekleniyor />}
    </Kap>
  );
}

/** Where a member writes down a passage of a book. */
export function AlintiEkleWeb() {
  const m = useCeviri('alintilar');
  const ziyaretciMi = useUyeSec((durum) => durum.ziyaretciMi);
  const params = useGetParams<AlintiParams>();
  const { id = '', taslakId = '', kitapId = '', konuId = '', baslik = '' } = params;
  if (ziyaretciMi) {
    return (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={id ? m.alintiyDuzenle : m.alintiEkle} />
        <MesajYazGirisYap IkonR={IkonV3AlintiDolu} bilgi={m.aliekGirYa} />
      </Kap>
    );
  }
  // The key joins id, book and draft, so a change in one of them remounts the composer and loads
  // afresh. A change in konuId or baslik alone keeps the form that is open.
  return (
    <AlintiEkle
      key={`${id} ${kitapId} ${taslakId}`}
      id={String(id)}
      taslakId={String(taslakId)}
      kitapId={String(kitapId)}
      konuId={String(konuId)}
      baslik={String(baslik)}
    />
  );
}
