import type { Mesaj } from '../../../api/kayit/konusma';
import { dbGetItem, dbSetItem } from '../../../base/db';
import { konusmaGeciciMesajlarEkle } from '../../../state/genelSlice';
import { store } from '../../../state/store';
import { bosMesaj } from './bosMesaj';
import { yoldakiMedyayiKoru } from './yoldakiMedya';

jest.mock('../../../device/dosyaVarMi', () => ({
  dosyaVarMi: async (adres: string) => adres !== 'file:///yok.jpg',
}));
const bekle = () => new Promise((coz) => setTimeout(coz, 20));
const giden = (alanlar: Partial<Mesaj>) =>
  store.dispatch(
    konusmaGeciciMesajlarEkle({
      konusmaId: 8,
      mesaj: { ...bosMesaj(), konusmaid: 8, isGonderiliyor: true, ...alanlar },
    }),
  );
const anahtar = 'yoldakiMedya-1';

test('what was being uploaded when the app ended counts as not sent; what arrived or has no file is forgotten', async () => {
  const birak = yoldakiMedyayiKoru(1);
  await bekle();
  giden({ id: '1', turu: 'yazi', mesaj: 'a' });
  giden({ id: '2', turu: 'resim', resim: 'https://site/a.jpg', isGonderiliyor: false });
  giden({ id: '3', turu: 'ses', ses: 'file:///a.m4a', sesSaniye: '2' });
  giden({ id: '4', turu: 'resim', resim: 'file:///yok.jpg' });
  await bekle();
  const saklanan = await dbGetItem(anahtar);
  expect(saklanan).toMatchObject([{ id: '3' }, { id: '4' }]);
  birak();
  await bekle();
  expect(await dbGetItem(anahtar)).toBeNull();

  await dbSetItem(anahtar, saklanan);
  yoldakiMedyayiKoru(1);
  await bekle();
  expect(store.getState().genelCevap.konusmaGeciciMesajlar[8]?.slice(4)).toMatchObject([
    { id: '3', ses: 'file:///a.m4a', sesSaniye: '2', silindi: 1, isGonderiliyor: true },
  ]);
});
