/*
 * Draws the permission hook against a fake service and checks what it makes of each verdict. The
 * helper `sor` sets the service's reply, draws the hook and waits until the check is over, so a
 * test starts from a settled state. The later tests then redraw the hook, open its sheet or change
 * the member.
 */
import { act, waitFor } from '@testing-library/react';
import { sessionManager } from '../state/sessionManager';
import type { UyeBilgileri } from '../state/uyeBilgileri';
import { uyeCevabiniIsle } from '../state/uyeKutusu';
import { hookCiz, sahteServis } from './testIstekleri';
import { useIslemIzni } from './useIslemIzni';

let servis: ReturnType<typeof sahteServis>;
const bekle = () => act(() => new Promise((bitti) => setTimeout(bitti, 20)));

beforeAll(() => sessionManager.initialize());
beforeEach(() => {
  servis = sahteServis();
});

/**
 * The verdict is wrapped twice because the hook reads it from `_sonuc.sonuc`. A hook that is
 * switched off counts as checked from the start, so waiting for that flag would prove nothing; a
 * fixed pause gives a wrongly sent request time to show up.
 */
async function sor(sonuc: unknown, isOnMountKontrol = true) {
  servis.cevap = { metin: JSON.stringify({ bilgi: 1, _sonuc: { sonuc } }) };
  const ekran = hookCiz(() => useIslemIzni({ islem: 'konuOlusturma', isOnMountKontrol }));
  if (isOnMountKontrol) {
    await waitFor(() => expect(ekran.result.current.isKontrolEdildi).toBe(true));
  } else await bekle();
  return ekran;
}

// An unknown obstacle such as `baska` still refuses, but has no page to offer and keeps the plain
// "Tamam". A message that is an object is read as empty text, so that row allows the action.
test.each([
  [{ isHata: 1, mesaj: 'Olmaz', sonuc: 'epostaOnayi' }, true, 'E-POSTA ONAYLA'],
  [{ isHata: 1, mesaj: 'Olmaz', sonuc: 'gunlukLimit' }, true, 'SIKI OKUR OL'],
  [{ isHata: 1, mesaj: 'Olmaz', sonuc: 'baska' }, true, 'Tamam'],
  [{ isHata: 0, mesaj: 'Olur' }, false, 'Tamam'],
  // A refusal that says nothing can't be explained: the service judges the action itself.
  [{ isHata: 1, mesaj: '' }, false, 'Tamam'],
  [{ isHata: 1, mesaj: { tr: 'x' } }, false, 'Tamam'],
  [null, false, 'Tamam'],
])('the verdict %j', async (karar, isSorun, aksiyonBaslik) => {
  const { result } = await sor(karar);
  expect(result.current).toMatchObject({ isSorun, aksiyonBaslik });
});

test('the refusal is explained in the confirmation sheet; the record stays the same', async () => {
  const { result, rerender, soru } = await sor({ isHata: 1, mesajBaslik: 'Dur', mesaj: 'Olmaz' });
  const ilk = result.current;
  rerender();
  // Compares identity, not content: callers may use the record as an effect dependency.
  expect(result.current).toBe(ilk);
  act(() => ilk.setAlertModal());
  expect(soru()).toMatchObject({ baslik: 'Dur', bilgi: 'Olmaz', tamamYazisi: 'Tamam' });
});

test('a confirmed address opens the page that was left to confirm it', async () => {
  const uyeGeldi = (epostaOnayi: number) =>
    act(() =>
      uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7, epostaOnayi } as UyeBilgileri } }),
    );
  // The member starts out unconfirmed, so that the second call is a real change; the hook asks
  // again only on an update, not on its first run.
  uyeGeldi(0);
  const { result } = await sor({ isHata: 1, mesaj: 'Olmaz', sonuc: 'epostaOnayi' });
  expect(result.current.isSorun).toBe(true);
  // Set before the member changes, because that change sends the new question at once.
  servis.cevap = { metin: '{"bilgi":1,"_sonuc":{"sonuc":{"isHata":0}}}' };
  uyeGeldi(1);
  await waitFor(() => expect(result.current.isSorun).toBe(false));
});

test('switched off it asks nothing', async () => {
  // A refusal is prepared on purpose: had the hook asked, `isSorun` would be true.
  const { result } = await sor({ isHata: 1, mesaj: 'Olmaz' }, false);
  expect(servis.gidenler).toEqual([]);
  expect(result.current.isSorun).toBe(false);
});
