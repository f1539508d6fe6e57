import { useCeviri } from '../../lang/useCeviri';
import { MesajYaz } from '../../ui/page/MesajYaz';
import { useLinkAramaKutusu } from '../links/useLinkAramaKutusu';

export function Hata404() {
  const { sayfaBulunamadiBaslik, sayfaBulunamadiBilgi, sayfaBulunamadiButon } = useCeviri('ortak');
  const aramaLinki = useLinkAramaKutusu();
  return (
    <MesajYaz
      baslik={sayfaBulunamadiBaslik}
      bilgi={sayfaBulunamadiBilgi}
      butonBaslik={sayfaBulunamadiButon}
      butonOnPress={aramaLinki({ q: '' })}
    />
  );
}
