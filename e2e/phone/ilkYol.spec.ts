/*
 * Covers moving about in the app, by presses, tabs, links and the way back, and two cases in which
 * the app asks something of the phone itself. Those requests are read from cagrilar, where an
 * entry begins with the name of what was asked for.
 */
import { expoTanimlari } from './native/expoTanimlari';
import { expect, test } from './telefon';

test('from the feed to a book, a menu, another tab, a link from outside and back', async ({
  telefon,
}) => {
  await telefon.ac({ uye: 'ayse' });
  await telefon.bas('Kürk Mantolu Madonna');
  await telefon.sayfada('kitap/[idSeo]');
  await telefon.geri();
  await telefon.kaydirarakBul('Gönderi Seçenekleri');
  await telefon.bas('Gönderi Seçenekleri');
  await telefon.gor('Bağlantıyı Kopyala');
  await telefon.kapat();
  await telefon.gorme('Bağlantıyı Kopyala');
  await telefon.bas('Konular');
  await telefon.sayfada('konular');
  await telefon.git('/mehmet');
  await telefon.sayfada('[id]');
  // The link was opened on top of the tab, so going back must lead to the topics and not to the
  // feed.
  await telefon.geri();
  await telefon.sayfada('konular');
});

test('a page that only the site has opens in the browser, once', async ({ telefon }) => {
  test.skip(telefon.os === 'ios', 'The site keeps such addresses from iPhones itself');
  await telefon.ac();
  await telefon.git('/hakkinda/iletisim');
  const acilanlar = telefon.cagrilar.filter(([ad]) => ad === 'browser');
  // The exact count matters: a link handled twice would leave two entries.
  expect(acilanlar).toHaveLength(1);
});

test('at night the bar with the three buttons is dark as well', async ({ telefon }) => {
  test.skip(!expoTanimlari(telefon.os).has('ExpoNavigationBar'), 'No such bar, or no package');
  await telefon.ac({ sema: 'dark' });
  expect(telefon.cagrilar).toContainEqual(['navigationBar', 'light']);
});
