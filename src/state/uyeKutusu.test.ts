/*
 * Feeds replies and sign-in codes to the member record and checks who the app then believes is
 * holding the phone. A record goes when the service denies it or the code changes, never for a
 * mere connection error. Each test begins with the same member, put in place by a good reply.
 */
import { dbGetItem } from '../base/db';
import { oturumKoduBox } from './sessionManager';
import type { UyeBilgileri } from './uyeBilgileri';
import { uyeCevabiniIsle, uyeKutusu } from './uyeKutusu';

const cevap = (bMSayisi = 0) => ({
  bilgi: 1,
  _sonuc: { uye: { id: 7, kadi: 'ayse', bMSayisi } as UyeBilgileri },
});
const kadi = () => uyeKutusu.get().uye.kadi;

beforeEach(() => uyeCevabiniIsle(cevap()));

test('a member without a connection stays a member', () => {
  uyeCevabiniIsle({ hata: 1, hataTuru: 'diger', hataMesaji: 'Bağlantı yok' });
  expect(kadi()).toBe('ayse');
});

const bitenler = [
  ['the service no longer knows the sign-in', { hata: 1, hataTuru: 'oturum' }],
  ['the reply names nobody', { bilgi: 1, _sonuc: {} }],
] as const;

test.each(bitenler)(
  'a visitor, whom the next start remembers too, when %s',
  async (_durum, sonraki) => {
    // The record must first be in storage, or finding null there at the end would prove nothing.
    expect(await dbGetItem('sonUye')).toMatchObject({ kadi: 'ayse' });
    uyeCevabiniIsle(sonraki);
    expect(kadi()).toBe('');
    expect(await dbGetItem('sonUye')).toBeNull();
  },
);

test('a stored sign-in that was read before anybody asked is no visitor', () => {
  jest.isolateModules(() => {
    // The code is set before uyeKutusu loads, so no change is announced to it; it has to look at
    // what oturumKoduBox already holds.
    require('./sessionManager').oturumKoduBox.set('stored');
    expect(require('./uyeKutusu').uyeKutusu.get().ziyaretciMi).toBe(false);
  });
});

test('another sign-in drops the record at once; who it is, only the service can say', () => {
  const ziyaretciMi = () => uyeKutusu.get().ziyaretciMi;
  oturumKoduBox.set('another');
  // The failed reply settles nothing: the old name is gone, but the new code may still belong to a
  // member.
  uyeCevabiniIsle({ hata: 1, hataTuru: 'diger' });
  expect([kadi(), ziyaretciMi()]).toEqual(['', false]);
  uyeCevabiniIsle({ bilgi: 1, _sonuc: {} });
  expect(ziyaretciMi()).toBe(true);
  oturumKoduBox.set('another still');
  // An empty code needs no reply: without a sign-in the phone is a visitor's at once.
  oturumKoduBox.set('');
  expect(ziyaretciMi()).toBe(true);
});

test('a poll that brings the same record wakes nobody', () => {
  const dinleyici = jest.fn();
  const birak = uyeKutusu.subscribe(dinleyici);
  // A new object with equal contents, so the comparison has to be by value; one more unread
  // message in the next reply is enough to wake the listener.
  uyeCevabiniIsle(cevap());
  expect(dinleyici).not.toHaveBeenCalled();
  uyeCevabiniIsle(cevap(1));
  expect(dinleyici).toHaveBeenCalledTimes(1);
  birak();
});
