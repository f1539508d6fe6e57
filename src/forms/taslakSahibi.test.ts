/*
 * Checks whose drafts are opened at each stage of signing in: '' without a session, the remembered
 * member while the service is still being asked, and otherwise the member in its first good reply.
 */
import { dbSetItem } from '../base/db';
import { oturumKoduBox, sessionManager } from '../state/sessionManager';
import type { UyeBilgileri } from '../state/uyeBilgileri';
import { uyeCevabiniIsle, uyeKutusu, uyeyiHatirla } from '../state/uyeKutusu';
import { taslakSahibi } from './taslakSahibi';

const gelen = (id: number) => ({ bilgi: 1, _sonuc: { uye: { id } as UyeBilgileri } });
const bekle = () => new Promise((coz) => setTimeout(coz, 20));

beforeAll(() => sessionManager.initialize());

test('drafts belong to who is signed in, also before the service has said who that is', async () => {
  expect(await taslakSahibi()).toBe('');

  await dbSetItem('sonUye', { id: 7 });
  oturumKoduBox.set('stored');
  await uyeyiHatirla();
  expect(uyeKutusu.get().isLoading).toBe(true);
  expect(await taslakSahibi()).toBe(7);

  oturumKoduBox.set('another');
  await bekle();
  // Not awaited here: the reply that settles it comes only further down, and waiting now would
  // never end.
  const sahip = taslakSahibi();
  // A failed read says nothing.
  uyeCevabiniIsle({ hata: 1 });
  await bekle();
  uyeCevabiniIsle(gelen(8));
  expect(await sahip).toBe(8);
});
