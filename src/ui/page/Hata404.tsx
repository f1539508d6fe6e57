/*
 * Fills the page when an address leads nowhere: a translated title and text, and a button that
 * opens the search with an empty query.
 */
import { useCeviri } from '../../lang/useCeviri';
import { useLinkAramaKutusu } from '../../links/useLinkAramaKutusu';
import { MesajYaz } from './MesajYaz';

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
