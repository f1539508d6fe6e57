/**
 * Checks how a start settles the device code and the stored sign-in. A Map stands in for the
 * phone's key store and outlives the module, while each start loads sessionManager afresh, so a
 * later start knows only what an earlier one wrote.
 */
const depo = new Map<string, string>();
const yaz = jest.fn(async (anahtar: string, deger: string) => void depo.set(anahtar, deger));
// Unlike jest.mock, doMock is not hoisted, so its factory can use `depo` and `yaz`; it has to run
// before sessionManager is required.
jest.doMock('../base/platform/kasa', () => ({
  kasa: { oku: async (anahtar: string) => depo.get(anahtar) ?? null, yaz },
}));

/** As the app finds it at a start. */
function yeniBaslangic() {
  let modul: typeof import('./sessionManager') | undefined;
  jest.isolateModules(() => {
    modul = require('./sessionManager');
  });
  if (!modul) throw new Error('Not loaded');
  return modul.sessionManager;
}

beforeEach(() => depo.clear());

test('the first start makes a device code, and no request leaves before it is stored', async () => {
  let yazildi = () => {};
  yaz.mockImplementationOnce(async (anahtar, deger) => {
    await new Promise<void>((coz) => {
      yazildi = coz;
    });
    depo.set(anahtar, deger);
  });
  const oturum = yeniBaslangic();
  const gecti = jest.fn();
  oturum.ready().then(gecti);
  const giris = oturum.isGirisVar();
  // This call joins the restore that isGirisVar began, so the one held write keeps both of them
  // and the gate waiting.
  oturum.initialize();
  await new Promise(process.nextTick);
  expect([oturum.isReady(), gecti.mock.calls]).toEqual([false, []]);

  yazildi();
  expect(await giris).toBe(false);
  expect(await oturum.ready()).toBe('ok');
  const kod = oturum.getCihazKodu();
  expect(kod).toMatch(/^I7-[0-9A-Z]{12}$/);

  const sonraki = yeniBaslangic();
  await sonraki.initialize();
  expect(sonraki.getCihazKodu()).toBe(kod);
});

test('a phone that cannot write opens the gate all the same, with one code for the run', async () => {
  yaz.mockRejectedValue(new Error('No space'));
  const oturum = yeniBaslangic();
  await oturum.initialize();
  const kod = oturum.getCihazKodu();
  // Forcing reads the store again although the gate is open. Nothing was written there, so the
  // code in memory has to win over a new one.
  await oturum.initialize(true);
  expect([oturum.isReady(), oturum.getCihazKodu()]).toEqual([true, kod]);
});

test('a stored sign-in is back after a restart', async () => {
  depo.set('oturumkodu', 'jeton');
  const oturum = yeniBaslangic();
  expect(await oturum.isGirisVar()).toBe(true);
  expect(oturum.getOturumKodu()).toBe('jeton');
});
