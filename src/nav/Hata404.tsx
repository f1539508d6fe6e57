/*
 * Tells the reader that the page was not found and offers a button that leads to the search.
 */
import { useCeviri } from '../lang/useCeviri';
import { MesajYaz } from '../ui/MesajYaz';
import { useLinkAramaKutusu } from './useLinkAramaKutusu';

export function Hata404() {
  const { sayfaBulunamadiBaslik, sayfaBulunamadiBilgi, sayfaBulunamadiButon } = useCeviri('ortak');
  // The link is built while rendering, and its result serves as the press handler.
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
