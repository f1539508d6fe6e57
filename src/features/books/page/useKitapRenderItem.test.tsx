/*
 * Renders single rows of the book page through the real hook, with nulls where records or lists
 * could be, and looks for a text that must still appear. Each case names the kind of row, its
 * fields and that text. Repeated matches are accepted, since one text may occur more than once in
 * a block.
 */
import { screen } from '@testing-library/react';
import type { RenderItemBilgisi } from '../../../lists/listeTurleri';
import { ekranda } from '../../../ui/testEkrani';
import { useKitapRenderItem } from './useKitapRenderItem';

/**
 * It has no counts, which is why the first cases expect zero people.
 */
const kitap = { id: 4, adi: 'Falaka', seo_adi: 'falaka' };
const fiyat = { id: 1, fiyat: '90 TL', magaza: null };
/**
 * Serves as rating, gender and age rows alike. The leading null must be skipped, and the 60 shows
 * up as % 60.0.
 */
const yuzde = [null, { bilgi: 'Kadın', yuzde: 60 }];

/**
 * The hook has to run inside a component, so this one calls it and at once draws the row with the
 * function it returns.
 */
const Satir = ({ turu, item }: { turu: string; item: object }) =>
  useKitapRenderItem(
    kitap,
    'genel-bakis',
  )({
    turu,
    item,
    isOnEkran: true,
  } as unknown as RenderItemBilgisi);

test.each<[turu: string, item: object, gorunen: string]>([
  ['kitapHakkinda', { hakkinda: null }, '0 Kişi'],
  ['kitapHakkinda', { hakkinda: { baskiBilgileri: { adi: 'A' }, digerBaskilar: null } }, '0 Kişi'],
  ['puan_kutusu', { puan: '8.4', puan_kisiDuz: 3, puanDizisi: yuzde }, '8.4'],
  ['alisverisKitap', { fiyatlar: [null, fiyat] }, '90 TL'],
  ['alisverisKitapBaski', { adi: 'Baskı', fiyatlar: null }, 'Fiyat bilgisi bulunamadı'],
  ['alisverisKitapBaski', { adi: 'Baskı', fiyatlar: [null, fiyat] }, '90 TL'],
  ['istatistikler', { istatistikler: null }, 'Kitap İstatistikleri'],
  ['istatistikler', { istatistikler: { sayilar: [null], cinsiyet: yuzde, yas: yuzde } }, '% 60.0'],
  ['tekGonderi', { baslik: 'Alıntılar', liste: null, toplamSayi: null }, 'Alıntılar'],
])('a row without some of its fields shows the others: %s %j', async (turu, item, gorunen) => {
  await ekranda(<Satir turu={turu} item={item} />);
  expect(screen.getAllByText(gorunen).length).toBeGreaterThan(0);
});
