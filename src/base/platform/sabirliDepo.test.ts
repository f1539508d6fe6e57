/*
 * Checks that sabirliDepo repeats failed reads and puts an end to calls that never settle, with
 * fake timers in place of the real waits.
 */
import { sabirliDepo } from './sabirliDepo';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Two failures are made good by the third and last try; 99 outlast all three, so the store's own
 * error comes through; NaN makes the read hang until the time limit.
 */
const okumalar: [durum: string, hata: number, sonuc: unknown][] = [
  ['fails for a moment', 2, 'jeton'],
  ['fails on and on', 99, 'kapalı'],
  ['never answers', Number.NaN, 'The store does not answer'],
];
test.each(okumalar)('a store that %s keeps nobody waiting', async (_durum, hata, sonuc) => {
  let kalan = hata;
  const yaz = () => new Promise<void>(() => {});
  const oku = async () => {
    if (Number.isNaN(hata)) await yaz();
    if (kalan-- > 0) throw new Error('kapalı');
    return 'jeton';
  };
  const depo = sabirliDepo({ oku, yaz, sil: yaz });
  const islemler = [depo.oku('a'), depo.yaz('a', 'b'), depo.sil('a')];
  // Writing and deleting never settle here, so this ends only because the time limit rejects them.
  const bitenler = Promise.all(islemler.map((islem) => islem.catch(({ message }) => message)));
  await jest.runAllTimersAsync();
  expect((await bitenler)[0]).toBe(sonuc);
});
