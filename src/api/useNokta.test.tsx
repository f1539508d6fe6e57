/*
 * Runs the dot hooks against a fake service, first as a visitor and then through a sign-in. What
 * is checked is the visible flag, the mark kept on the phone and the bodies of the requests that
 * were sent.
 */
import { act } from '@testing-library/react';
import { dbGetItem } from '../base/db';
import { noktalar } from '../state/noktalar';
import { sessionManager } from '../state/sessionManager';
import type { UyeBilgileri } from '../state/uyeBilgileri';
import { uyeCevabiniIsle } from '../state/uyeKutusu';
import { hookCiz, sahteServis } from './testIstekleri';
import { useNokta, useNoktalarInitial } from './useNokta';

/**
 * A timer fires after the promise steps already waiting, so storage reads and replies have landed
 * by then.
 */
const yerles = () => act(() => new Promise<void>((coz) => setTimeout(coz)));
const girisYap = () =>
  act(() => uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7 } as UyeBilgileri } }));

beforeAll(() => sessionManager.initialize());

test('a dot of this phone shows to a visitor until it has been seen', async () => {
  const servis = sahteServis();
  const { result } = hookCiz(() => useNokta(noktalar.kciRehberi));
  await yerles();
  expect(result.current[0]).toBe(true);
  // Seeing a dot of the phone hides it at once and keeps a 1 in storage, without a request.
  act(() => result.current[1]?.());
  expect(result.current[0]).toBe(false);
  expect(await dbGetItem('nokta_kciRehber3i')).toBe(1);
  expect(servis.gidenler).toEqual([]);
});

test("a member's dots follow what the member saw on other phones", async () => {
  const servis = sahteServis();
  // The text "0" must count as not seen, although it is a truthy string.
  servis.cevap = { metin: '{"bilgi":1,"dizi":{"mesajAyarla2r":1,"mesajIstekle2r":"0"}}' };
  const { result } = hookCiz(() => {
    useNoktalarInitial();
    return { ayarlar: useNokta(noktalar.mesajAyarlar), istekler: useNokta(noktalar.istekler) };
  });
  await yerles();
  // Nobody is signed in yet, so a member's dot stays hidden.
  expect(result.current.istekler[0]).toBe(false);
  girisYap();
  await yerles();
  expect([result.current.ayarlar[0], result.current.istekler[0]]).toEqual([false, true]);

  act(() => result.current.istekler[1]?.());
  await yerles();
  expect(result.current.istekler[0]).toBe(false);
  // One read at sign-in, then one mark for the dot that was pressed.
  expect(servis.gidenler.map(({ istek }) => istek.body)).toEqual([
    'noktalar=mesajAyarla2r%2CsikiRizuvi2r%2CneOkusa2m%2CmesajIstekle2r',
    'nokta=mesajIstekle2r',
  ]);
});
