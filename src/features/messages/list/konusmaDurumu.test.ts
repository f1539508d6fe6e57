/*
 * Checks the summary line of a conversation against the Turkish texts of the app. A row holds a
 * name, the fields that differ from an empty conversation, the expected text and, where needed,
 * other inputs. The member is 1 throughout, so `mesaj(1)` is an own message and `mesaj(2)` comes
 * from the other side.
 */
import ortak from '../../../lang/tr/ortak';
import type { Konusma, Mesaj } from '../../../records/konusma';
import { bosKonusma, bosMesaj } from '../core/bosMesaj';
import { konusmaDurumu } from './konusmaDurumu';

const mesaj = (uyeId: number, ek: Partial<Mesaj> = {}): Mesaj => ({
  ...bosMesaj(),
  uye: { id: uyeId },
  tarihsaatTime: 100,
  ...ek,
});
/**
 * Status '0' from reader 2 counts as new; five of them pass the limit of four and give "4+".
 */
const yeniler = (sayi: number) => Array.from({ length: sayi }, () => ({ ...mesaj(2), durum: '0' }));
/**
 * Its time of 200 is later than the 100 of `mesaj`, so the notice wins over the message.
 */
const bildirim = { tarihsaatTime: 200, goruldu: 1, gonderenUye: { adi: 'Ece' }, mesaj: 'katıldı' };

// The `as never` rows pass shapes that the types forbid, a null message and an object in place of
// a list, and expect a plain text instead of an exception.
test.each<[string, Partial<Konusma>, string, { yaziyorMu?: boolean; bekleyenSayisi?: number }?]>([
  ['typing wins', { mesaj: mesaj(1) }, 'yazıyor...', { yaziyorMu: true }],
  ['a group notice', { isGrup: 1, mesaj: mesaj(2), sonBildirim: bildirim }, 'Ece katıldı'],
  ['own, seen', { mesaj: mesaj(1, { durum: '1' }) }, 'görüldü', { bekleyenSayisi: 2 }],
  ['own, sent', { mesaj: mesaj(1) }, '3 dk önce gönderildi'],
  ['own, two on their way', { mesaj: mesaj(1) }, '2 mesaj gönderiliyor', { bekleyenSayisi: 2 }],
  ['own, failed', { mesaj: mesaj(1, { silindi: 1, isGonderiliyor: true }) }, 'mesaj gönderilemedi'],
  ['own, taken back', { mesaj: mesaj(1, { silindi: 1 }) }, '3 dk önce gönderildi'],
  ['no last message', { mesaj: null as never }, ''],
  ['a recording', { mesaj: mesaj(2, { turu: 'ses' }) }, 'Sesli mesaj'],
  [
    'a group without a text',
    { isGrup: 1, grup: { uyeler: 'Ece, Ali' }, mesaj: mesaj(2) },
    'Ece, Ali',
  ],
  ['blanks', { mesaj: mesaj(2, { mesaj: 'iyi  \n  geceler' }) }, 'iyi geceler'],
  ['five new ones', { okunma: 0, mesaj: mesaj(2), sonMesajlar: yeniler(5) }, '4+ yeni mesaj'],
  ['new, no list', { okunma: 0, mesaj: mesaj(2), sonMesajlar: {} as never }, 'Yeni mesaj'],
  ['new, none counted', { okunma: '0', mesaj: mesaj(2) }, 'Yeni mesaj'],
])('%s', (_ad, konusma, yazi, durum = {}) => {
  // `durum` is spread last, so a row can replace the defaults above it.
  const sonuc = konusmaDurumu({
    konusma: { ...bosKonusma(8), ...konusma },
    uyeId: 1,
    yaziyorMu: false,
    bekleyenSayisi: 0,
    onceZaman: '3 dk önce',
    sesliMesaj: 'Sesli mesaj',
    m: ortak.mesajKonusma,
    ...durum,
  });
  expect(sonuc.yazi).toBe(yazi);
});
