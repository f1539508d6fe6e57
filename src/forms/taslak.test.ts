/*
 * Runs drafts through sending, failing, reading again and a change of member, against the real
 * session and store modules. Places stay in memory for the whole run, so each test takes a place
 * name of its own. The tests count on member 7 being signed in, and the last one returns to 7
 * after its visit to 8.
 */
import { act } from '@testing-library/react';
import { dbGetItem, dbSetItem } from '../base/db';
import { oturumKoduBox, sessionManager } from '../state/sessionManager';
import { uyeCevabiniIsle } from '../state/uyeKutusu';
import { basladigiyla } from './basladigiyla';
import { metniBasla } from './metniBasla';
import { taslakAc } from './taslak';

type Metinler = { adi: string; metin: string };
const gelen = (id: number) => ({ bilgi: 1, _sonuc: { uye: { id } as never } });
const bekle = () => new Promise((bitti) => setTimeout(bitti, 20));

/** A sending that ends when it is told to. */
function yolda() {
  let bitir = (_cevap: { hata?: number }) => {};
  const istek = jest.fn(
    () =>
      new Promise<{ hata?: number }>((coz) => {
        bitir = coz;
      }),
  );
  // The wrapper looks up `bitir` when it is called. Handing out the variable itself would give the
  // empty function from before the sending began. Without an argument the reply is {}, which
  // counts as success.
  return { istek, bitir: (cevap = {}) => bitir(cevap) };
}

// With a session but no member id, `taslakAc` would wait in `taslakSahibi`, so the reply with id 7
// is handed in again after the code is set.
beforeAll(async () => {
  await sessionManager.initialize();
  uyeCevabiniIsle(gelen(7));
  sessionManager.setOturumKodu('yedi');
  uyeCevabiniIsle(gelen(7));
});

test('what is under way leaves its place to the next form, and takes nothing of it when it ends', async () => {
  const ilk = await taslakAc<Metinler>('konu', true);
  ilk.yaz({ adi: 'Birinci' });
  const { istek, bitir } = yolda();
  const sonuc = ilk.gonder(istek);
  expect(await ilk.gonder(istek)).toBeUndefined();
  expect(istek).toHaveBeenCalledTimes(1);

  // The first draft is under way and thus passed over; no other exists, so a new, empty one is
  // made.
  const ikinci = await taslakAc<Metinler>('konu', true);
  expect(ikinci.oku().yazilan).toEqual({});
  ikinci.yaz({ adi: 'İkinci' });
  bitir();
  await sonuc;
  expect(ilk.oku().degistiMi).toBe(false);
  expect((await taslakAc('konu', true)).oku().yazilan).toEqual({ adi: 'İkinci' });
  await bekle();
  // Only drafts with changes are kept, so the sent first one is gone from the list. The key ends
  // in the member's id.
  expect(await dbGetItem('taslak-konu-7')).toEqual([{ kayitli: {}, yazilan: { adi: 'İkinci' } }]);
});

test('a failed sending gives all back, each text by itself', async () => {
  const ilk = await taslakAc<Metinler>('grup', true);
  ilk.yaz({ adi: 'Birinci' });
  const { istek, bitir } = yolda();
  const sonuc = ilk.gonder(istek);
  const ikinci = await taslakAc<Metinler>('grup', true);
  ikinci.yaz({ adi: 'İkinci' });
  bitir({ hata: 1 });
  await sonuc;
  // Both drafts now hold text, and the earlier one is offered first. Once it is sent and empty,
  // the second takes its turn.
  expect(await taslakAc('grup', true)).toBe(ilk);
  await ilk.gonder(async () => ({}));
  expect(await taslakAc('grup', true)).toBe(ikinci);
});

test('what is begun with one topic is gone on with there, also from the page of another', async () => {
  const taslak = await taslakAc<{ soz: string; konuId: string }>('alinti', true);
  taslak.basla(basladigiyla(taslak, { soz: '', konuId: '3' }));
  taslak.yaz({ soz: 'Yarım' });
  // `basla` alone would take '5' into `kayitli`, as only `soz` was typed; it is `basladigiyla`
  // that keeps the '3'.
  taslak.basla(basladigiyla(taslak, { soz: '', konuId: '5' }));
  expect(taslak.oku().degerler).toEqual({ soz: 'Yarım', konuId: '3' });
});

test('a record is the same for all who write in it, and a save takes only what it has sent', async () => {
  const kayit = await taslakAc<Metinler>('inceleme-4');
  kayit.basla({ adi: '', metin: 'Bir' });
  kayit.yaz({ metin: 'Bir iki' });
  // One millisecond back, so that this reading counts as older than the end of the save even
  // within the same millisecond.
  const soruldu = Date.now() - 1;
  const { istek, bitir } = yolda();
  const sonuc = kayit.gonder(istek);
  const ikinciEditor = await taslakAc<Metinler>('inceleme-4');
  ikinciEditor.basla({ metin: 'Bir' }, soruldu);
  expect(ikinciEditor.oku().degerler.metin).toBe('Bir iki');
  // Back to what it was before the save.
  ikinciEditor.yaz({ metin: 'Bir' });
  // While the save ran, 'Bir' equalled `kayitli` and so was no change. Success moves `kayitli` to
  // the sent 'Bir iki', and 'Bir' must then come out as a change.
  bitir();
  await sonuc;
  ikinciEditor.basla({ metin: 'Bir' }, soruldu);
  expect(kayit.oku()).toMatchObject({ kayitli: { metin: 'Bir iki' }, yazilan: { metin: 'Bir' } });
  // Two readings whose replies cross.
  const sonra = Date.now() + 1;
  // The later question is answered first; the reply to the earlier one has a smaller time than
  // `kayitliAni` and is dropped.
  kayit.basla({ adi: 'Yeni' }, sonra + 1);
  ikinciEditor.basla({ adi: 'Eski' }, sonra);
  expect(kayit.oku().degerler.adi).toBe('Yeni');
});

test('a saved text that comes back without its last space is not taken for another phone’s', async () => {
  const not = await taslakAc<Metinler>('not-4');
  not.yaz({ metin: 'Güzel kitap ' });
  await not.gonder(async () => ({}));
  not.yaz({ metin: 'Çok güzel kitap' });
  // The times lie after the save, since `basla` drops a reading that was asked for before it.
  metniBasla(not, 'metin', { adi: '', metin: 'Güzel kitap' }, Date.now() + 1);
  expect(not.oku().degerler.metin).toBe('Çok güzel kitap');
  metniBasla(not, 'metin', { adi: '', metin: 'Öteki telefon' }, Date.now() + 2);
  expect(not.oku().degerler.metin).toBe('Öteki telefon\n\nÇok güzel kitap');
});

test('nothing of one member is sent as the next one’s, and it waits for its writer', async () => {
  // Must be stored before member 8's place is first opened, because a place reads the store only
  // once.
  await dbSetItem('taslak-ileti-8', [{ kayitli: {}, yazilan: { metin: 'Sekiz yazdı' } }]);
  const taslak = await taslakAc<Metinler>('ileti', true);
  taslak.yaz({ metin: 'Yedi yazdı' });
  const sonuc = taslak.gonder(async () => {
    await bekle();
    return { hata: 1 };
  });
  act(() => sessionManager.setOturumKodu('sekiz'));
  act(() => uyeCevabiniIsle(gelen(8)));
  expect(await sonuc).toEqual({ hata: 1 });
  // The earlier sending has ended, so what stops this one is the session: the draft belongs to the
  // one it was opened in.
  expect(await taslak.gonder(async () => ({}))).toBeUndefined();
  expect((await taslakAc<Metinler>('ileti', true)).oku().yazilan.metin).toBe('Sekiz yazdı');
  act(() => sessionManager.setOturumKodu('yedi'));
  act(() => uyeCevabiniIsle(gelen(7)));
  // Opening the place again ties the same draft to the new session of member 7.
  expect(await taslakAc('ileti', true)).toBe(taslak);
  expect(oturumKoduBox.get()).toBe('yedi');
});
