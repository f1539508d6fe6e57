/*
 * Checks the draft store through a full round: fill, undo, fill again, reopen, delete. Calling
 * formTaslagiAc a second time with the same key stands for a new start of the app.
 */
import { formTaslagiAc } from './formTaslagi';

const ikisi = [
  { id: 9, adi: 'Sabahattin Ali' },
  { id: 12, adi: 'Yunus Emre' },
];

test('only what differs from the loaded record is kept, with what the chips show', async () => {
  const taslak = await formTaslagiAc('deneme');
  taslak.basla({ adi: 'Falaka', yazarid: '12,9', kid: '' });
  // The pickers tell what they start with, in their own order.
  taslak.yaz('yazarid', '9,12', ikisi);
  taslak.yaz('kid', '', []);
  taslak.yaz('adi', 'Falaka 2');
  taslak.yaz('adi', 'Falaka');
  expect(taslak.alanlar()).toEqual({});

  taslak.yaz('yazarid', '9', ikisi.slice(0, 1));
  taslak.yaz('adi', '');
  // yaz doesn't hand back its writing, so the test waits before the store is read again.
  await new Promise((bitti) => setTimeout(bitti, 20));
  const sonraki = await formTaslagiAc('deneme');
  expect(sonraki.doluMu).toBe(true);
  expect(sonraki.alanlar()).toEqual({
    yazarid: { deger: '9', secili: [{ id: 9, adi: 'Sabahattin Ali' }] },
    adi: { deger: '' },
  });

  // The picker is drawn again with the draft in it.
  sonraki.basla({ adi: 'Falaka', yazarid: '12,9' });
  sonraki.yaz('yazarid', '9', ikisi.slice(0, 1));
  // A changed column moves to the end, so this order shows that the repeated value was ignored.
  expect(Object.keys(sonraki.alanlar())).toEqual(['yazarid', 'adi']);
  sonraki.sil();
  await new Promise((bitti) => setTimeout(bitti, 20));
  expect((await formTaslagiAc('deneme')).doluMu).toBe(false);
});
