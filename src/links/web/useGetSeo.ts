/*
 * Chooses the title and description of a list page by its bolum. The returned function sends post
 * sections to useGetGonderilerSeo and looks the others up in a map of builders, adding ceviri and
 * dil to the request.
 */
import { consoleError } from '../../base/log/consoleError';
import { useCeviri } from '../../lang/useCeviri';
import {
  getAlintilarSeo,
  getCevirmenlerSeo,
  getDergilerSeo,
  getHikayelerSeo,
  getIletilerSeo,
  getIncelemelerSeo,
  getKitaplarSeo,
  getKonularSeo,
  getOkurlarSeo,
  getVideolarSeo,
  getYazarlarSeo,
  type SeoIstegi,
  type SeoSonucu,
} from './bolumSeo';
import { useGetGonderilerSeo } from './useGetGonderilerSeo';

const bolumler = new Map<string, (istek: SeoIstegi) => SeoSonucu>([
  ['cevirmenler', getCevirmenlerSeo],
  ['alintilar', getAlintilarSeo],
  ['dergiler', getDergilerSeo],
  ['hikayeler', getHikayelerSeo],
  ['iletiler', getIletilerSeo],
  ['incelemeler', getIncelemelerSeo],
  ['videolar', getVideolarSeo],
  ['kitaplar', getKitaplarSeo],
  ['okurlar', getOkurlarSeo],
  ['yazarlar', getYazarlarSeo],
  ['konular', getKonularSeo],
  ['basliklar', ({ ceviri, baslik }) => ceviri.seoMetinleri.basliklar.withSubject(baslik ?? '')],
]);
/**
 * These names are tested before the map, so an entry added there under one of them would not be
 * reached.
 */
const gonderiBolumleri = new Set(['kesfet', 'duvar', 'genel-bakis', 'hakkinda', 'gonderiler']);

/** The title and description of a list page, in the interface language. */
export function useGetSeo() {
  const ceviri = useCeviri('seo');
  const gonderilerSeo = useGetGonderilerSeo();
  return ({
    bolum,
    ...istek
  }: Omit<SeoIstegi, 'ceviri' | 'dil'> & { bolum: string }): SeoSonucu => {
    const sonuc = gonderiBolumleri.has(bolum)
      ? gonderilerSeo(istek)
      : bolumler.get(bolum)?.({ ...istek, ceviri, dil: ceviri.kod });
    // Logs an unknown bolum as well as an empty title; only the unknown one is then replaced by
    // empty texts.
    if (!sonuc?.title) consoleError('Seo için title bulunamadı: ', bolum);
    return sonuc ?? { title: '', aciklama: '' };
  };
}
