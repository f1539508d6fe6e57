import type { Sayi } from '../../../api/kayit/degerler';
import { useIslemIzni } from '../../../api/useIslemIzni';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../nav/page/useGetParamsV2';
import { useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { IkonMtHikayelerBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { HikayeFormu } from './HikayeFormu';
import { useHikayeBaslangici } from './useHikayeBaslangici';

/** Where a member begins a story, or changes what is told about it. */
export function HikayeEkleForm() {
  const params = useGetParamsV2<{ id: Sayi }>('hikayeler/ekle');
  const id = nu(params.id) ? metni(params.id) : '';
  const m = useCeviri('bolumler').hikayeForm;
  const ziyaretciMi = useZiyaretciMi();
  const izin = useIslemIzni({ islem: 'hikayeEkle', isOnMountKontrol: true });
  const { baslangic, hataMesaji, yukle } = useHikayeBaslangici(id);
  const sayfaBasligi = id ? m.hikayeDuzenle : m.hikayeEkle;

  if (baslangic && !ziyaretciMi) {
    return (
      <HikayeFormu
        key={baslangic.key}
        id={id}
        baslangic={baslangic}
        sayfaBasligi={sayfaBasligi}
        engel={izin.isSorun && !id ? izin : undefined}
        yenidenYukle={yukle}
      />
    );
  }
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={sayfaBasligi} />
      {ziyaretciMi ? (
        <MesajYazGirisYap baslik={sayfaBasligi} bilgi={m.girisBilgi} IkonR={IkonMtHikayelerBos} />
      ) : hataMesaji === undefined ? (
        <Yukleniyor />
      ) : (
        <MesajYaz bilgi={hataMesaji} butonOnPress={yukle} />
      )}
    </Kap>
  );
}
