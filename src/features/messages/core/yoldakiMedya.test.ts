/*
 * Follows media messages through leaving and returning: what has no answer is saved in the
 * database under a key for each member, and put back into the store when the watch starts again.
 * The test moves between the two by stopping the watch, emptying the store and starting anew.
 */
import { dbGetItem, dbSetItem } from '../../../base/db';
import { mesajYukleniyor } from '../../../media/queue/mesajYuklemeleri';
import type { Mesaj } from '../../../records/konusma';
import {
  konusmaGeciciMesajlarEkle,
  konusmaGeciciMesajlarGuncelle,
} from '../../../state/genelSlice';
import { store } from '../../../state/store';
import { bosMesaj } from './bosMesaj';
import { yoldakiMedyayiKoru } from './yoldakiMedya';

// A size of 0 stands for a file that is gone; other paths count as present.
jest.mock('../../../device/system/dosyaBoyu', () => ({
  dosyaBoyu: async (adres: string) => (adres === 'file:///yok.jpg' ? 0 : 5),
}));
/**
 * The timers are real here: 20 ms give the pending reads and writes time to settle.
 */
const bekle = () => new Promise((coz) => setTimeout(coz, 20));
const giden = (alanlar: Partial<Mesaj>) =>
  store.dispatch(
    konusmaGeciciMesajlarEkle({
      konusmaId: 8,
      mesaj: { ...bosMesaj(), konusmaid: 8, isGonderiliyor: true, ...alanlar },
    }),
  );
const kalanlar = () => dbGetItem('yoldakiMedya-1');
const mesajlar = () => store.getState().genelCevap.konusmaGeciciMesajlar[8];
const ses = { id: '3', ses: 'file:///a.m4a', sesSaniye: '2' };

test('what did not arrive is offered again when its member is back, or the app; what has no file is forgotten', async () => {
  let cevapVer = (_mesaj?: object) => {};
  const sonuclanan = jest.fn();
  const eskiden = { goster: () => {}, sonuclandi: sonuclanan };
  // Registers an upload for 5 that stays open until cevapVer is called. 3 has none, which is why
  // the two come back differently.
  mesajYukleniyor('5', new Promise((coz) => (cevapVer = coz)));
  const birak = yoldakiMedyayiKoru(1, eskiden);
  await bekle();
  // Neither 1, a text, nor 2, which is no longer on its way, is expected among the saved ones.
  giden({ id: '1', turu: 'yazi', mesaj: 'a' });
  giden({ id: '2', turu: 'resim', resim: 'https://site/a.jpg', isGonderiliyor: false });
  giden({ ...ses, turu: 'ses' });
  giden({ id: '4', turu: 'resim', resim: 'file:///yok.jpg' });
  giden({ id: '5', turu: 'resim', resim: 'file:///b.jpg' });
  birak();
  // The watch has ended before this, so emptying the store does not empty the saved list.
  store.dispatch(konusmaGeciciMesajlarGuncelle({}));
  await bekle();
  const saklanan = await kalanlar();
  expect(saklanan).toMatchObject([{ id: '3' }, { id: '4' }, { id: '5' }]);

  const tekrarBirak = yoldakiMedyayiKoru(1, eskiden);
  await bekle();
  const yolda = { id: '5', silindi: 0, isGonderiliyor: true };
  // The service may have it.
  const geriGelen = {
    ...ses,
    silindi: 1,
    isGonderiliyor: true,
    cevapsizdenBeri: expect.any(Number),
  };
  expect(mesajlar()).toMatchObject([geriGelen, yolda]);
  // 4 was saved with the others and is dropped only now, on the return, because its file is
  // missing.
  expect(await kalanlar()).toMatchObject([{ id: '3' }, { id: '5' }]);
  tekrarBirak();
  // Its upload went on after the member had left.
  cevapVer({ id: 50 });
  await bekle();
  // The answer still removes 5 from the saved list, although the watch had stopped before it came.
  expect(await kalanlar()).toMatchObject([{ id: '3' }]);

  store.dispatch(konusmaGeciciMesajlarGuncelle({}));
  // Gives a second member the earlier list, in which 5 is still waiting although its upload has
  // been answered.
  await dbSetItem('yoldakiMedya-2', saklanan);
  yoldakiMedyayiKoru(2, eskiden);
  await bekle();
  expect(mesajlar()).toMatchObject([{ id: '3' }, yolda]);
  // 5 was put back twice, yet its answer is reported once. The mock does not touch the store, so 5
  // still shows there as on its way.
  expect(sonuclanan.mock.calls).toEqual([['5', { id: 50 }]]);
});
