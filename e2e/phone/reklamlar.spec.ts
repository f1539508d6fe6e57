/*
 * Tests advertising from both sides: a member who buys it, and the places where it is shown. The
 * phone loads no real ads, so the tests send the banner's events themselves and read from the
 * recorded calls what the app asked of the ad network.
 */
import { expect, test } from './telefon';

const BANNER = 'RNGoogleMobileAdsBannerView';
const metin = (yazi: string) => ({ renderTuru: 'metin', metin: yazi });

test('a member promotes a post', async ({ telefon }) => {
  await telefon.ac({ uye: 'ayse', link: '/gonderi/3013' });
  await telefon.bas(/^Gönderi İstatistikleri/);
  await telefon.bas('Reklam Oluştur');
  await telefon.gor('Reklam yapılacak gönderi:');
  await telefon.yaz('Toplam harcanacak tutar (₺)', '300');
  await telefon.gor(/tahmini 30bin gösterim/);
  // The keyboard is closed first, as the button is further down and has to be scrolled to.
  await telefon.klavyeyiKapat();
  await telefon.kaydirarakBul('Kaydet', 100);
  await telefon.bas('Kaydet');
  await telefon.gor('Reklamınız başarıyla oluşturuldu.');
});

/**
 * Eight rows stand above the ad and one below it. That last row shows whether the ad takes up
 * room.
 */
const reklamliAkis = [
  ...Array.from({ length: 8 }, (_, sira) => metin(`Satır ${sira}`)),
  { renderTuru: 'reklam', boyut: 'mediumRectangle', id: '' },
  metin('Sonraki satır'),
];

test('a banner comes after the question for consent and heeds the answer; a failed one gives its room back', async ({
  telefon,
  servis,
}) => {
  await servis.ilkSatirlar(reklamliAkis);
  await telefon.ac({ uye: 'ayse' });
  const banner = await telefon.gorunum(BANNER);
  // An exact list: one start of the ads and one question for consent, with no other call whose
  // name begins with "ad".
  expect(telefon.cagrilar.filter(([ad]) => /^ad/.test(ad))).toEqual([['ads'], ['adConsent']]);
  const { sizeConfig, request } = banner.ozellikler;
  expect(sizeConfig).toMatchObject({ sizes: ['MEDIUM_RECTANGLE'] });
  // The request reaches the native view as JSON text, so it is parsed before its fields are
  // compared.
  expect(JSON.parse(String(request))).toMatchObject({ requestNonPersonalizedAdsOnly: true });

  await telefon.olay(banner, 'topNativeEvent', { type: 'onAdLoaded', width: 300, height: 250 });
  await telefon.gor('Reklam');
  // The loaded banner pushes the row after it out of sight; after the failure below, that row has
  // to come back.
  await telefon.gorme('Sonraki satır');
  await telefon.olay(banner, 'topNativeEvent', { type: 'onAdFailedToLoad', code: 'no-fill' });
  await telefon.gor('Sonraki satır');
  await telefon.gorme('Reklam');
});

test('an installed app without the ad network goes on without ads', async ({ telefon, servis }) => {
  await servis.ilkSatirlar(reklamliAkis);
  // The lookup of native modules gives null for names that match, and does so without reporting an
  // error.
  await telefon.ac({ uye: 'ayse', eksikModuller: /MobileAds/ });
  await telefon.gor('Sonraki satır');
  await telefon.gorme('Reklam');
});

test('an ad stands among the conversations, and its presses are counted', async ({
  telefon,
  servis,
}) => {
  await servis.ilkSatirlar([]);
  await servis.cevapla({
    path: 'mesajlar',
    times: 9,
    body: { bilgi: 1, gonderiler: [{ renderTuru: 'nativeKonusmaReklam' }] },
  });
  await telefon.ac({ uye: 'ayse', link: '/mesajlar?arsiv=1' });
  await telefon.gor('Kitap kokusu seven kupalar');
  await telefon.gor('Sponsored');
  await telefon.bekle(100);
  // A plain view around them would swallow the presses on Android.
  expect(telefon.cagrilar.filter(([ad]) => ad === 'adPart')).toEqual([
    ['adPart', 'icon', expect.stringContaining('Image')],
    ['adPart', 'headline', 'RCTText'],
    ['adPart', 'media', 'RNGoogleMobileAdsMediaView'],
  ]);
  await telefon.geri();
  // Leaving the screen must let go of the ad, which is known by its id.
  expect(telefon.cagrilar).toContainEqual(['nativeAdGone', '1']);
});
