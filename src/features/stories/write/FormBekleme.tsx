import { useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { IkonMtHikayelerBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { UyeBekleniyor } from '../../../ui/page/UyeBekleniyor';

type Props = {
  sayfaBasligi: string;
  /** What visitors are told. */
  girisBilgi: string;
  /** Why the form could not be read; absent while it loads. */
  hataMesaji?: string;
  yukle: () => void;
};

/** Stands where a story's form will be, or can't be. */
export function FormBekleme({ sayfaBasligi, girisBilgi, hataMesaji, yukle }: Props) {
  const ziyaretciMi = useZiyaretciMi();
  const govde = () => {
    if (ziyaretciMi) {
      return (
        <MesajYazGirisYap baslik={sayfaBasligi} bilgi={girisBilgi} IkonR={IkonMtHikayelerBos} />
      );
    }
    if (hataMesaji === undefined) return <UyeBekleniyor />;
    return <MesajYaz bilgi={hataMesaji} butonOnPress={yukle} />;
  };
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={sayfaBasligi} />
      {govde()}
    </Kap>
  );
}
